import { CountryCode } from '../enumerations/locales';
import { POSTAL_CODE_CA_POLICY, POSTAL_CODE_US_POLICY } from '../limits/patterns';

export interface AddressForm {
  addressLineOne: string;
  addressLineTwo: string;
  city: string;
  postalCode: string;
  /** Codes. */
  country: string;
  province: string;
}

/** By field, the key of the text that says what is wrong. */
export type AddressFormErrors = { [Field in keyof AddressForm]?: string };

/** Whether a country's addresses name a province or a state. */
export function hasProvinces(country: string): boolean {
  return country === CountryCode.CA || country === CountryCode.US;
}

export function findAddressErrors(address: AddressForm): AddressFormErrors {
  const { addressLineOne, city, country, province } = address;
  return {
    addressLineOne: addressLineOne ? undefined : 'editAddress.streetAddress.error',
    city: city ? undefined : 'editAddress.city.error',
    country: country ? undefined : 'addTravelId.countryOfResidenceMissing',
    province: province || !hasProvinces(country) ? undefined : 'editAddress.province.error',
    postalCode: findPostalCodeError(address),
  };
}

function findPostalCodeError({ postalCode, country }: AddressForm): string | undefined {
  if (!postalCode) return 'editAddress.postalCode.error';
  if (country === CountryCode.CA && !POSTAL_CODE_CA_POLICY.test(postalCode)) {
    return 'editAddress.postalCode.invalidCAFormat.error';
  }
  if (country === CountryCode.US && !POSTAL_CODE_US_POLICY.test(postalCode)) {
    return 'editAddress.postalCode.invalidUSFormat.error';
  }
  return undefined;
}
