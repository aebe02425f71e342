/*
 * Runs the first step of the sign-up. Continuing validates the form, then asks whether the email
 * address is taken while the loading page is shown. A taken address opens a dialog, and a free one
 * opens the next step with the answers in its parameters.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useValidatedForm } from '@/components';
import { checkEmailOrPhoneNumberExists, endSignUp, isEmailOfNewAccount } from '@/domain/account';
import { useEffectOnce } from '@/domain/common';
import type { TextKey } from '@/localization';
import { isEmailValid, isValidPassword } from '@/model/validation';
import { firebaseEventLogger } from '@/services/logger';
import { NavigationIdentifier, openScreen, useRouteParams } from '@/state';

import { SignUpModal, useSignUpFrame } from '../frame';

const SCREEN = NavigationIdentifier.SignUpCreateAccountScreen;
const SECOND_STEP = NavigationIdentifier.SignUpPersonalInformationScreen;

interface AccountForm {
  email: string;
  password: string;
  confirmation: string;
}

/**
 * Has the same keys as the form, so an error cannot be given for a field that does not exist.
 */
type AccountFormErrors = { [Field in keyof AccountForm]?: TextKey };

export function useSignUpCreateAccountScreen() {
  const params = useRouteParams(SCREEN);
  const frame = useSignUpFrame(SCREEN);
  const navigation = useNavigation();
  // Email and password are filled in from the parameters if present, but the confirmation must be
  // typed anew each time.
  const account = useValidatedForm(
    (): AccountForm => ({
      email: params.email ?? '',
      password: params.password ?? '',
      confirmation: '',
    }),
    findAccountErrors,
  );
  const [agreedToTerms, setAgreedToTerms] = useState(false);
  // The other steps are opened above this one. So when this one is closed, the traveller has left all of them.
  useEffectOnce(() => endSignUp);

  const { email, password } = account.form;
  // `isEmailOfNewAccount` is asked first, and if it returns true the request is skipped. The focus
  // is tested after the `await`, because the page may have changed in the meantime. The
  // confirmation is not passed on.
  const continueIfEmailIsFree = async () => {
    const isTaken = !isEmailOfNewAccount(email) && (await checkEmailOrPhoneNumberExists(email));
    if (!navigation.isFocused()) return; // The network was lost, and the traveller has returned to Home.
    if (isTaken) frame.setModal(SignUpModal.ExistingEmail);
    else openScreen(SECOND_STEP, { ...params, email, password });
  };

  return {
    frame,
    account,
    agreedToTerms,
    setAgreedToTerms,
    continueEnabled:
      agreedToTerms && Object.values(account.form).every(text => text !== '') && !account.hasErrors,

    // Names the confirmation as well, because its error depends on the password: "abc" and "abc"
    // no longer match once the password becomes "abcd".
    onPasswordChange: (text: string) => account.type({ password: text }, 'confirmation'),
    onContinue() {
      // Stops before the event is logged, so presses with an invalid form are not counted.
      if (!account.validateAll()) return;
      void firebaseEventLogger({ event: 'StepOneOfSignUpButtonTag' });
      void frame.runWithLoading(continueIfEmailIsFree);
    },
  };
}

/**
 * Two empty strings match here and give no confirmation error; `continueEnabled` is what holds
 * back empty fields.
 */
function findAccountErrors({ email, password, confirmation }: AccountForm): AccountFormErrors {
  return {
    email: isEmailValid(email) ? undefined : 'signUp.createAccount.email.error',
    password: isValidPassword(password) ? undefined : 'signUp.createAccount.password.error',
    confirmation: confirmation === password ? undefined : 'signUp.createAccount.confirmation.error',
  };
}
