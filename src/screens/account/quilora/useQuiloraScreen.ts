/*
 * Supplies the loyalty page with the member's details, its dialogs and its links. The details are
 * derived from the session's user on each render, while a separate effect fetches the user again.
 * A single state value holds the current dialog, and `useError` gets its setter too.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { fetchNavitaireUser, useSession } from '@/domain/account';
import { openBrowser, useError } from '@/domain/common';
import { useConnectivity } from '@/domain/device';
import { useNotifications } from '@/domain/notifications';
import { BrowserLink } from '@/model/limits';
import { firebaseEventLogger } from '@/services/logger';
import { NavigationIdentifier } from '@/state';

import { getMembershipDetails } from './getMembershipDetails';
import { QuiloraModal } from './quiloraModal';

export function useQuiloraScreen() {
  const { user } = useSession();
  const { isNetworkConnected } = useConnectivity();
  const { hasUnreadNotifications } = useNotifications();
  // Compare this with null and not by truthiness, because `QuiloraModal.Wayfarer` is 0.
  const [currentModal, setModal] = useState<QuiloraModal | null>(null);
  const [copyingToClipboard, setCopyingToClipboard] = useState(false);
  const { error, onFetchError, onErrorClose } = useError(
    NavigationIdentifier.QuiloraScreen,
    setModal,
  );

  const isFocused = useIsFocused();
  // The user is fetched whenever this turns true: on opening, on coming back to the page and on
  // reconnecting. A connection state that isn't known yet doesn't count as connected.
  const canRefresh = isFocused && isNetworkConnected === true;
  useEffect(() => {
    if (canRefresh) fetchNavitaireUser().catch(onFetchError);
  }, [canRefresh, onFetchError]);

  return {
    ...getMembershipDetails(user),
    hasUnreadNotifications,
    copyingToClipboard,
    // The flag stays true until `onSharedToClipboard` resets it.
    onCopyToClipboard: () => setCopyingToClipboard(true),
    onSharedToClipboard: () => setCopyingToClipboard(false),

    currentModal,
    onModalPrimaryCtaPress: () => setModal(null),
    showWayfarerModal: () => setModal(QuiloraModal.Wayfarer),
    showPointsModal: () => setModal(QuiloraModal.Points),
    showQualifyingSpendModal() {
      // The event isn't awaited, so the dialog opens without delay.
      void firebaseEventLogger({ event: 'QuiloraQSinfoTag' });
      setModal(QuiloraModal.QualifyingSpend);
    },
    openQuiloraBenefitsURL() {
      void firebaseEventLogger({ event: 'QuiloraBenefitsTag' });
      openBrowser(BrowserLink.QuiloraBenefits);
    },
    openFlybrevanURL() {
      void firebaseEventLogger({ event: 'MoreAccountDetailsTag' });
      openBrowser(BrowserLink.SignIn);
    },
    openAboutURL: () => openBrowser(BrowserLink.QuiloraAbout),
    error,
    onErrorClose,
  };
}
