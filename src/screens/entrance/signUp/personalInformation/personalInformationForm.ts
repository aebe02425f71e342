/*
 * Converts between the sign-up information that travels from step to step and the values that the
 * personal information form edits, and finds the errors in those values. The two conversions
 * mirror each other: a date of birth is text in the sign-up information and a Date in the form.
 * Limits and validity checks come from the model and are joined here to the text keys of their
 * messages.
 */
import type { TextKey } from '@/localization';
import type { Gender, Language } from '@/model/enumerations';
import {
  MAX_FIRST_NAME_LENGTH,
  MAX_LAST_NAME_LENGTH,
  MAX_MIDDLE_NAME_LENGTH,
} from '@/model/limits';
import type { SignUpAccountInformation } from '@/model/records';
import { mapIfDefined } from '@/model/utilities';
import {
  formatDateOfBirth,
  isDateOfBirthValid,
  isFirstNameValid,
  isLastNameValid,
  isMiddleNameValid,
  parseDateOfBirth,
} from '@/model/validation';

/** Fields that are not chosen yet are undefined. */
interface PersonalInformationForm {
  firstName: string;
  middleName: string;
  lastName: string;
  /** A day in the phone's time zone. */
  dateOfBirth?: Date;
  gender?: Gender;
  preferredLanguage?: Language;
}

/**
 * Mapped from the form's own fields, so an error cannot be filed under a field that the form
 * lacks.
 */
type PersonalInformationErrors = { [Field in keyof PersonalInformationForm]?: TextKey };

/**
 * Picks the form's fields by name, so that other sign-up entries, such as the password, stay out
 * of the form.
 */
export const getPersonalInformationForm = (
  entered: SignUpAccountInformation,
): PersonalInformationForm => ({
  firstName: entered.firstName ?? '',
  middleName: entered.middleName ?? '',
  lastName: entered.lastName ?? '',
  dateOfBirth: mapIfDefined(entered.dateOfBirth, parseDateOfBirth),
  gender: entered.gender,
  preferredLanguage: entered.preferredLanguage,
});

export const getSignUpInformation = (form: PersonalInformationForm): SignUpAccountInformation => ({
  ...form,
  dateOfBirth: mapIfDefined(form.dateOfBirth, formatDateOfBirth),
});

/**
 * The field names are also part of the text keys built below, so a field added here needs both a
 * length message and a general one.
 */
const NAME_RULES = {
  firstName: { maxLength: MAX_FIRST_NAME_LENGTH, isValid: isFirstNameValid },
  middleName: { maxLength: MAX_MIDDLE_NAME_LENGTH, isValid: isMiddleNameValid },
  lastName: { maxLength: MAX_LAST_NAME_LENGTH, isValid: isLastNameValid },
};

export function findPersonalInformationErrors(
  form: PersonalInformationForm,
): PersonalInformationErrors {
  // Tests the length first, so a name that is too long gets the length message even if its
  // characters are wrong too.
  const findNameError = (field: keyof typeof NAME_RULES): TextKey | undefined => {
    const name = form[field];
    const { maxLength, isValid } = NAME_RULES[field];
    if (name.length > maxLength) {
      return `signUp.personalInformation.${field}.maxCharacterCount.error`;
    }
    return isValid(name) ? undefined : `signUp.personalInformation.${field}.error`;
  };
  const required = 'signUp.personalInformation.fieldRequired.error';
  // An empty first or last name gets the required message, while an empty middle name still goes
  // through its own rule. A missing date gives no error; the screen's hook keeps the button off
  // instead.
  return {
    firstName: form.firstName ? findNameError('firstName') : required,
    middleName: findNameError('middleName'),
    lastName: form.lastName ? findNameError('lastName') : required,
    dateOfBirth:
      !form.dateOfBirth || isDateOfBirthValid(form.dateOfBirth)
        ? undefined
        : 'signUp.personalInformation.dateOfBirth.error',
  };
}
