/*
 * Renders the inputs of an address from a form that the caller creates and passes in. `useFields`
 * turns the form into props that are spread onto the inputs; the country gets its own handler
 * after the spread, because a new country also affects the province and the postal code. The
 * country in the form then decides whether a province picker is shown at all.
 */
import { memo, useMemo } from 'react';

import { useFields, type ValidatedForm } from '@/components';
import { useLocalization } from '@/localization';
import { type EnteredAddress, getProvinceList, hasProvinces } from '@/model/addresses';
import { MAX_CITY_LENGTH } from '@/model/limits';

import { CountryPicker } from '../CountryPicker';
import { SteadyPicker, SteadyTextInput } from '../SteadyFields';

interface AddressFieldsProps {
  address: ValidatedForm<EnteredAddress>;
}

/** The fields for an address. They are not rendered again while the traveller types in other fields of the page. */
export const AddressFields = memo(function AddressFields({ address }: AddressFieldsProps) {
  const { localize } = useLocalization();
  const { form } = address;
  const { text, choice } = useFields(address);
  // The list object stays the same until the country changes, so typing in another field does not
  // hand the memoized picker a new one.
  const provinces = useMemo(() => getProvinceList(form.countryCode), [form.countryCode]);

  // Keeps the province only if the new country has the same code. With 'ON' chosen, a change from
  // Canada to the United States finds no match and empties it, so no province of the old country
  // stays in the form.
  const chooseCountry = (countryCode: string) => {
    const isProvinceKept = getProvinceList(countryCode).some(
      ({ value }) => value === form.provinceState,
    );
    address.type({ countryCode, provinceState: isProvinceKept ? form.provinceState : '' });
    // The postal code is checked too because its rules depend on the country: 'K1A 0A9' becomes an
    // invalid zip code once the United States is chosen.
    address.check('countryCode', 'postalCode');
  };
  return (
    <>
      <SteadyTextInput
        placeholder={localize('account.address.lineOne')}
        autoCapitalize="words"
        autoComplete="address-line1"
        {...text('lineOne')}
      />
      <SteadyTextInput
        placeholder={localize('account.address.lineTwo')}
        autoCapitalize="words"
        autoComplete="address-line2"
        {...text('lineTwo')}
      />
      <SteadyTextInput
        placeholder={localize('account.address.city')}
        autoCapitalize="words"
        maxLength={MAX_CITY_LENGTH}
        {...text('city')}
      />
      <CountryPicker
        label="account.address.country"
        {...choice('countryCode')}
        onValueChange={chooseCountry}
      />
      {hasProvinces(form.countryCode) && (
        <SteadyPicker
          placeholder={localize('account.address.province')}
          dropdownPickerList={provinces}
          {...choice('provinceState')}
        />
      )}
      <SteadyTextInput
        placeholder={localize('account.address.postalCode')}
        autoCapitalize="characters"
        autoComplete="postal-code"
        {...text('postalCode')}
      />
    </>
  );
});
