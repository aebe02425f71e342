import { useState } from 'react';

import { useCheckedForm, useWrite } from '@/components';
import { changeNavitaireUserPassword } from '@/hooks/account';
import { useError } from '@/hooks/common';
import { useHeldNotifications } from '@/hooks/notifications';
import type { TextKey } from '@/localization';
import { getDefaultError } from '@/model/errors';
import { isValidPassword } from '@/model/validation';
import { CredentialsUnchanged } from '@/services/session';
import { NavigationIdentifier, openScreen } from '@/state';

import { useMembersOnly } from '../frame';
import { ChangePasswordModal } from './changePasswordModal';

interface PasswordForm {
  oldPassword: string;
  newPassword: string;
  confirmPassword: string;
}

export function useChangePassword() {
  const passwords = useCheckedForm(
    (): PasswordForm => ({ oldPassword: '', newPassword: '', confirmPassword: '' }),
    findPasswordErrors,
  );
  const { oldPassword, newPassword } = passwords.form;
  useMembersOnly();

  const [currentModal, setModal] = useState<ChangePasswordModal | null>(null);
  useHeldNotifications(currentModal !== null);
  const { error, setError, logFailure, onErrorClose } = useError(
    NavigationIdentifier.ChangePasswordScreen,
  );
  const write = useWrite(setModal, failure => {
    logFailure(failure);
    // Also without a network, when other screens leave it to the app to say so: the new password may hold.
    setError(getDefaultError());
  });

  async function save() {
    try {
      await changeNavitaireUserPassword(oldPassword, newPassword);
    } catch (failure) {
      if (!(failure instanceof CredentialsUnchanged)) throw failure;
      setModal(ChangePasswordModal.Error);
      return;
    }
    setModal(ChangePasswordModal.Success);
  }

  return {
    passwords,
    isCtaEnabled: Object.values(passwords.form).every(text => text !== '') && !passwords.hasErrors,

    onNewPasswordValueChange: (text: string) =>
      passwords.type({ newPassword: text }, 'confirmPassword'),
    onChangePassword() {
      if (passwords.checkAll()) void write(ChangePasswordModal.Loading, save);
    },

    currentModal,
    handleSuccessCTA() {
      setModal(null);
      openScreen(NavigationIdentifier.EditAccountInformationScreen);
    },
    handleErrorCTA: () => setModal(null),
    error,
    onErrorClose,
  };
}

const findPasswordErrors = ({ oldPassword, newPassword, confirmPassword }: PasswordForm) => ({
  oldPassword: findPasswordError(oldPassword),
  newPassword: findPasswordError(newPassword),
  confirmPassword:
    confirmPassword === newPassword ? undefined : ('changePassword.validation.missmatch' as const),
});

const findPasswordError = (password: string): TextKey | undefined =>
  isValidPassword(password) ? undefined : 'signIn.password.error';
