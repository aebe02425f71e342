import { type EnteredAddress, getUserDefaultAddress, listAddressChanges } from '@/model/addresses';
import { AddressType } from '@/model/enumerations';
import type { NavitaireUserAddress } from '@/model/records';
import { accountEndpoints } from '@/services/reservations';

import { change, read } from '../common/requests';
import { fetchNavitaireUser } from './memberSession';
import { beginSave, rememberPresses } from './saves';

export const fetchNavitaireUserAddresses = () =>
  read(accountEndpoints.getNavitaireUserAddresses, undefined);

const rememberPress = rememberPresses<EnteredAddress>();

/**
 * Changes the default one of the `known` addresses, or adds a first one, and answers with all that the member has then.
 * After a failure it can be called again: what the airline has by now is not sent a second time.
 */
export async function saveUserAddress(
  known: readonly NavitaireUserAddress[],
  entered: EnteredAddress,
): Promise<NavitaireUserAddress[]> {
  const step = beginSave();
  const presses = rememberPress(known, entered);
  const held = findHeldAddress(await step(fetchNavitaireUserAddresses()), known, presses);
  const changes = listAddressChanges(held, entered);
  if (held?.key === undefined) await step(createUserAddress(entered));
  else if (!held.default || Object.keys(changes).length > 0) {
    const body = { ...changes, default: true } as const;
    await step(change(accountEndpoints.patchNavitaireUserAddresses, { path: held.key, body }));
  }
  const { addresses } = await step(fetchNavitaireUser());
  return addresses;
}

/** If the one to change is not there, an earlier press may have added one, though its answer was lost. */
function findHeldAddress(
  held: readonly NavitaireUserAddress[],
  known: readonly NavitaireUserAddress[],
  presses: readonly EnteredAddress[],
): NavitaireUserAddress | undefined {
  const edited = getUserDefaultAddress(known);
  const knownKeys = known.map(({ key }) => key);
  const isAsEntered = (address: NavitaireUserAddress) =>
    presses.some(entered => Object.keys(listAddressChanges(address, entered)).length === 0);
  return (
    held.find(({ key }) => key === edited?.key) ??
    held.find(address => !knownKeys.includes(address.key) && isAsEntered(address))
  );
}

const createUserAddress = (entered: EnteredAddress) =>
  change(accountEndpoints.createUserAddress, {
    ...entered,
    provinceState: entered.provinceState || undefined,
    default: true,
    addressTypeCode: AddressType.Home,
  });
