/*
 * Draws the dialogs of the sign-in page from the state of its hook. `currentModal` picks an entry
 * of the map, while `error` travels separately and is closed with `onErrorClose`. Wrong
 * credentials show the `Error` entry; being offline or a failed request sets `error` instead.
 */
import { InformativeDialog, LoadingPage, Modals } from '@/components';
import { useLocalization } from '@/localization';

import { SignInModal } from './signInModal';
import type { useSignInScreen } from './useSignInScreen';

interface SignInModalsProps {
  screen: ReturnType<typeof useSignInScreen>;
  dismissErrorModal: () => void;
}

export function SignInModals({ screen, dismissErrorModal }: SignInModalsProps) {
  const { localize } = useLocalization();
  return (
    <Modals
      modals={{
        [SignInModal.Loading]: () => <LoadingPage title={localize('signIn.loading')} />,
        // The primary button calls `signInUser` and not `onSignIn`, because outside the app launch
        // `onSignIn` would only open this dialog again.
        [SignInModal.NeedsBookingRemoval]: () => (
          <InformativeDialog
            titleText={localize('signIn.bookingRemoval.title')}
            secondaryText={localize('signIn.bookingRemoval.message')}
            secondaryTextAccessibilityLabel={localize(
              'signIn.bookingRemoval.messageAccessibilityLabel',
            )}
            primaryButtonText={localize('signIn.bookingRemoval.signInCta')}
            onPrimaryButtonPress={screen.signInUser}
            secondaryButtonText={localize('signIn.bookingRemoval.cancelCta')}
            onSecondaryButtonPress={screen.dismissModal}
          />
        ),
        // Closes through `dismissErrorModal` instead of `screen.dismissModal`, since it also
        // brings the focus back to the user name field.
        [SignInModal.Error]: () => (
          <InformativeDialog
            titleText={localize('signIn.signInError.title')}
            secondaryText={localize('signIn.signInError.message')}
            secondaryTextAccessibilityLabel={localize(
              'signIn.signInError.messageAccessibilityLabel',
            )}
            primaryButtonText={localize('signIn.signInError.gotItCta')}
            onPrimaryButtonPress={dismissErrorModal}
          />
        ),
      }}
      currentModal={screen.currentModal}
      error={screen.error}
      onErrorClose={screen.onErrorClose}
    />
  );
}
