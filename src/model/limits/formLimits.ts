export const MIN_EMAIL_LENGTH = 2;
export const MIN_PASSWORD_LENGTH = 8;
export const MAX_PASSWORD_LENGTH = 16;
export const MAX_FIRST_NAME_LENGTH = 32;
export const MAX_MIDDLE_NAME_LENGTH = 32;
export const MAX_LAST_NAME_LENGTH = 32;
export const MAX_PHONE_NUMBER_LENGTH = 10;
export const MAX_CITY_LENGTH = 32;

/** Shown in place of an empty value. */
export const EMPTY_FIELD_VALUE = '--';

/** Replaces a "+" in a user name, because the loyalty service reads a "+" as a blank. */
export const EMAIL_TOKEN_PLUS = 'EMAIL_TOKEN_PLUS';

export enum Characters {
  BULLET_POINT_CHARACTER = '\u2B24',
}
