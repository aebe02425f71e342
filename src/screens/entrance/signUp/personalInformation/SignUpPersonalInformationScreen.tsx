/*
 * Draws the sign-up step that asks for name, date of birth, gender and preferred language.
 * `useSignUpPersonalInformationScreen` supplies the form and the actions, and `useFields` turns
 * the form into props for each kind of input. The common frame adds the title, the dialogs and the
 * way back.
 */
import { BaseTextInput, Button, DatePicker, DropdownPicker, useFields } from '@/components';
import { useLocalization } from '@/localization';
import { getGenders, getLanguages } from '@/model/validation';
import { clock } from '@/platform/clock';

import { SignUpFrame } from '../frame';
import { useSignUpPersonalInformationScreen } from './useSignUpPersonalInformationScreen';

export function SignUpPersonalInformationScreen() {
  const { localize } = useLocalization();
  const screen = useSignUpPersonalInformationScreen();
  // One helper for each kind of input: `text` for the names, `choice` for the dropdowns and `date`
  // for the date picker.
  const { text, choice, date } = useFields(screen.person);
  // Label and hint keys are built from the field name, so "firstName" needs both a label and a
  // hint translation. `as const` stops `autoCapitalize` from widening to a plain string.
  const getNameFieldProps = (field: 'firstName' | 'middleName' | 'lastName') => ({
    placeholder: localize(`signUp.personalInformation.${field}.label`),
    autoCapitalize: 'words' as const,
    ...text(field, `signUp.personalInformation.${field}.hint`),
  });
  // `maxDate` is read from the clock at each render, which keeps later dates out of the picker.
  // For the language, `assistiveText` follows the spread props and so takes precedence over one
  // that `choice` may return.
  return (
    <SignUpFrame
      frame={screen.frame}
      stepLabel="signUp.personalInformation.step"
      title="signUp.personalInformation.title"
      onBack={screen.onBack}
    >
      <BaseTextInput autoComplete="given-name" {...getNameFieldProps('firstName')} />
      <BaseTextInput autoComplete="additional-name" {...getNameFieldProps('middleName')} />
      <BaseTextInput autoComplete="family-name" {...getNameFieldProps('lastName')} />
      <DatePicker
        isLocalDate
        placeholder={localize('signUp.personalInformation.dateOfBirth.label')}
        maxDate={clock.now()}
        {...date('dateOfBirth')}
      />
      <DropdownPicker
        placeholder={localize('signUp.personalInformation.gender.label')}
        dropdownPickerList={getGenders(localize)}
        {...choice('gender')}
      />
      <DropdownPicker
        placeholder={localize('signUp.personalInformation.preferredLanguage.label')}
        dropdownPickerList={getLanguages(localize)}
        {...choice('preferredLanguage')}
        assistiveText={localize('signUp.personalInformation.preferredLanguage.hint')}
      />
      <Button
        variant="secondary"
        text={localize('signUp.personalInformation.cta')}
        enabled={screen.isCtaEnabled}
        onPress={screen.onContinuePressed}
      />
    </SignUpFrame>
  );
}
