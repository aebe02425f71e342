/*
 * Shows the dialog that the menu's state asks for: one before booking a flight, and one for
 * signing out. It keeps no state itself. `menu` supplies both the current modal and the actions
 * that close it or go on.
 */
import { InformativeDialog, Modals } from '@/components';
import { useLocalization } from '@/localization';

import { SignOutDialogs } from '../signOut';
import { HomeSideNavigationModal } from './homeSideNavigationModal';
import type { useHomeSideNavigation } from './useHomeSideNavigation';

/**
 * Taken from the hook's return type, so that the two cannot drift apart. The hook is imported as a
 * type and is not called here.
 */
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
        // Gets just the way back. What happens on confirmation is up to `SignOutDialogs`, not to
        // `menu`.
        [HomeSideNavigationModal.SignOut]: () => <SignOutDialogs onCancel={menu.closeModal} />,
      }}
      currentModal={menu.currentModal}
    />
  );
}
