import { InformativeDialog, LoadingPage, Modals } from '@/components';
import { useLocalization } from '@/localization';

import { HomeSideNavigationModal } from './homeSideNavigationModal';
import type { useHomeSideNavigation } from './useHomeSideNavigation';

interface HomeSideNavigationModalsProps {
  menu: ReturnType<typeof useHomeSideNavigation>;
}

export function HomeSideNavigationModals({ menu }: HomeSideNavigationModalsProps) {
  const { localize } = useLocalization();
  return (
    <Modals
      modals={{
        [HomeSideNavigationModal.BookAFlight]: () => (
          <InformativeDialog
            titleText={localize('home.sideNavigation.bookAFlight.modal.title')}
            secondaryText={localize('home.sideNavigation.bookAFlight.modal.body')}
            secondaryTextAccessibilityLabel={localize(
              'home.sideNavigation.bookAFlight.modal.bodyAccessibilityLabel',
            )}
            primaryButtonText={localize('home.sideNavigation.bookAFlight.modal.ctaPrimary')}
            onPrimaryButtonPress={menu.onBookAFlightModalPrimaryPress}
            secondaryButtonText={localize('home.sideNavigation.bookAFlight.modal.ctaSecondary')}
            onSecondaryButtonPress={menu.closeModal}
          />
        ),
        [HomeSideNavigationModal.SignOut]: () => (
          <InformativeDialog
            titleText={localize('home.sideNavigation.signOut.modal.title')}
            secondaryText={localize('home.sideNavigation.signOut.modal.body')}
            primaryButtonText={localize('home.sideNavigation.signOut.modal.ctaPrimary')}
            onPrimaryButtonPress={menu.closeModal}
            secondaryButtonText={localize('home.sideNavigation.signOut.modal.ctaSecondary')}
            onSecondaryButtonPress={menu.onSignOutModalSecondaryPress}
            isHorizontalCTAs
          />
        ),
        [HomeSideNavigationModal.SignOutLoading]: () => (
          <LoadingPage title={localize('signOut.loading.title')} />
        ),
        [HomeSideNavigationModal.SignOutIncomplete]: () => (
          <InformativeDialog
            titleText={localize('signOut.incomplete.title')}
            secondaryText={localize('signOut.incomplete.message')}
            primaryButtonText={localize('signOut.incomplete.retryCta')}
            onPrimaryButtonPress={menu.onSignOutModalSecondaryPress}
            secondaryButtonText={localize('signOut.incomplete.closeCta')}
            onSecondaryButtonPress={menu.leaveSignedOut}
          />
        ),
      }}
      currentModal={menu.currentModal}
    />
  );
}
