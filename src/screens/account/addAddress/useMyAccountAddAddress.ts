import { useState } from 'react';

import { fetchNavitaireUserAddresses, saveUserAddress } from '@/domain/account';
import { useEffectSkipFirst, useError } from '@/domain/common';
import {
  completeAddress,
  type EnteredAddress,
  getUserAddressDeformattedPostalCode,
  getUserAddressFormattedPostalCode,
  getUserDefaultAddress,
  getChangedAddressFields,
} from '@/model/addresses';
import type { NavitaireUserAddress } from '@/model/records';
import { goBack, NavigationIdentifier, openScreen, useRouteParams } from '@/state';
import { useAddressForm } from '@/widgets/member';

import { useMembersOnly, useRefreshedList, useProfileSave } from '../frame';
import { MyAccountAddAddressModal } from './myAccountAddAddressModal';

const SCREEN = NavigationIdentifier.MyAccountAddAddressScreen;

export function useMyAccountAddAddress() {
  const newest = useRefreshedList(useRouteParams(SCREEN).addresses, fetchNavitaireUserAddresses);
  /** Those that the form was filled with. */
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

  // Once something was entered, the whole address stays: with fields of a newer one it would be a mixture of two.
  useEffectSkipFirst(() => {
    if (isCtaEnabled) return;
    setAddresses(newest);
    address.enter(getInitialAddress(getUserDefaultAddress(newest)));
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
