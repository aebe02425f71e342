/*
 * Runs the form for a new password. The entries are checked on the device first, then the old and
 * the new password are sent while `currentModal` shows the loading state. The outcome is either a
 * modal, for success or for credentials known to be unchanged, or a general `error` for other
 * failures. After success, the account form opens once the member presses the button of that
 * modal.
 */
import { useState } from 'react';

import { useRunWithLoading, useValidatedForm } from '@/components';
import { changeNavitaireUserPassword } from '@/domain/account';
import { useError } from '@/domain/common';
import { useHoldNotifications } from '@/domain/notifications';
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
  const passwords = useValidatedForm(
    (): PasswordForm => ({ oldPassword: '', newPassword: '', confirmPassword: '' }),
    findPasswordErrors,
  );
  const { oldPassword, newPassword } = passwords.form;
  useMembersOnly();

  const [currentModal, setModal] = useState<ChangePasswordModal | null>(null);
  // The comparison with null matters: `Loading` is 0 and would count as false.
  useHoldNotifications(currentModal !== null);
  const { error, setError, logFailure, onErrorClose } = useError(
    NavigationIdentifier.ChangePasswordScreen,
  );
  const runWithLoading = useRunWithLoading(setModal, failure => {
    logFailure(failure);
    // Offline, other screens leave the message to the app. This screen also shows its own error, because the new password may
    // already be in effect.
    setError(getDefaultError());
  });

  async function save() {
    try {
      await changeNavitaireUserPassword(oldPassword, newPassword);
    } catch (failure) {
      // Other failures are thrown on to the handler given to `useRunWithLoading`, which logs them
      // and sets `error`. They must not show the `Error` modal, as the password may have changed.
      if (!(failure instanceof CredentialsUnchanged)) throw failure;
      setModal(ChangePasswordModal.Error);
      return;
    }
    setModal(ChangePasswordModal.Success);
  }

  return {
    passwords,
    isCtaEnabled: Object.values(passwords.form).every(text => text !== '') && !passwords.hasErrors,

    // Names `confirmPassword` too, because its check depends on this field: a confirmed "Abc1"
    // stops matching once the new password becomes "Abc12".
    onNewPasswordValueChange: (text: string) =>
      passwords.type({ newPassword: text }, 'confirmPassword'),
    onChangePassword() {
      if (passwords.validateAll()) void runWithLoading(ChangePasswordModal.Loading, save);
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

/**
 * Two empty entries count as matching, so `confirmPassword` has no error then. The test for empty
 * texts in `isCtaEnabled` still keeps the button disabled.
 */
const findPasswordErrors = ({ oldPassword, newPassword, confirmPassword }: PasswordForm) => ({
  oldPassword: findPasswordError(oldPassword),
  newPassword: findPasswordError(newPassword),
  confirmPassword:
    confirmPassword === newPassword ? undefined : ('changePassword.validation.missmatch' as const),
});

const findPasswordError = (password: string): TextKey | undefined =>
  isValidPassword(password) ? undefined : 'signIn.password.error';
