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
  ['no first name', isFirstNameValid(''), true],
  ['the longest first name', isFirstNameValid('é'.repeat(32)), true],
  ['a longer one', isFirstNameValid('é'.repeat(33)), false],
  ['an e-mail address', isEmailValid('jo@example.ca'), true],
  ['half an e-mail address', isEmailValid('jo@'), false],
  ['a member number to sign in', isUserNameValid('123 456 7890'), true],
  ['a password', isValidPassword('Abcdefg1'), true],
  ['a short password', isValidPassword('Abcdef1'), false],
  ['an American passport', isValidPassportNo('123456789', CountryCode.US), true],
  ['a Canadian one like it', isValidPassportNo('123456789', CountryCode.CA), false],
  ['a French one', isValidPassportNo('08AB12345', 'FR'), true],
  ['none', isValidPassportNo('', 'FR'), false],
])('%s', (_what, isValid, expected) => {
  expect(isValid).toBe(expected);
});

test('only a day before today is a date of birth, and it loses its time of day', () => {
  const today = new Date();
  const yesterday = new Date(today.getFullYear(), today.getMonth(), today.getDate() - 1, 23, 59);

  expect(isDateOfBirthValid(today)).toBe(false);
  expect(isDateOfBirthValid(undefined)).toBe(false);
  expect(isDateOfBirthValid(yesterday)).toBe(true);
  expect([yesterday.getHours(), yesterday.getMinutes()]).toEqual([0, 0]);
});

test('nobody is sent with a gender or a language that they did not choose', () => {
  const genders = [Gender.Female, Gender.Male, Gender.XX, undefined];
  expect(genders.map(getGenderIdentifier)).toEqual([2, 1, 0, 1]);
  const languages = [Language.English, Language.French, undefined];
  expect(languages.map(getPreferredCultureCode)).toEqual(['en-CA', 'fr-CA', undefined]);
});

test('a member number is written in groups', () => {
  expect(getFormattedQuiloraNumber('1234567890')).toBe('123\u00a0456\u00a07890');
  expect(getFormattedQuiloraNumber('123456789')).toBe('123456789');
});

test('the default passport is a passport, flagged as default or else the first', () => {
  const traveller = { default: true, documentTypeCode: 'K', number: 'K1' };
  const first = { default: false, documentTypeCode: 'P', number: 'P1' };
  const second = { default: true, documentTypeCode: 'P', number: 'P2' };

  expect(getDefaultPassport([traveller, first, { ...second, default: false }])).toBe(first);
  expect(getDefaultPassport([traveller, first, second])).toBe(second);
  expect(getDefaultPassport([traveller])).toBeUndefined();
});
