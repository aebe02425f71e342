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

/** An empty name is valid. Forms that require a name check that themselves. */
const isNameValid = (name: string, maxLength: number) =>
  name === '' || (name.length <= maxLength && NAME_REGEX.test(name));

export const isFirstNameValid = (name: string) => isNameValid(name, MAX_FIRST_NAME_LENGTH);
export const isMiddleNameValid = (name: string) => isNameValid(name, MAX_MIDDLE_NAME_LENGTH);
export const isLastNameValid = (name: string) => isNameValid(name, MAX_LAST_NAME_LENGTH);

/** Checks only the length. `isEmailValid` checks the format, too. */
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
 * Whether the day is before today. Also changes the time of the given `Date` to midnight, because a date of birth has no time of
 * day.
 */
export function isDateOfBirthValid(dateOfBirth: Date | undefined): boolean {
  return (
    dateOfBirth !== undefined && dateOfBirth.setHours(0, 0, 0, 0) < clock.now().setHours(0, 0, 0, 0)
  );
}

/** Parses "1990-05-02T00:00:00" as a day on the device's calendar. */
export const parseDateOfBirth = (dateOfBirth: string): Date =>
  new Date(`${dateOfBirth.slice(0, 'yyyy-MM-dd'.length)}T00:00:00`);

/**
 * Formats a day as "1990-05-02T00:00:00". The time is fixed, because in some time zones the day on which summer time begins has
 * no midnight.
 */
export const formatDateOfBirth = (dateOfBirth: Date): string =>
  `${getFormattedDate(dateOfBirth, DateFormatVariant.ISO8601ShortDate, true)}T00:00:00`;
