import {
  type EnteredAddress,
  getChangedAddressFields,
  getUserDefaultAddress,
} from '@/model/addresses';
import { AddressType } from '@/model/enumerations';
import type { NavitaireUserAddress } from '@/model/records';
import { accountEndpoints } from '@/services/reservations';

import { change, read } from '../common/requests';
import { fetchNavitaireUser } from './memberSession';
import { createPressHistory, createTravellerGuard } from './travellerGuard';

export const fetchNavitaireUserAddresses = () =>
  read(accountEndpoints.getNavitaireUserAddresses, undefined);

const recordPress = createPressHistory<EnteredAddress>();

/**
 * Changes the member's default address, or adds an address if there is none. `known` are the addresses that the form was opened
 * with. Resolves to all of the member's addresses. After a failure, it can be called again, and changes only what differs from the
 * airline's data.
 */
export async function saveUserAddress(
  known: readonly NavitaireUserAddress[],
  entered: EnteredAddress,
): Promise<NavitaireUserAddress[]> {
  const guard = createTravellerGuard();
  const presses = recordPress(known, entered);
  const current = findCurrentAddress(await guard(fetchNavitaireUserAddresses()), known, presses);
  const changes = getChangedAddressFields(current, entered);
  if (current?.key === undefined) await guard(createUserAddress(entered));
  else if (!current.default || Object.keys(changes).length > 0) {
    const body = { ...changes, default: true } as const;
    await guard(change(accountEndpoints.patchNavitaireUserAddresses, { path: current.key, body }));
  }
  const { addresses } = await guard(fetchNavitaireUser());
  return addresses;
}

/**
 * Finds the address to change: the one that the form has shown, or else the one that an earlier press has added although its
 * response was lost.
 */
function findCurrentAddress(
  current: readonly NavitaireUserAddress[],
  known: readonly NavitaireUserAddress[],
  presses: readonly EnteredAddress[],
): NavitaireUserAddress | undefined {
  const edited = getUserDefaultAddress(known);
  const knownKeys = known.map(({ key }) => key);
  const isAsEntered = (address: NavitaireUserAddress) =>
    presses.some(entered => Object.keys(getChangedAddressFields(address, entered)).length === 0);
  return (
    current.find(({ key }) => key === edited?.key) ??
    current.find(address => !knownKeys.includes(address.key) && isAsEntered(address))
  );
}

const createUserAddress = (entered: EnteredAddress) =>
  change(accountEndpoints.createUserAddress, {
    ...entered,
    provinceState: entered.provinceState || undefined,
    default: true,
    addressTypeCode: AddressType.Home,
  });
