import { PassengerType } from '@/model/enumerations';

import type { CheckInPassenger } from './checkInPassengers';
import { findPersonalInfoErrors, getInitialPersonalInfoForm } from './personalInfoForm';

const KIM: CheckInPassenger = {
  firstName: 'Kim',
  lastName: 'Reed',
  passengerNumber: 1,
  passengerType: PassengerType.Child,
  passengerTypeCode: 'CHD',
  addresses: [],
  travelDocuments: [],
};

const passengerTypes = [{ passengerTypeCode: 'CHD', minimumAge: 2, maximumAge: 11 }];

const getBirthError = (day: string | undefined, limits = passengerTypes) =>
  findPersonalInfoErrors(
    {
      middleName: '',
      dateOfBirth: day === undefined ? undefined : new Date(`${day}T12:00Z`),
      knownTravellerNumber: '',
      canadianKnownTravellerNumber: '',
    },
    { passenger: KIM, passengerTypes: limits, departure: '2026-06-15T00:30:00' },
  )
    .dateOfBirth?.split('.')
    .at(-1);

test.each([
  ['who turns 2 on the day after departure is old enough', '2024-06-16', undefined],
  ['who turns 2 two days after departure is too young', '2024-06-17', 'minimumAgeNotMet'],
  ['who turns 12 on the day after departure is young enough', '2014-06-16', undefined],
  ['who turns 12 on the day of departure is too old', '2014-06-15', 'errorMaximumAgeNotMet'],
  ['needs a date of birth', undefined, 'required'],
])('a child %s', (_who, dateOfBirth, error) => {
  expect(getBirthError(dateOfBirth)).toBe(error);
});

test('any age is accepted if the age limits could not be loaded', () => {
  expect(getBirthError('1950-01-01', [])).toBeUndefined();
});

test.each([
  ['', true, true],
  ['12345678', false, false],
  ['123456789', true, false],
  ['TT12345678', true, true],
  ['TT-1234567', false, false],
  ['TT123456789', false, false],
])(
  '"%s" is valid as a Known Traveller Number: %s, as a Canadian one: %s',
  (number, isKnownTraveller, isCanadian) => {
    const form = {
      middleName: '',
      knownTravellerNumber: number,
      canadianKnownTravellerNumber: number,
    };
    const errors = findPersonalInfoErrors(form, { passenger: KIM, passengerTypes });
    expect(errors.knownTravellerNumber === undefined).toBe(isKnownTraveller);
    expect(errors.canadianKnownTravellerNumber === undefined).toBe(isCanadian);
  },
);

const ownNumber = { documentTypeCode: 'K', number: 'OWN123456', name: {} };

test.each([
  ['comes from the profile of the member', {}, 'TT3333333'],
  [
    'comes from the booking if that has one',
    { passenger: { ...KIM, travelDocuments: [ownNumber] } },
    'OWN123456',
  ],
  [
    'stays empty if the passenger is not the member',
    { passenger: { ...KIM, firstName: 'Leo' } },
    '',
  ],
  [
    'stays empty if the passenger has the name of the member, but another date of birth',
    { passenger: { ...KIM, dateOfBirth: '2016-09-21T00:00:00' } },
    '',
  ],
  ['stays empty on a domestic trip', { isTransborder: false }, ''],
])('the Known Traveller Number %s', (_which, known, number) => {
  const member = { firstName: 'Kim', lastName: 'Reed', dateOfBirth: '1986-09-21T00:00:00' };
  const memberDocuments = [{ documentTypeCode: 'K', number: 'TT3333333', default: true }];
  const form = getInitialPersonalInfoForm({
    passenger: KIM,
    member,
    memberDocuments,
    isTransborder: true,
    ...known,
  });
  expect(form.knownTravellerNumber).toBe(number);
});
