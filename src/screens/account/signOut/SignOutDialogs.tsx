/*
 * Leads through signing out with one dialog at a time. The question comes first; agreeing shows
 * the loading page while `useSignOut` does the work. A failure leads to the third dialog, which
 * offers another attempt or a return to the tabs.
 */
import { InformativeDialog, LoadingPage, Modals } from '@/components';
import { useLocalization } from '@/localization';

import { SignOutModal } from './signOutModal';
import { useSignOut } from './useSignOut';

interface SignOutDialogsProps {
  /** Called if the member decides to stay signed in. */
  onCancel: () => void;
}

/** Use this as one of a screen's modals. It asks whether to sign out, signs out, and returns to the tabs. */
export function SignOutDialogs({ onCancel }: SignOutDialogsProps) {
  const { localize } = useLocalization();
  const { currentModal, signOutMember, onIncompleteClose } = useSignOut();
  return (
    <Modals
      modals={{
        // The primary button keeps the member signed in, and the secondary one signs out.
        // `onCancel` changes no state in here, so the screen that shows this component has to
        // remove it.
        [SignOutModal.Question]: () => (
          <InformativeDialog
            titleText={localize('home.sideNavigation.signOut.modal.title')}
            secondaryText={localize('home.sideNavigation.signOut.modal.body')}
            primaryButtonText={localize('home.sideNavigation.signOut.modal.ctaPrimary')}
            onPrimaryButtonPress={onCancel}
            secondaryButtonText={localize('home.sideNavigation.signOut.modal.ctaSecondary')}
            onSecondaryButtonPress={signOutMember}
            isHorizontalCTAs
          />
        ),
        [SignOutModal.Loading]: () => <LoadingPage title={localize('signOut.loading.title')} />,
        // Here the primary button runs the same sign-out again, so a second failure ends up in
        // this dialog once more.
        [SignOutModal.Incomplete]: () => (
          <InformativeDialog
            titleText={localize('signOut.incomplete.title')}
            secondaryText={localize('signOut.incomplete.message')}
            primaryButtonText={localize('signOut.incomplete.retryCta')}
            onPrimaryButtonPress={signOutMember}
            secondaryButtonText={localize('signOut.incomplete.closeCta')}
            onSecondaryButtonPress={onIncompleteClose}
          />
        ),
      }}
      currentModal={currentModal}
    />
  );
}
