import { MAX_PHONE_NUMBER_LENGTH } from '../limits/formLimits';
import { NON_NUMERIC_REGEX, PHONE_NUMBER_REGEX } from '../limits/patterns';

/**
 * Whether a phone number has ten digits, as in Canada and the United States. The number that the airline has already stored is
 * also valid, so that travellers with a foreign number can keep it.
 */
export function isPhoneNumberValid(phoneNumber: string, stored = ''): boolean {
  return PHONE_NUMBER_REGEX.test(phoneNumber) || (phoneNumber !== '' && phoneNumber === stored);
}

/**
 * "+1 (647) 555-0123" becomes "6475550123". Numbers of other countries keep their "+". Without the "+", a foreign number with ten
 * digits would count as valid.
 */
export function normalizePhoneNumber(written: string): string {
  const digits = written.replace(NON_NUMERIC_REGEX, '');
  if (/^1\d{10}$/.test(digits)) return digits.slice(1);
  // iPhones put an invisible character before a number that is copied.
  return digits && /^\D*\+/.test(written) ? `+${digits}` : digits;
}

/**
 * The content of a phone field after an edit. Typing ends at ten digits, except in a foreign number. A number that is pasted, or
 * filled in by the phone, is not cut off, because a part of it could be the number of another person.
 */
export function editPhoneNumber(before: string, edited: string): string {
  const phoneNumber = normalizePhoneNumber(edited);
  const isTyped = [...edited].some(
    (_, at) => edited.slice(0, at) + edited.slice(at + 1) === before,
  );
  const isTooLong = phoneNumber.length > MAX_PHONE_NUMBER_LENGTH && !phoneNumber.startsWith('+');
  return isTyped && isTooLong ? before : phoneNumber;
}
