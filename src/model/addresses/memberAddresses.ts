import { CountryCode } from '../enumerations/locales';
import type { NavitaireUserAddress } from '../records/navitaireUser';
import type { SignUpAccountInformation } from '../records/signUp';
import { removeWhitepaces } from '../utilities/texts';

export function getUserDefaultAddress(
  addresses: readonly NavitaireUserAddress[] | undefined,
): NavitaireUserAddress | undefined {
  return addresses?.find(address => address.default) ?? addresses?.[0];
}

/** The member's default address in one line: the street, or else the place. */
export function getUserFormattedFullAddress(
  addresses: readonly NavitaireUserAddress[] | undefined,
): string | undefined {
  const address = getUserDefaultAddress(addresses);
  const street = joinPresent(address?.lineOne, address?.lineTwo, address?.lineThree);
  const place = joinPresent(address?.city, address?.provinceState, address?.postalCode);
  return street || place || undefined;
}

const joinPresent = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(', ');

/** In capitals, and with a space in Canadian codes: "k1a0b1" becomes "K1A 0B1". */
export function getUserAddressFormattedPostalCode(
  address: Pick<NavitaireUserAddress, 'postalCode' | 'countryCode'> | undefined,
): string | undefined {
  const postalCode = address?.postalCode?.toUpperCase();
  if (!postalCode) return undefined;
  const isCanadian = address?.countryCode === CountryCode.CA;
  return isCanadian ? postalCode.replace(/^(\S{3})(\S+)$/, '$1 $2') : postalCode;
}

/** When a member edits their address, the postal code is sent without spaces. */
export const getUserAddressDeformattedPostalCode = removeWhitepaces;

const ENTERED_FIELDS = [
  'lineOne',
  'lineTwo',
  'city',
  'countryCode',
  'provinceState',
  'postalCode',
] as const;

/** The address that a member enters. Fields that are not filled in are empty texts. */
export type EnteredAddress = Record<(typeof ENTERED_FIELDS)[number], string>;

/** Fills in missing fields with empty texts. */
export const completeAddress = (known: Partial<EnteredAddress> = {}): EnteredAddress => ({
  lineOne: known.lineOne ?? '',
  lineTwo: known.lineTwo ?? '',
  city: known.city ?? '',
  countryCode: known.countryCode ?? '',
  provinceState: known.provinceState ?? '',
  postalCode: known.postalCode ?? '',
});

/** The address that a new member enters at sign-up. */
export const getSignUpAddress = (entered: SignUpAccountInformation): Partial<EnteredAddress> => ({
  lineOne: entered.streetAddress,
  lineTwo: entered.addressLine2,
  city: entered.city,
  countryCode: entered.country,
  provinceState: entered.province,
  postalCode: entered.postalCode,
});

/** The entered fields that differ from the known address. The format of the postal code does not matter. */
export function getChangedAddressFields(
  known: NavitaireUserAddress | undefined,
  entered: EnteredAddress,
): Partial<EnteredAddress> {
  const before = withComparablePostalCode(known);
  const now = withComparablePostalCode(entered);
  const changed = ENTERED_FIELDS.filter(field => (before[field] ?? '') !== (now[field] ?? ''));
  return Object.fromEntries(changed.map(field => [field, entered[field]]));
}

/** The airline stores postal codes with or without spaces. */
const withComparablePostalCode = (
  address: Partial<EnteredAddress> | undefined,
): Partial<EnteredAddress> => ({
  ...address,
  postalCode: removeWhitepaces(address?.postalCode ?? '').toUpperCase(),
});
