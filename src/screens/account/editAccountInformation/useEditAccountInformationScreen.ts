/*
 * Connects the account form to the stored profile. `useProfileForm` keeps the member's entries
 * apart from the profile, so that a save sends the entries alone while checks and comparisons use
 * both together. Saving validates first, then shows the loading modal, and ends by leaving the
 * screen, by the dialog for a taken email, or by a general error after which the form can be saved
 * again.
 */
import { useState } from 'react';

import {
  type AccountInformation,
  EmailTaken,
  getAccountInformation,
  listInformationChanges,
  saveAccountInformation,
  useSession,
} from '@/domain/account';
import { openBrowser, useError } from '@/domain/common';
import { useHoldNotifications } from '@/domain/notifications';
import { BrowserLink } from '@/model/limits';
import { mapIfDefined } from '@/model/utilities';
import {
  formatDateOfBirth,
  isDateOfBirthValid,
  isEmailValid,
  isMiddleNameValid,
  isPhoneNumberValid,
  parseDateOfBirth,
} from '@/model/validation';
import { goBack, NavigationIdentifier, openScreen } from '@/state';

import { useMembersOnly, useProfileForm, useProfileSave } from '../frame';
import { EditAccountInformationModal } from './editAccountInformationModal';

const SCREEN = NavigationIdentifier.EditAccountInformationScreen;

export function useEditAccountInformationScreen() {
  const { user } = useSession();
  useMembersOnly();
  // Derived anew at each rendering, so that a refreshed profile reaches the fields that the member
  // has not touched.
  const stored = getAccountInformation(user);
  const information = useProfileForm(stored, findErrors);
  const { entered, form } = information;

  const [currentModal, setModal] = useState<EditAccountInformationModal | null>(null);
  useHoldNotifications(currentModal === EditAccountInformationModal.EmailExistsError);
  const { error, onFetchError, onErrorClose } = useError(SCREEN);
  const { runWithLoading, isInDoubt } = useProfileSave(setModal, onFetchError);

  async function save() {
    try {
      await saveAccountInformation(entered);
    } catch (failure) {
      // A taken email is a definite answer, so it is handled here. Other failures are thrown on to
      // `useProfileSave`, which marks the save as in doubt. The `return` below keeps the form open
      // for a correction.
      if (!(failure instanceof EmailTaken)) throw failure;
      setModal(EditAccountInformationModal.EmailExistsError);
      return;
    }
    goBack();
  }

  // The button compares values, not entries: typing "Ann" and then restoring the old name leaves
  // an entry but no change, and disables it again. After a failed save it stays enabled
  // regardless.
  return {
    user,
    information,
    dateOfBirth: mapIfDefined(form.dateOfBirth, parseDateOfBirth),
    isCtaEnabled: isInDoubt || Object.keys(listInformationChanges(stored, form)).length > 0,

    // The date is entered before it is checked, so that the check concerns the new date and not
    // the previous one.
    onDateOfBirthSelect(date: Date) {
      information.enter({ dateOfBirth: formatDateOfBirth(date) });
      information.check('dateOfBirth');
    },
    onChangePasswordPress: () => openScreen(NavigationIdentifier.ChangePasswordScreen),
    onSaveChangesPress() {
      if (!information.validateAll()) return;
      void runWithLoading(EditAccountInformationModal.Loading, save);
    },

    currentModal,
    onPhoneNumberTooltipPress: () => setModal(EditAccountInformationModal.PhoneNumber),
    openSMSTermsURL: () => openBrowser(BrowserLink.SMSTermsAndCondition),
    closeModal: () => setModal(null),
    error,
    onErrorClose,
  };
}

/**
 * Receives the profile with the entries laid over it. A missing date of birth is not parsed and
 * reaches `isDateOfBirthValid` as undefined.
 */
const findErrors = (
  { middleName, email, phoneNumber, dateOfBirth }: AccountInformation,
  stored: AccountInformation,
) =>
  ({
    middleName: isMiddleNameValid(middleName)
      ? undefined
      : 'editAccountInformation.middleName.error',
    email: isEmailValid(email) ? undefined : 'editAccountInformation.email.error',
    phoneNumber: isPhoneNumberValid(phoneNumber, stored.phoneNumber)
      ? undefined
      : 'editAccountInformation.phoneNumber.error',
    dateOfBirth: isDateOfBirthValid(mapIfDefined(dateOfBirth, parseDateOfBirth))
      ? undefined
      : 'editAccountInformation.dateOfBirth.error',
  }) as const;
