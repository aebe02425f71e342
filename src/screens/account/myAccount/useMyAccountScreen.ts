import { useState } from 'react';

import { useWrite } from '@/components';
import { fetchNavitaireUserAddresses, fetchTravelDocuments } from '@/hooks/account';
import { openBrowser, useError } from '@/hooks/common';
import { getUserFormattedFullAddress } from '@/model/addresses';
import { BrowserLink } from '@/model/limits';
import { NavigationIdentifier, openScreen } from '@/state';

import { useMembersOnly, useRenewedProfile } from '../frame';
import { MyAccountPopupModal } from './myAccountPopupModal';

export function useMyAccountScreen() {
  const [currentModal, setModal] = useState<MyAccountPopupModal | null>(null);
  const { error, onFetchError, onErrorClose } = useError(NavigationIdentifier.MyAccountScreen);
  const user = useRenewedProfile(onFetchError);
  const isSigningOut = currentModal === MyAccountPopupModal.SignOut;
  useMembersOnly(isSigningOut);

  const write = useWrite(setModal, onFetchError);
  const openLoaded = (loadAndOpen: () => Promise<void>) =>
    write(MyAccountPopupModal.Loading, loadAndOpen);

  return {
    formattedAddress: getUserFormattedFullAddress(user?.addresses),
    navigateToAccountInformation: () => openScreen(NavigationIdentifier.AccountInformationScreen),
    navigateToTravelIdentification: () =>
      openLoaded(async () => {
        const documents = await fetchTravelDocuments();
        openScreen(NavigationIdentifier.AccountTravelIdentificationScreen, { documents });
      }),
    navigateToAddressScreen: () =>
      openLoaded(async () => {
        const addresses = await fetchNavitaireUserAddresses();
        const { AccountAddressScreen, MyAccountAddAddressScreen } = NavigationIdentifier;
        const hasAddress = addresses.length > 0;
        openScreen(hasAddress ? AccountAddressScreen : MyAccountAddAddressScreen, { addresses });
      }),
    openQuiloraHelpURL: () => openBrowser(BrowserLink.HelpAndContactQuiloraFeedback),

    currentModal,
    openSignOut: () => setModal(MyAccountPopupModal.SignOut),
    dismissModal: () => setModal(null),
    // A profile still on its way fails when the session ends.
    error: isSigningOut ? undefined : error,
    onErrorClose,
  };
}
