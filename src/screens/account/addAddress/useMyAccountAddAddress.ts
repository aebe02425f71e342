import { useState } from 'react';

import { fetchNavitaireUserAddresses, saveUserAddress } from '@/domain/account';
import { useEffectSkipFirst, useError } from '@/domain/common';
import {
  completeAddress,
  type EnteredAddress,
  getChangedAddressFields,
  getUserAddressDeformattedPostalCode,
  getUserAddressFormattedPostalCode,
  getUserDefaultAddress,
} from '@/model/addresses';
import type { NavitaireUserAddress } from '@/model/records';
import { goBack, NavigationIdentifier, openScreen, useRouteParams } from '@/state';
import { useAddressForm } from '@/widgets/member';

import { useMembersOnly, useProfileSave, useRefreshedList } from '../frame';
import { MyAccountAddAddressModal } from './myAccountAddAddressModal';

const SCREEN = NavigationIdentifier.MyAccountAddAddressScreen;

export function useMyAccountAddAddress() {
  const newest = useRefreshedList(useRouteParams(SCREEN).addresses, fetchNavitaireUserAddresses);
  /** The addresses with which the form was filled. */
  const [addresses, setAddresses] = useState(newest);
  const defaultAddress = getUserDefaultAddress(addresses);
  const address = useAddressForm(getInitialAddress(defaultAddress));
  const { form } = address;
  const entered = { ...form, postalCode: getUserAddressDeformattedPostalCode(form.postalCode) };
  useMembersOnly();

  const [currentModal, setModal] = useState<MyAccountAddAddressModal | null>(null);
  const { error, onFetchError, onErrorClose } = useError(SCREEN);
  const { runWithLoading, isInDoubt } = useProfileSave(setModal, onFetchError);

  const isCtaEnabled =
    isInDoubt || Object.keys(getChangedAddressFields(defaultAddress, entered)).length > 0;

  // Fill in the refreshed address, unless the traveller has already changed a field. Otherwise, the form could mix two addresses.
  useEffectSkipFirst(() => {
    if (isCtaEnabled) return;
    setAddresses(newest);
    address.enter(getInitialAddress(getUserDefaultAddress(newest)));
  }, [newest]);

  async function save() {
    const saved = { addresses: await saveUserAddress(addresses, entered) };
    // Closes the form and shows the saved address. If the form was opened from the page with the address, this returns to that
    // page.
    goBack();
    openScreen(NavigationIdentifier.AccountAddressScreen, saved);
  }

  return {
    address,
    isCtaEnabled,
    onAddUpdateCtaPress() {
      if (address.validateAll()) void runWithLoading(MyAccountAddAddressModal.Loading, save);
    },
    currentModal,
    error,
    onErrorClose,
  };
}

const getInitialAddress = (defaultAddress: NavitaireUserAddress | undefined): EnteredAddress =>
  completeAddress({
    ...defaultAddress,
    postalCode: getUserAddressFormattedPostalCode(defaultAddress),
  });
