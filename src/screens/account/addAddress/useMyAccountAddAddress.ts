import { useState } from 'react';

import { fetchNavitaireUserAddresses, saveUserAddress } from '@/hooks/account';
import { useEffectSkipFirst, useError } from '@/hooks/common';
import {
  completeAddress,
  type EnteredAddress,
  getUserAddressDeformattedPostalCode,
  getUserAddressFormattedPostalCode,
  getUserDefaultAddress,
  listAddressChanges,
} from '@/model/addresses';
import type { NavitaireUserAddress } from '@/model/records';
import { goBack, NavigationIdentifier, openScreen, useRouteParams } from '@/state';
import { useAddressForm } from '@/widgets/member';

import { useMembersOnly, useNewestList, useProfileSave } from '../frame';
import { MyAccountAddAddressModal } from './myAccountAddAddressModal';

const SCREEN = NavigationIdentifier.MyAccountAddAddressScreen;

export function useMyAccountAddAddress() {
  const newest = useNewestList(useRouteParams(SCREEN).addresses, fetchNavitaireUserAddresses);
  /** Those that the form was filled with. */
  const [addresses, setAddresses] = useState(newest);
  const known = getUserDefaultAddress(addresses);
  const address = useAddressForm(fillIn(known));
  const { form } = address;
  const entered = { ...form, postalCode: getUserAddressDeformattedPostalCode(form.postalCode) };
  useMembersOnly();

  const [currentModal, setModal] = useState<MyAccountAddAddressModal | null>(null);
  const { error, onFetchError, onErrorClose } = useError(SCREEN);
  const { write, isInDoubt } = useProfileSave(setModal, onFetchError);

  const isCtaEnabled = isInDoubt || Object.keys(listAddressChanges(known, entered)).length > 0;

  // Once something was entered, the whole address stays: with fields of a newer one it would be a mixture of two.
  useEffectSkipFirst(() => {
    if (isCtaEnabled) return;
    setAddresses(newest);
    address.enter(fillIn(getUserDefaultAddress(newest)));
  }, [newest]);

  async function save() {
    const saved = { addresses: await saveUserAddress(addresses, entered) };
    // The page that shows the address takes the place of the form, unless it lies below: then it is the one returned to.
    goBack();
    openScreen(NavigationIdentifier.AccountAddressScreen, saved);
  }

  return {
    address,
    isCtaEnabled,
    onAddUpdateCtaPress() {
      if (address.checkAll()) void write(MyAccountAddAddressModal.Loading, save);
    },
    currentModal,
    error,
    onErrorClose,
  };
}

const fillIn = (known: NavitaireUserAddress | undefined): EnteredAddress =>
  completeAddress({ ...known, postalCode: getUserAddressFormattedPostalCode(known) });
