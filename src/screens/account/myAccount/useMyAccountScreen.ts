/*
 * Holds the state of the account page, with one slot for the open modal and one for a fetch error,
 * and the handlers behind its rows. Opening the travel or address page fetches the data first and
 * passes it on as a screen parameter, while the modal slot holds the loading page. The profile
 * refresh reports its failures to the same handler as these loads.
 */
import { useState } from 'react';

import { useRunWithLoading } from '@/components';
import { fetchNavitaireUserAddresses, fetchTravelDocuments } from '@/domain/account';
import { openBrowser, useError } from '@/domain/common';
import { getUserFormattedFullAddress } from '@/model/addresses';
import { BrowserLink } from '@/model/limits';
import { NavigationIdentifier, openScreen } from '@/state';

import { useMembersOnly, useRefreshedProfile } from '../frame';
import { MyAccountPopupModal } from './myAccountPopupModal';

export function useMyAccountScreen() {
  const [currentModal, setModal] = useState<MyAccountPopupModal | null>(null);
  const { error, onFetchError, onErrorClose } = useError(NavigationIdentifier.MyAccountScreen);
  const user = useRefreshedProfile(onFetchError);
  // True from the moment the sign-out dialogs open, not just while the sign-out itself runs.
  const isSigningOut = currentModal === MyAccountPopupModal.SignOut;
  useMembersOnly(isSigningOut);

  const runWithLoading = useRunWithLoading(setModal, onFetchError);
  const openAfterLoading = (loadAndOpen: () => Promise<void>) =>
    runWithLoading(MyAccountPopupModal.Loading, loadAndOpen);

  return {
    formattedAddress: getUserFormattedFullAddress(user?.addresses),
    navigateToAccountInformation: () => openScreen(NavigationIdentifier.AccountInformationScreen),
    navigateToTravelIdentification: () =>
      openAfterLoading(async () => {
        // If the request is rejected, `openScreen` isn't reached, so the target screen doesn't
        // open without its data.
        const documents = await fetchTravelDocuments();
        openScreen(NavigationIdentifier.AccountTravelIdentificationScreen, { documents });
      }),
    navigateToAddressScreen: () =>
      openAfterLoading(async () => {
        const addresses = await fetchNavitaireUserAddresses();
        const { AccountAddressScreen, MyAccountAddAddressScreen } = NavigationIdentifier;
        // An empty list leads to the screen for adding an address, one or more entries to
        // `AccountAddressScreen`; both receive the list.
        const hasAddress = addresses.length > 0;
        openScreen(hasAddress ? AccountAddressScreen : MyAccountAddAddressScreen, { addresses });
      }),
    openQuiloraHelpURL: () => openBrowser(BrowserLink.HelpAndContactQuiloraFeedback),

    currentModal,
    openSignOut: () => setModal(MyAccountPopupModal.SignOut),
    dismissModal: () => setModal(null),
    // Not shown while the member signs out, because the sign-out makes a running request for the profile fail.
    error: isSigningOut ? undefined : error,
    onErrorClose,
  };
}
