import { useState } from 'react';

import { saveUserAddress } from '@/hooks/account';
import { useError } from '@/hooks/common';
import {
  getUserAddressDeformattedPostalCode,
  getUserAddressFormattedPostalCode,
  getUserDefaultAddress,
  listAddressChanges,
} from '@/model/addresses';
import { goBack, NavigationIdentifier, openScreen, useRouteParams } from '@/state';
import { useAddressForm } from '@/widgets/member';

import { useMembersOnly, useProfileSave } from '../frame';
import { MyAccountAddAddressModal } from './myAccountAddAddressModal';

const SCREEN = NavigationIdentifier.MyAccountAddAddressScreen;

export function useMyAccountAddAddress() {
  const { addresses } = useRouteParams(SCREEN);
  const known = getUserDefaultAddress(addresses);
  const address = useAddressForm({
    ...known,
    postalCode: getUserAddressFormattedPostalCode(known),
  });
  const { form } = address;
  const entered = { ...form, postalCode: getUserAddressDeformattedPostalCode(form.postalCode) };
  useMembersOnly();

  const [currentModal, setModal] = useState<MyAccountAddAddressModal | null>(null);
  const { error, onFetchError, onErrorClose } = useError(SCREEN);
  const { write, isInDoubt } = useProfileSave(setModal, onFetchError);

  async function save() {
    const saved = { addresses: await saveUserAddress(addresses, entered) };
    // The page that shows the address takes the place of the form, unless it lies below: then it is the one returned to.
    goBack();
    openScreen(NavigationIdentifier.AccountAddressScreen, saved);
  }

  return {
    address,
    isCtaEnabled: isInDoubt || Object.keys(listAddressChanges(known, entered)).length > 0,
    onAddUpdateCtaPress() {
      if (address.checkAll()) void write(MyAccountAddAddressModal.Loading, save);
    },
    currentModal,
    error,
    onErrorClose,
  };
}
