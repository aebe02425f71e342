import { useState } from 'react';

import {
  type AccountInformation,
  EmailTaken,
  listInformationChanges,
  readAccountInformation,
  saveAccountInformation,
  useSession,
} from '@/hooks/account';
import { openBrowser, useError } from '@/hooks/common';
import { useHeldNotifications } from '@/hooks/notifications';
import { BrowserLink } from '@/model/limits';
import { mapIfDefined } from '@/model/utilities';
import {
  isDateOfBirthValid,
  isEmailValid,
  isMiddleNameValid,
  isPhoneNumberValid,
  readDateOfBirth,
  writeDateOfBirth,
} from '@/model/validation';
import { goBack, NavigationIdentifier, openScreen } from '@/state';

import { useMembersOnly, useProfileForm, useProfileSave } from '../frame';
import { EditAccountInformationModal } from './editAccountInformationModal';

const SCREEN = NavigationIdentifier.EditAccountInformationScreen;

export function useEditAccountInformationScreen() {
  const { user } = useSession();
  useMembersOnly();
  const stored = readAccountInformation(user);
  const information = useProfileForm(stored, findErrors);
  const { entered, form } = information;

  const [currentModal, setModal] = useState<EditAccountInformationModal | null>(null);
  useHeldNotifications(currentModal === EditAccountInformationModal.EmailExistsError);
  const { error, onFetchError, onErrorClose } = useError(SCREEN);
  const { write, isInDoubt } = useProfileSave(setModal, onFetchError);

  async function save() {
    try {
      await saveAccountInformation(entered);
    } catch (failure) {
      if (!(failure instanceof EmailTaken)) throw failure;
      setModal(EditAccountInformationModal.EmailExistsError);
      return;
    }
    goBack();
  }

  return {
    user,
    information,
    dateOfBirth: mapIfDefined(form.dateOfBirth, readDateOfBirth),
    isCtaEnabled: isInDoubt || Object.keys(listInformationChanges(stored, form)).length > 0,

    onDateOfBirthSelect(date: Date) {
      information.enter({ dateOfBirth: writeDateOfBirth(date) });
      information.check('dateOfBirth');
    },
    onChangePasswordPress: () => openScreen(NavigationIdentifier.ChangePasswordScreen),
    onSaveChangesPress() {
      if (!information.checkAll()) return;
      void write(EditAccountInformationModal.Loading, save);
    },

    currentModal,
    onPhoneNumberTooltipPress: () => setModal(EditAccountInformationModal.PhoneNumber),
    openSMSTermsURL: () => openBrowser(BrowserLink.SMSTermsAndCondition),
    closeModal: () => setModal(null),
    error,
    onErrorClose,
  };
}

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
    dateOfBirth: isDateOfBirthValid(mapIfDefined(dateOfBirth, readDateOfBirth))
      ? undefined
      : 'editAccountInformation.dateOfBirth.error',
  }) as const;
