import { clock } from '@/platform/clock';

import { DateFormatVariant } from '../dates/dateFormats';
import { getFormattedDate } from '../dates/formattedDate';
import { EMAIL_REGEX, SIGNIN_REGEX } from '../limits/emailPatterns';
import {
  MAX_FIRST_NAME_LENGTH,
  MAX_LAST_NAME_LENGTH,
  MAX_MIDDLE_NAME_LENGTH,
  MAX_PASSWORD_LENGTH,
  MIN_EMAIL_LENGTH,
  MIN_PASSWORD_LENGTH,
} from '../limits/formLimits';
import { NAME_REGEX, PASSWORD_REGEX } from '../limits/patterns';

/** An empty name is valid: a form that needs one asks for it itself. */
const isNameValid = (name: string, maxLength: number) =>
  name === '' || (name.length <= maxLength && NAME_REGEX.test(name));

export const isFirstNameValid = (name: string) => isNameValid(name, MAX_FIRST_NAME_LENGTH);
export const isMiddleNameValid = (name: string) => isNameValid(name, MAX_MIDDLE_NAME_LENGTH);
export const isLastNameValid = (name: string) => isNameValid(name, MAX_LAST_NAME_LENGTH);

/** Long enough to be worth a try; `isEmailValid` looks at the form, too. */
function isValidEmail(email: string): boolean {
  return email.length >= MIN_EMAIL_LENGTH;
}

export function isEmailValid(email: string): boolean {
  return isValidEmail(email) && EMAIL_REGEX.test(email);
}

/** An e-mail address or a member number. */
export function isUserNameValid(userName: string): boolean {
  return isValidEmail(userName) && SIGNIN_REGEX.test(userName);
}

export function isValidPassword(password: string): boolean {
  return (
    password.length >= MIN_PASSWORD_LENGTH &&
    password.length <= MAX_PASSWORD_LENGTH &&
    PASSWORD_REGEX.test(password)
  );
}

/**
 * Whether the day lies before today. The date given is set to its midnight: the forms keep it, and a date of birth is
 * sent without a time of day.
 */
export function isDateOfBirthValid(dateOfBirth: Date | undefined): boolean {
  return (
    dateOfBirth !== undefined && dateOfBirth.setHours(0, 0, 0, 0) < clock.now().setHours(0, 0, 0, 0)
  );
}

/** The day on the device's calendar that "1990-05-02T00:00:00" spells. */
export const parseDateOfBirth = (dateOfBirth: string): Date =>
  new Date(`${dateOfBirth.slice(0, 'yyyy-MM-dd'.length)}T00:00:00`);

/** "1990-05-02T00:00:00". On some phones midnight is skipped on the day when summer time begins. */
export const formatDateOfBirth = (dateOfBirth: Date): string =>
  `${getFormattedDate(dateOfBirth, DateFormatVariant.ISO8601ShortDate, true)}T00:00:00`;
