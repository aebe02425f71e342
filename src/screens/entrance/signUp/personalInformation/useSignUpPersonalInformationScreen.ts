import { useCheckedForm } from '@/components';
import type { Gender, Language } from '@/model/enumerations';
import { NavigationIdentifier, openScreen, useRouteParams } from '@/state';

import { useSignUpFrame } from '../frame';
import {
  findPersonalInformationErrors,
  readPersonalInformation,
  writePersonalInformation,
} from './personalInformationForm';

const SCREEN = NavigationIdentifier.SignUpPersonalInformationScreen;

export type NameField = 'firstName' | 'middleName' | 'lastName';

export function useSignUpPersonalInformationScreen() {
  const given = useRouteParams(SCREEN);
  const frame = useSignUpFrame(SCREEN);
  const { form, errors, enter, type, check, checkAll } = useCheckedForm(
    () => readPersonalInformation(given),
    findPersonalInformationErrors,
  );
  const isComplete =
    form.firstName !== '' &&
    form.lastName !== '' &&
    form.dateOfBirth !== undefined &&
    form.gender !== undefined &&
    form.preferredLanguage !== undefined;

  const handOn = () => ({ ...given, ...writePersonalInformation(form) });
  return {
    frame,
    form,
    errors,
    isCtaEnabled: isComplete && Object.values(errors).every(error => !error),

    onNameChange: (field: NameField, name: string) => type({ [field]: name }),
    onNameSubmit: (field: NameField) => check(field),
    onDateOfBirthEdit(dateOfBirth: Date) {
      enter({ dateOfBirth });
      check('dateOfBirth');
    },
    setGender: (gender: Gender) => enter({ gender }),
    setPreferredLanguage: (preferredLanguage: Language) => enter({ preferredLanguage }),

    onBack: () => openScreen(NavigationIdentifier.SignUpCreateAccountScreen, handOn()),
    onContinuePressed() {
      if (checkAll()) openScreen(NavigationIdentifier.CreateQuiloraAddressScreen, handOn());
    },
  };
}
