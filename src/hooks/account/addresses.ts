import { type EnteredAddress, getUserDefaultAddress, listAddressChanges } from '@/model/addresses';
import { AddressType } from '@/model/enumerations';
import type { NavitaireUserAddress } from '@/model/records';
import { accountEndpoints } from '@/services/reservations';

import { change, read } from '../common/requests';
import { fetchNavitaireUser } from './memberSession';

export const fetchNavitaireUserAddresses = () =>
  read(accountEndpoints.getNavitaireUserAddresses, undefined);

/**
 * Changes the default one of the `known` addresses, or adds a first one, and answers with all that the member has then.
 * After a failure it can be called again: what the airline has by now is not sent a second time.
 */
export async function saveUserAddress(
  known: readonly NavitaireUserAddress[],
  entered: EnteredAddress,
): Promise<NavitaireUserAddress[]> {
  const held = findHeldAddress(await fetchNavitaireUserAddresses(), known);
  const changes = listAddressChanges(held, entered);
  if (held?.key === undefined) await createUserAddress(entered);
  else if (!held.default || Object.keys(changes).length > 0) {
    const body = { ...changes, default: true } as const;
    await change(accountEndpoints.patchNavitaireUserAddresses, { path: held.key, body });
  }
  const { addresses } = await fetchNavitaireUser();
  return addresses;
}

/** If the one to change is not there, an earlier call may have added one, though its answer was lost. */
function findHeldAddress(
  held: readonly NavitaireUserAddress[],
  known: readonly NavitaireUserAddress[],
): NavitaireUserAddress | undefined {
  const edited = getUserDefaultAddress(known);
  const knownKeys = known.map(({ key }) => key);
  return (
    held.find(({ key }) => key === edited?.key) ?? held.find(({ key }) => !knownKeys.includes(key))
  );
}

const createUserAddress = (entered: EnteredAddress) =>
  change(accountEndpoints.createUserAddress, {
    ...entered,
    provinceState: entered.provinceState || undefined,
    default: true,
    addressTypeCode: AddressType.Home,
  });
