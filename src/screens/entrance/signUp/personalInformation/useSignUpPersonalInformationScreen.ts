/*
 * Drives the sign-up step between the account and the address. The route parameters give the form
 * its first values, and both ways out pass those parameters on with the form's values laid over
 * them, so entries from other steps survive.
 */
import { useValidatedForm } from '@/components';
import { NavigationIdentifier, openScreen, useRouteParams } from '@/state';

import { useSignUpFrame } from '../frame';
import {
  findPersonalInformationErrors,
  getPersonalInformationForm,
  getSignUpInformation,
} from './personalInformationForm';

const SCREEN = NavigationIdentifier.SignUpPersonalInformationScreen;

export function useSignUpPersonalInformationScreen() {
  const params = useRouteParams(SCREEN);
  const frame = useSignUpFrame(SCREEN);
  const person = useValidatedForm(
    () => getPersonalInformationForm(params),
    findPersonalInformationErrors,
  );
  const { form } = person;
  // Gender, language and a missing date have no error message, so this check is what keeps the
  // button off until they are chosen.
  const isComplete =
    form.firstName !== '' &&
    form.lastName !== '' &&
    form.dateOfBirth !== undefined &&
    form.gender !== undefined &&
    form.preferredLanguage !== undefined;

  // The form comes last so that edits win over the values the step was opened with.
  const buildSignUpInformation = () => ({ ...params, ...getSignUpInformation(form) });
  return {
    frame,
    person,
    isCtaEnabled: isComplete && !person.hasErrors,

    // Does not validate, so unfinished entries are carried back too.
    onBack: () =>
      openScreen(NavigationIdentifier.SignUpCreateAccountScreen, buildSignUpInformation()),
    onContinuePressed() {
      if (person.validateAll())
        openScreen(NavigationIdentifier.CreateQuiloraAddressScreen, buildSignUpInformation());
    },
  };
}
