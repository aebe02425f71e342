import { memo } from 'react';
import { View } from 'react-native';

import { BaseTextInput, DropdownPicker, getFieldState, HeadingText } from '@/components';
import type { useAddressForm } from '@/hooks/account';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface BillingAddressProps {
  form: ReturnType<typeof useAddressForm>;
}

/** Its list of countries is long: it stays as it is while the card's fields are typed in. */
export const BillingAddress = memo(function BillingAddress({ form }: BillingAddressProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const describeError = (error: string | undefined) => ({
    baseTextInputState: getFieldState(error),
    assistiveText: error && localize(error),
  });
  return (
    <View style={styles.section}>
      <HeadingText
        headingLevel="h2"
        title={localize('paymentDetails.billingAddress.title')}
        style={styles.heading}
      />
      <BaseTextInput
        placeholder={localize('paymentDetails.billingAddress.streetAddress.label')}
        autoCapitalize="words"
        autoComplete="address-line1"
        baseTextInputValue={form.addressLineOne}
        onChangeText={form.setAddressLineOne}
        onEndEditing={form.onAddressLineOneChange}
        {...describeError(form.addressLineOneError)}
      />
      <BaseTextInput
        placeholder={localize('paymentDetails.billingAddress.streetAddressLine2.label')}
        autoCapitalize="words"
        autoComplete="address-line2"
        baseTextInputValue={form.addressLineTwo}
        onChangeText={form.setAddressLineTwo}
      />
      <BaseTextInput
        placeholder={localize('paymentDetails.billingAddress.city.label')}
        autoCapitalize="words"
        baseTextInputValue={form.city}
        onChangeText={form.setCity}
        onEndEditing={form.onCityChange}
        {...describeError(form.cityError)}
      />
      <DropdownPicker
        placeholder={localize('paymentDetails.billingAddress.country.label')}
        dropdownPickerList={form.countryList}
        selectedPickerItem={form.country}
        onValueChange={form.onCountryChange}
        hasError={!!form.countryError}
        assistiveText={form.countryError && localize(form.countryError)}
      />
      {form.isProvinceVisible && (
        <DropdownPicker
          placeholder={localize('paymentDetails.billingAddress.state.label')}
          dropdownPickerList={form.provinceList}
          selectedPickerItem={form.province}
          onValueChange={form.onProvinceChange}
          hasError={!!form.provinceError}
          assistiveText={form.provinceError && localize(form.provinceError)}
        />
      )}
      <BaseTextInput
        placeholder={localize('paymentDetails.billingAddress.zipCode.label')}
        autoCapitalize="characters"
        autoComplete="postal-code"
        baseTextInputValue={form.postalCode}
        onChangeText={form.setPostalCode}
        onEndEditing={text => form.onPostalCodeChange(text)}
        {...describeError(form.postalCodeError)}
      />
    </View>
  );
});
