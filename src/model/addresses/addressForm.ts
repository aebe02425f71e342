/*
 * Validates an entered address and returns the keys of error texts, not the texts themselves. Each
 * required field is judged on its own, so one call reports all errors together. The country
 * decides whether a province is required and which postal code format applies.
 */
import { CountryCode } from '../enumerations/locales';
import { POSTAL_CODE_CA_POLICY, POSTAL_CODE_US_POLICY } from '../limits/patterns';
import type { EnteredAddress } from './memberAddresses';

/** Whether a country's addresses name a province or a state. */
export function hasProvinces(countryCode: string): boolean {
  // False for an empty country too, so a form without a country reports that error but not a
  // missing province.
  return countryCode === CountryCode.CA || countryCode === CountryCode.US;
}

/** For each field, the key of its error text. Undefined if the field is valid. */
export function findAddressErrors(address: EnteredAddress) {
  const { lineOne, city, countryCode, provinceState } = address;
  return {
    lineOne: lineOne ? undefined : 'editAddress.streetAddress.error',
    city: city ? undefined : 'editAddress.city.error',
    countryCode: countryCode ? undefined : 'addTravelId.countryOfResidenceMissing',
    provinceState:
      provinceState || !hasProvinces(countryCode) ? undefined : 'editAddress.province.error',
    postalCode: findPostalCodeError(address),
  } as const;
}

function findPostalCodeError({ postalCode, countryCode }: EnteredAddress) {
  // Comes first, so that an empty code is reported as missing and not as badly formatted. Outside
  // Canada and the United States, any other text passes.
  if (!postalCode) return 'editAddress.postalCode.error';
  if (countryCode === CountryCode.CA && !POSTAL_CODE_CA_POLICY.test(postalCode)) {
    return 'editAddress.postalCode.invalidCAFormat.error';
  }
  if (countryCode === CountryCode.US && !POSTAL_CODE_US_POLICY.test(postalCode)) {
    return 'editAddress.postalCode.invalidUSFormat.error';
  }
  return undefined;
}
