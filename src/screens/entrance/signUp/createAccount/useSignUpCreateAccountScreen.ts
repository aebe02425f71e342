import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useCheckedForm } from '@/components';
import { checkEmailOrPhoneNumberExists, endJoining, isJoiningWith } from '@/hooks/account';
import { useEffectOnce } from '@/hooks/common';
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

type AccountFormErrors = { [Field in keyof AccountForm]?: TextKey };

export function useSignUpCreateAccountScreen() {
  const given = useRouteParams(SCREEN);
  const frame = useSignUpFrame(SCREEN);
  const navigation = useNavigation();
  const account = useCheckedForm(
    (): AccountForm => ({
      email: given.email ?? '',
      password: given.password ?? '',
      confirmation: '',
    }),
    findAccountErrors,
  );
  const [agreedToTerms, setAgreedToTerms] = useState(false);
  // The other steps lie above this one: they are all left.
  useEffectOnce(() => endJoining);

  const { email, password } = account.form;
  const goOn = async () => {
    const isTaken = !isJoiningWith(email) && (await checkEmailOrPhoneNumberExists(email));
    if (!navigation.isFocused()) return; // The network was lost, and the traveller has gone home.
    if (isTaken) frame.setModal(SignUpModal.ExistingEmail);
    else openScreen(SECOND_STEP, { ...given, email, password });
  };

  return {
    frame,
    account,
    agreedToTerms,
    setAgreedToTerms,
    continueEnabled:
      agreedToTerms && Object.values(account.form).every(text => text !== '') && !account.hasErrors,

    onPasswordChange: (text: string) => account.type({ password: text }, 'confirmation'),
    onContinue() {
      if (!account.checkAll()) return;
      void firebaseEventLogger({ event: 'StepOneOfSignUpButtonTag' });
      void frame.write(goOn);
    },
  };
}

function findAccountErrors({ email, password, confirmation }: AccountForm): AccountFormErrors {
  return {
    email: isEmailValid(email) ? undefined : 'signUp.createAccount.email.error',
    password: isValidPassword(password) ? undefined : 'signUp.createAccount.password.error',
    confirmation: confirmation === password ? undefined : 'signUp.createAccount.confirmation.error',
  };
}
