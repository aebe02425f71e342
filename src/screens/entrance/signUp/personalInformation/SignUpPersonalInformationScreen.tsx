import { BaseTextInput, Button, DatePicker, DropdownPicker, getFieldState } from '@/components';
import { useLocalization } from '@/localization';
import { getGenders, getLanguages } from '@/model/validation';
import { clock } from '@/platform/clock';

import { SignUpFrame } from '../frame';
import {
  type NameField,
  useSignUpPersonalInformationScreen,
} from './useSignUpPersonalInformationScreen';

export function SignUpPersonalInformationScreen() {
  const { localize } = useLocalization();
  const screen = useSignUpPersonalInformationScreen();
  const { form, errors } = screen;
  const describeName = (field: NameField) => ({
    placeholder: localize(`signUp.personalInformation.${field}.label`),
    autoCapitalize: 'words' as const,
    baseTextInputValue: form[field],
    baseTextInputState: getFieldState(errors[field]),
    assistiveText: localize(errors[field] ?? `signUp.personalInformation.${field}.hint`),
    onChangeText: (text: string) => screen.onNameChange(field, text),
    onEndEditing: () => screen.onNameSubmit(field),
  });
  return (
    <SignUpFrame
      frame={screen.frame}
      stepLabel="signUp.personalInformation.step"
      title="signUp.personalInformation.title"
      onBack={screen.onBack}
    >
      <BaseTextInput autoComplete="given-name" {...describeName('firstName')} />
      <BaseTextInput autoComplete="additional-name" {...describeName('middleName')} />
      <BaseTextInput autoComplete="family-name" {...describeName('lastName')} />
      <DatePicker
        isLocalDate
        placeholder={localize('signUp.personalInformation.dateOfBirth.label')}
        selectedDate={form.dateOfBirth}
        maxDate={clock.now()}
        hasError={!!errors.dateOfBirth}
        assistiveText={errors.dateOfBirth && localize(errors.dateOfBirth)}
        onDateSelect={screen.onDateOfBirthEdit}
      />
      <DropdownPicker
        placeholder={localize('signUp.personalInformation.gender.label')}
        dropdownPickerList={getGenders(localize)}
        selectedPickerItem={form.gender}
        onValueChange={screen.setGender}
      />
      <DropdownPicker
        placeholder={localize('signUp.personalInformation.preferredLanguage.label')}
        assistiveText={localize('signUp.personalInformation.preferredLanguage.hint')}
        dropdownPickerList={getLanguages(localize)}
        selectedPickerItem={form.preferredLanguage}
        onValueChange={screen.setPreferredLanguage}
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
