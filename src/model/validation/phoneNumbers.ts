import { MAX_PHONE_NUMBER_LENGTH } from '../limits/formLimits';
import { NON_NUMERIC_REGEX, PHONE_NUMBER_REGEX } from '../limits/patterns';

/**
 * Ten digits, as numbers have them in Canada and the United States. The one that the airline holds already may be foreign:
 * nobody has to give another one instead.
 */
export function isPhoneNumberValid(phoneNumber: string, stored = ''): boolean {
  return PHONE_NUMBER_REGEX.test(phoneNumber) || (phoneNumber !== '' && phoneNumber === stored);
}

/**
 * "+1 (647) 555-0123" becomes "6475550123". Numbers of other countries keep their "+": some have ten digits with their
 * country code, and would pass for valid.
 */
export function normalizePhoneNumber(written: string): string {
  const digits = written.replace(NON_NUMERIC_REGEX, '');
  if (/^1\d{10}$/.test(digits)) return digits.slice(1);
  // iPhones copy a number with an invisible mark before it.
  return digits && /^\D*\+/.test(written) ? `+${digits}` : digits;
}

/**
 * What a field holds after an edit. Typing ends at ten digits, except in a foreign number. What the phone fills in stays
 * whole: a part of it would be somebody else's number.
 */
export function editPhoneNumber(before: string, edited: string): string {
  const phoneNumber = normalizePhoneNumber(edited);
  const isTyped = [...edited].some(
    (_, at) => edited.slice(0, at) + edited.slice(at + 1) === before,
  );
  const isTooLong = phoneNumber.length > MAX_PHONE_NUMBER_LENGTH && !phoneNumber.startsWith('+');
  return isTyped && isTooLong ? before : phoneNumber;
}
