import { useState } from 'react';

import { useWrite } from '@/components';
import { authenticateUser } from '@/hooks/account';
import { openBrowser, useError } from '@/hooks/common';
import { useConnectivity } from '@/hooks/device';
import type { TextKey } from '@/localization';
import { createError, getDefaultError } from '@/model/errors';
import { BrowserLink, EMAIL_TOKEN_PLUS, MAX_PASSWORD_LENGTH } from '@/model/limits';
import { isUserNameValid } from '@/model/validation';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { NavigationIdentifier, openScreen, returnToTabs } from '@/state';

import { SignInModal } from './signInModal';

/** Members of long standing have shorter passwords than those who join today. */
const MIN_PASSWORD_LENGTH = 6;

const PAGE_NAME = NavigationIdentifier.SignInScreen;

const OFFLINE = createError({
  title: 'signIn.offline.title',
  message: 'signIn.offline.message',
});

export function useSignInScreen(isAppLaunch: boolean) {
  const { isNetworkConnected } = useConnectivity();

  const [userName, setUserName] = useState('');
  const [password, setPassword] = useState('');
  const [emailError, setEmailError] = useState<TextKey>();
  const [passwordError, setPasswordError] = useState<TextKey>();
  const [currentModal, setModal] = useState<SignInModal | null>(null);
  const { error, setError, onErrorClose } = useError();

  const write = useWrite(setModal, failure => {
    logger.log(convertErrorToLoggerEvent(PAGE_NAME, failure));
    setError(getDefaultError());
  });

  const onEmailChange = (text: string) => {
    setUserName(text);
    setEmailError(undefined);
  };
  const onPasswordChange = (text: string) => {
    setPassword(text);
    setPasswordError(undefined);
  };
  const onEmailSubmit = (text: string) => {
    const isValid = isUserNameValid(text);
    setUserName(text);
    setEmailError(isValid ? undefined : 'signIn.email.error');
    return isValid;
  };
  const onPasswordSubmit = (text: string) => {
    const isValid = text.length >= MIN_PASSWORD_LENGTH && text.length <= MAX_PASSWORD_LENGTH;
    setPassword(text);
    setPasswordError(isValid ? undefined : 'signIn.password.error');
    return isValid;
  };

  const signInUser = async () => {
    if (isNetworkConnected === false) {
      setModal(null);
      setError(OFFLINE);
      return;
    }
    await write(SignInModal.Loading, async () => {
      logger.log({ level: 'info', attributes: { pageName: PAGE_NAME, eventType: 'action' } });
      const member = await authenticateUser(toLoyaltyName(userName), password);
      if (member) returnToTabs();
      else setModal(SignInModal.Error);
    });
  };
  const onSignIn = () => {
    const areValid = [onEmailSubmit(userName), onPasswordSubmit(password)];
    if (areValid.includes(false)) return;
    if (isAppLaunch) void signInUser();
    else setModal(SignInModal.NeedsBookingRemoval);
  };

  return {
    emailError,
    passwordError,
    isSignInEnabled: userName !== '' && password !== '' && !emailError && !passwordError,
    currentModal,
    onEmailChange,
    onPasswordChange,
    onEmailSubmit,
    onPasswordSubmit,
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

/** The loyalty service takes a plus for a blank, and knows member numbers by their digits alone. */
function toLoyaltyName(userName: string): string {
  return userName.includes('@')
    ? userName.replaceAll('+', EMAIL_TOKEN_PLUS)
    : userName.replace(/\D/g, '');
}
