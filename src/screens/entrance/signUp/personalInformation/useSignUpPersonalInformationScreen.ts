import { useCheckedForm } from '@/components';
import { NavigationIdentifier, openScreen, useRouteParams } from '@/state';

import { useSignUpFrame } from '../frame';
import {
  findPersonalInformationErrors,
  readPersonalInformation,
  writePersonalInformation,
} from './personalInformationForm';

const SCREEN = NavigationIdentifier.SignUpPersonalInformationScreen;

export function useSignUpPersonalInformationScreen() {
  const given = useRouteParams(SCREEN);
  const frame = useSignUpFrame(SCREEN);
  const person = useCheckedForm(
    () => readPersonalInformation(given),
    findPersonalInformationErrors,
  );
  const { form } = person;
  const isComplete =
    form.firstName !== '' &&
    form.lastName !== '' &&
    form.dateOfBirth !== undefined &&
    form.gender !== undefined &&
    form.preferredLanguage !== undefined;

  const handOn = () => ({ ...given, ...writePersonalInformation(form) });
  return {
    frame,
    person,
    isCtaEnabled: isComplete && !person.hasErrors,

    onBack: () => openScreen(NavigationIdentifier.SignUpCreateAccountScreen, handOn()),
    onContinuePressed() {
      if (person.checkAll()) openScreen(NavigationIdentifier.CreateQuiloraAddressScreen, handOn());
    },
  };
}
