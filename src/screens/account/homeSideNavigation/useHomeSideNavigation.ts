import { useState } from 'react';

import { useWrite } from '@/components';
import { signOut, useSession } from '@/hooks/account';
import { openBrowser } from '@/hooks/common';
import { BrowserLink } from '@/model/limits';
import { sleep } from '@/model/utilities';
import { convertErrorToLoggerEvent, firebaseEventLogger, logger } from '@/services/logger';
import { NavigationIdentifier, openTab, replaceScreen, returnToTabs } from '@/state';

import { HomeSideNavigationModal } from './homeSideNavigationModal';

const LOADING_PAGE_FADES_MS = 250;

export function useHomeSideNavigation(logEvent = firebaseEventLogger) {
  const { isAnonymousUser } = useSession();
  const [currentModal, setModal] = useState<HomeSideNavigationModal | null>(null);

  const write = useWrite(setModal, failure => {
    logger.log(convertErrorToLoggerEvent(NavigationIdentifier.HomeSideNavigationScreen, failure));
    setModal(HomeSideNavigationModal.SignOutIncomplete);
  });

  return {
    isAnonymousUser,
    currentModal,
    closeModal: () => setModal(null),

    // Whatever opens takes the menu's place: the way back leads to the page under it.
    onSignInPress: () => openTab(NavigationIdentifier.QuiloraTabScreen),
    onJoinQuiloraPress: () => replaceScreen(NavigationIdentifier.SignUpCreateAccountScreen, {}),
    onSettingsPress: () => replaceScreen(NavigationIdentifier.SettingsScreen),
    onAppTermsPress: () => replaceScreen(NavigationIdentifier.AppTermsScreen),

    onBookAFlightPress() {
      void logEvent({ event: isAnonymousUser ? 'UnauthBookaFlightTag' : 'AuthBookaFlightTag' });
      setModal(HomeSideNavigationModal.BookAFlight);
    },
    onBookAFlightModalPrimaryPress() {
      setModal(null);
      openBrowser(BrowserLink.BookAFlight);
    },
    onHelpContactPress() {
      void logEvent({ event: 'HelpContactTag' });
      openBrowser(BrowserLink.HelpAndContact);
    },

    onSignOutPress: () => setModal(HomeSideNavigationModal.SignOut),
    onSignOutModalSecondaryPress: () =>
      write(HomeSideNavigationModal.SignOutLoading, async () => {
        await signOut();
        // Home opens with a loading picture of its own, and two at once look broken.
        setModal(null);
        await sleep(LOADING_PAGE_FADES_MS);
        returnToTabs();
      }),
    leaveSignedOut: returnToTabs,
  };
}
