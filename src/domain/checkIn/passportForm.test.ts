/*
 * Covers the values with which the passport form starts, depending on the booking and the member's
 * profile, and then the errors it shows for a departure on 2 May 2030. The rows of both tables
 * state only how they differ from a shared base case.
 */
import { parseAsUtc } from '@/model/dates';
import { PassengerType } from '@/model/enumerations';

import { findPassportErrors, getInitialPassportForm, type PassportForm } from './passportForm';

const passenger = {
  firstName: 'Lou',
  lastName: 'Reed',
  dateOfBirth: '1986-09-21T00:00:00',
  passengerNumber: 1,
  passengerType: PassengerType.Adult,
  addresses: [],
  travelDocuments: [],
};
/**
 * Shares the name and date of birth of the passenger, which makes both the same person to the
 * form.
 */
const member = { ...passenger, residentCountry: 'US' };
const memberPassport = {
  default: true,
  documentTypeCode: 'P',
  number: '123456789',
  issuedByCode: 'US',
  nationality: 'FR',
  expirationDate: '2031-05-02T00:00:00',
};
/**
 * Lacks a nationality, so that a value taken from the profile by mistake would be noticed.
 */
const bookedPassport = {
  documentTypeCode: 'P',
  number: 'GA123456',
  issuedByCode: 'CA',
  name: {},
};

// The expected values are the passport number, country of issuance, nationality and country of
// residence. In the last row the residence is `CA`, which the form assumes for anyone but the
// member.
test.each([
  [
    'if the booking has no passport, all fields come from the profile of the member',
    {},
    [],
    ['123456789', 'US', 'FR', 'US'],
  ],
  [
    'a passport in the booking is not mixed with the one in the profile',
    {},
    [bookedPassport],
    ['GA123456', 'CA', '', 'US'],
  ],
  [
    'a passenger with the name of the member, but another date of birth, gets nothing from the profile',
    { dateOfBirth: '2015-01-01T00:00:00' },
    [],
    ['', '', '', 'CA'],
  ],
])('%s', (_who, details, travelDocuments, expected) => {
  const form = getInitialPassportForm({
    passenger: { ...passenger, ...details, travelDocuments },
    member,
    memberDocuments: [memberPassport],
  });
  const { passportNumber, countryOfIssuance, nationality, countryOfResidence } = form;
  expect([passportNumber, countryOfIssuance, nationality, countryOfResidence]).toEqual(expected);
});

/**
 * Expires one day after the departure used below. The number fits `CA` but not `US`, which one of
 * the rows relies on.
 */
const valid: PassportForm = {
  countryOfIssuance: 'CA',
  expirationDate: parseAsUtc('2030-05-03'),
  passportNumber: 'GA123456',
  nationality: 'FR',
  countryOfResidence: 'FR',
  redressNumber: '',
};
const REQUIRED = 'fieldRequired';

// Expiry is compared by day, so 23:59 on the day of departure is refused although it is later than
// 21:30. A number is checked against its country only if that country is accepted, which is why a
// missing country also causes an error for the number.
test.each<[string, Partial<PassportForm>, Partial<Record<keyof PassportForm, string>>]>([
  ['no error for a passport that expires on the day after departure', {}, {}],
  [
    'an error for a passport that expires on the day of departure',
    { expirationDate: new Date('2030-05-02T23:59Z') },
    { expirationDate: 'expiryDate' },
  ],
  [
    'errors for a missing country of issuance',
    { countryOfIssuance: '' },
    { countryOfIssuance: REQUIRED, passportNumber: 'verifyPassportNumber' },
  ],
  [
    'an error for a French passport',
    { countryOfIssuance: 'FR' },
    { passportNumber: 'verifyPassportNumber' },
  ],
  [
    'an error for a number that does not fit the country',
    { countryOfIssuance: 'US' },
    { passportNumber: 'invalidPassportNumber' },
  ],
  [
    'an error for a short redress number',
    { redressNumber: '123456' },
    { redressNumber: 'redressNumber' },
  ],
  [
    'errors for all required fields of an empty form',
    {
      countryOfIssuance: '',
      expirationDate: undefined,
      passportNumber: '',
      nationality: '',
      countryOfResidence: '',
    },
    {
      countryOfIssuance: REQUIRED,
      expirationDate: REQUIRED,
      passportNumber: REQUIRED,
      nationality: REQUIRED,
      countryOfResidence: REQUIRED,
    },
  ],
])('the form shows %s', (_what, entered, errors) => {
  // Completes the short names to text keys: `expiryDate` becomes
  // `checkInPassportInfo.expiryDate.error`.
  const expected = Object.fromEntries(
    Object.entries(errors).map(([field, error]) => [field, `checkInPassportInfo.${error}.error`]),
  );
  // Fields without an error are undefined in the result, which `toEqual` treats like missing ones.
  expect(findPassportErrors({ ...valid, ...entered }, '2030-05-02T21:30:00')).toEqual(expected);
});
