import {
  accountEndpoints,
  type MemberAddressBody,
  type MemberEntryChange,
  type NewMemberAddressBody,
} from '@/services/reservations';

import { change, read } from '../common/requests';
import { useAnswer } from '../common/useAnswer';

export const fetchNavitaireUserAddresses = () =>
  read(accountEndpoints.getNavitaireUserAddresses, undefined);

export const createUserAddress = (address: NewMemberAddressBody) =>
  change(accountEndpoints.createUserAddress, address);

export const patchUserAddress = (address: MemberEntryChange<MemberAddressBody>) =>
  change(accountEndpoints.patchNavitaireUserAddresses, address);

/** The addresses in the member's profile. */
export function useAddresses() {
  const [addresses, fetch] = useAnswer(fetchNavitaireUserAddresses);
  return {
    /** None until this component has fetched them. */
    addresses,
    fetchNavitaireUserAddresses: fetch,
    createUserAddress,
    patchUserAddress,
  };
}
