import { memo } from 'react';

import { BaseTextInput, DropdownPicker, getFieldState } from '@/components';
import type { useAddressForm } from '@/hooks/account';
import { useLocalization } from '@/localization';
import { MAX_CITY_LENGTH } from '@/model/limits';

interface AddressFieldsProps {
  form: ReturnType<typeof useAddressForm>;
}

/** Its list of countries is long: it stays as it is while other fields of the page are typed in. */
export const AddressFields = memo(function AddressFields({ form }: AddressFieldsProps) {
  const { localize } = useLocalization();
  const describeError = (error: string | undefined) => ({
    baseTextInputState: getFieldState(error),
    assistiveText: error && localize(error),
  });
  return (
    <>
      <BaseTextInput
        placeholder={localize('account.address.lineOne')}
        autoCapitalize="words"
        autoComplete="address-line1"
        baseTextInputValue={form.addressLineOne}
        onChangeText={form.setAddressLineOne}
        onEndEditing={form.onAddressLineOneChange}
        {...describeError(form.addressLineOneError)}
      />
      <BaseTextInput
        placeholder={localize('account.address.lineTwo')}
        autoCapitalize="words"
        autoComplete="address-line2"
        baseTextInputValue={form.addressLineTwo}
        onChangeText={form.setAddressLineTwo}
      />
      <BaseTextInput
        placeholder={localize('account.address.city')}
        autoCapitalize="words"
        maxLength={MAX_CITY_LENGTH}
        baseTextInputValue={form.city}
        onChangeText={form.setCity}
        onEndEditing={form.onCityChange}
        {...describeError(form.cityError)}
      />
      <DropdownPicker
        placeholder={localize('account.address.country')}
        dropdownPickerList={form.countryList}
        selectedPickerItem={form.country}
        onValueChange={form.onCountryChange}
        hasError={!!form.countryError}
        assistiveText={form.countryError && localize(form.countryError)}
      />
      {form.isProvinceVisible && (
        <DropdownPicker
          placeholder={localize('account.address.province')}
          dropdownPickerList={form.provinceList}
          selectedPickerItem={form.province}
          onValueChange={form.onProvinceChange}
          hasError={!!form.provinceError}
          assistiveText={form.provinceError && localize(form.provinceError)}
        />
      )}
      <BaseTextInput
        placeholder={localize('account.address.postalCode')}
        autoCapitalize="characters"
        autoComplete="postal-code"
        baseTextInputValue={form.postalCode}
        onChangeText={form.setPostalCode}
        onEndEditing={text => form.onPostalCodeChange(text)}
        {...describeError(form.postalCodeError)}
      />
    </>
  );
});
