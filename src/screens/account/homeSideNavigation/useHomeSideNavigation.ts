/*
 * Supplies the side menu's state and press handlers. Depending on the row, a press switches to a
 * tab, replaces the menu with a screen, opens a browser page or opens a dialog over the menu.
 * Booking takes two steps: the row logs an event and opens a dialog, and the dialog's primary
 * button then opens the browser.
 */
import { useState } from 'react';

import { useSession } from '@/domain/account';
import { openBrowser } from '@/domain/common';
import { BrowserLink } from '@/model/limits';
import { firebaseEventLogger } from '@/services/logger';
import { NavigationIdentifier, openTab, replaceScreen } from '@/state';

import { HomeSideNavigationModal } from './homeSideNavigationModal';

export function useHomeSideNavigation() {
  const { isAnonymousUser } = useSession();
  // Null means that no dialog is open.
  const [currentModal, setModal] = useState<HomeSideNavigationModal | null>(null);

  return {
    isAnonymousUser,
    currentModal,
    closeModal: () => setModal(null),

    // Screens that are opened from the menu replace it, so that going back leads to the page below it.
    onSignInPress: () => openTab(NavigationIdentifier.QuiloraTabScreen),
    onJoinQuiloraPress: () => replaceScreen(NavigationIdentifier.SignUpCreateAccountScreen, {}),
    onSettingsPress: () => replaceScreen(NavigationIdentifier.SettingsScreen),
    onAppTermsPress: () => replaceScreen(NavigationIdentifier.AppTermsScreen),

    onBookAFlightPress() {
      // Not awaited, so the dialog opens without waiting for the log.
      void firebaseEventLogger({
        event: isAnonymousUser ? 'UnauthBookaFlightTag' : 'AuthBookaFlightTag',
      });
      setModal(HomeSideNavigationModal.BookAFlight);
    },
    onBookAFlightModalPrimaryPress() {
      // Closes the dialog as well, so that it no longer covers the menu when the user returns from
      // the browser.
      setModal(null);
      openBrowser(BrowserLink.BookAFlight);
    },
    onHelpContactPress() {
      void firebaseEventLogger({ event: 'HelpContactTag' });
      openBrowser(BrowserLink.HelpAndContact);
    },

    onSignOutPress: () => setModal(HomeSideNavigationModal.SignOut),
  };
}
