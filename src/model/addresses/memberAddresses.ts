import { CountryCode } from '../enumerations/locales';
import type { NavitaireUserAddress } from '../records/navitaireUser';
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

/** In capitals, and a Canadian one with its blank: "k1a0b1" becomes "K1A 0B1". */
export function getUserAddressFormattedPostalCode(
  address: Pick<NavitaireUserAddress, 'postalCode' | 'countryCode'> | undefined,
): string | undefined {
  const postalCode = address?.postalCode?.toUpperCase();
  if (!postalCode) return undefined;
  const isCanadian = address?.countryCode === CountryCode.CA;
  return isCanadian ? postalCode.replace(/^(\S{3})(\S+)$/, '$1 $2') : postalCode;
}

/** As it is sent: without blanks. */
export const getUserAddressDeformattedPostalCode = removeWhitepaces;
