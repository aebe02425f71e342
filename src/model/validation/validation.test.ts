import { CountryCode } from '../enumerations/locales';
import { Gender, Language } from '../enumerations/passengers';
import {
  isDateOfBirthValid,
  isEmailValid,
  isFirstNameValid,
  isUserNameValid,
  isValidPassword,
} from './personalData';
import { getFormattedQuiloraNumber, getGenderIdentifier, getPreferredCultureCode } from './profile';
import { getDefaultPassport, isValidPassportNo } from './travelDocuments';

test.each([
  ['an empty first name is valid', isFirstNameValid(''), true],
  ['a first name of 32 letters is valid', isFirstNameValid('é'.repeat(32)), true],
  ['a first name of 33 letters is invalid', isFirstNameValid('é'.repeat(33)), false],
  ['an e-mail address is valid', isEmailValid('jo@example.ca'), true],
  ['half an e-mail address is invalid', isEmailValid('jo@'), false],
  ['a member number is a valid user name', isUserNameValid('123 456 7890'), true],
  ['a password with a capital letter and a digit is valid', isValidPassword('Abcdefg1'), true],
  ['a password of seven characters is invalid', isValidPassword('Abcdef1'), false],
  [
    'nine digits are a valid American passport number',
    isValidPassportNo('123456789', CountryCode.US),
    true,
  ],
  [
    'nine digits are no valid Canadian passport number',
    isValidPassportNo('123456789', CountryCode.CA),
    false,
  ],
  ['any French passport number is valid', isValidPassportNo('08AB12345', 'FR'), true],
  ['an empty passport number is invalid', isValidPassportNo('', 'FR'), false],
])('%s', (_what, isValid, expected) => {
  expect(isValid).toBe(expected);
});

test('a date of birth must be before today, and is set to midnight', () => {
  const today = new Date();
  const yesterday = new Date(today.getFullYear(), today.getMonth(), today.getDate() - 1, 23, 59);

  expect(isDateOfBirthValid(today)).toBe(false);
  expect(isDateOfBirthValid(undefined)).toBe(false);
  expect(isDateOfBirthValid(yesterday)).toBe(true);
  expect([yesterday.getHours(), yesterday.getMinutes()]).toEqual([0, 0]);
});

test('an unknown gender is sent as 1, and an unknown language is not sent', () => {
  const genders = [Gender.Female, Gender.Male, Gender.XX, undefined];
  expect(genders.map(getGenderIdentifier)).toEqual([2, 1, 0, 1]);
  const languages = [Language.English, Language.French, undefined];
  expect(languages.map(getPreferredCultureCode)).toEqual(['en-CA', 'fr-CA', undefined]);
});

test('a member number is shown in groups of digits', () => {
  expect(getFormattedQuiloraNumber('1234567890')).toBe('123\u00a0456\u00a07890');
  expect(getFormattedQuiloraNumber('123456789')).toBe('123456789');
});

test('the default passport is the one marked as default, or else the first one', () => {
  const traveller = { default: true, documentTypeCode: 'K', number: 'K1' };
  const first = { default: false, documentTypeCode: 'P', number: 'P1' };
  const second = { default: true, documentTypeCode: 'P', number: 'P2' };

  expect(getDefaultPassport([traveller, first, { ...second, default: false }])).toBe(first);
  expect(getDefaultPassport([traveller, first, second])).toBe(second);
  expect(getDefaultPassport([traveller])).toBeUndefined();
});
