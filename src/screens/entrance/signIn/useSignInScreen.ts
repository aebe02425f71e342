/*
 * Holds the form, the dialogs and the actions of the sign-in page. Pressing the button validates
 * the form and then either signs in directly or first opens the booking dialog, whose button calls
 * `signInUser`. A successful sign-in returns to the tabs. A rejected one opens the `Error` dialog,
 * while lost connection and thrown failures go through `setError`.
 */
import { useEffect, useState } from 'react';

import { useRunWithLoading, useValidatedForm } from '@/components';
import { authenticateUser, prefetchLoyaltyToken } from '@/domain/account';
import { openBrowser, useError } from '@/domain/common';
import { useConnectivity } from '@/domain/device';
import { createError, getDefaultError } from '@/model/errors';
import { BrowserLink, EMAIL_TOKEN_PLUS, MAX_PASSWORD_LENGTH } from '@/model/limits';
import { isUserNameValid } from '@/model/validation';
import { logger } from '@/services/logger';
import { NavigationIdentifier, openScreen, returnToTabs } from '@/state';

import { SignInModal } from './signInModal';

/** Old accounts may have shorter passwords than new ones. */
const MIN_PASSWORD_LENGTH = 6;

const SCREEN = NavigationIdentifier.SignInScreen;

const OFFLINE = createError({
  title: 'signIn.offline.title',
  message: 'signIn.offline.message',
});

export function useSignInScreen(isAppLaunch: boolean) {
  const { isNetworkConnected } = useConnectivity();

  const credentials = useValidatedForm(() => ({ userName: '', password: '' }), findErrors);
  const { userName, password } = credentials.form;
  const hasBegun = userName !== '';
  // Do not request the token when the page opens, because guests may leave the page without signing in.
  useEffect(() => {
    // The effect depends on a boolean, so it runs at the first character and not at each one.
    // Clearing the field and typing again runs it once more.
    if (hasBegun) prefetchLoyaltyToken();
  }, [hasBegun]);
  const [currentModal, setModal] = useState<SignInModal | null>(null);
  const { error, setError, logFailure, onErrorClose } = useError(SCREEN);

  // Handles work that throws: the failure is logged, but the traveller sees the default error.
  const runWithLoading = useRunWithLoading(setModal, failure => {
    logFailure(failure);
    setError(getDefaultError());
  });

  const signInUser = async () => {
    // Compares with `false` on purpose: while the connection state is not known, the sign-in is
    // still tried. The booking dialog may be open here, so it is closed before the error is set.
    if (isNetworkConnected === false) {
      setModal(null);
      setError(OFFLINE);
      return;
    }
    await runWithLoading(SignInModal.Loading, async () => {
      logger.log({ level: 'info', attributes: { pageName: SCREEN, eventType: 'action' } });
      const member = await authenticateUser(toLoyaltyUserName(userName), password);
      // `authenticateUser` can end without a member. That counts as rejected credentials and not
      // as a failure, so it has its own dialog.
      if (member) returnToTabs();
      else setModal(SignInModal.Error);
    });
  };
  const onSignIn = () => {
    // Validation comes first, so the booking dialog never opens for a form with errors.
    if (!credentials.validateAll()) return;
    if (isAppLaunch) void signInUser();
    else setModal(SignInModal.NeedsBookingRemoval);
  };

  return {
    credentials,
    isSignInEnabled: userName !== '' && password !== '' && !credentials.hasErrors,
    currentModal,
    onSignIn,
    signInUser,
    dismissModal: () => setModal(null),
    openForgotPasswordURL: () => openBrowser(BrowserLink.ForgotPasswword),
    onJoinQuilora: () => openScreen(NavigationIdentifier.SignUpCreateAccountScreen, {}),
    openLearnMoreAboutQuiloraURL: () => openBrowser(BrowserLink.QuiloraAbout),
    continueAsGuest: returnToTabs,
    error,
    onErrorClose,
  };
}

/**
 * `undefined` means that the field has no error. Both password limits are inclusive: 5 characters
 * give an error and 6 do not.
 */
const findErrors = ({ userName, password }: { userName: string; password: string }) =>
  ({
    userName: isUserNameValid(userName) ? undefined : 'signIn.email.error',
    password:
      password.length >= MIN_PASSWORD_LENGTH && password.length <= MAX_PASSWORD_LENGTH
        ? undefined
        : 'signIn.password.error',
  }) as const;

/** The loyalty service reads a plus as a space, and accepts member numbers only as digits. */
function toLoyaltyUserName(userName: string): string {
  // An `@` tells an email address from a member number. For example, "12-34 56" becomes "123456",
  // while an address keeps everything but its pluses.
  return userName.includes('@')
    ? userName.replaceAll('+', EMAIL_TOKEN_PLUS)
    : userName.replace(/\D/g, '');
}
