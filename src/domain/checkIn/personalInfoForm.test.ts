import { PassengerType } from '@/model/enumerations';

import type { CheckInPassenger } from './checkInPassengers';
import { getInitialPersonalInfoForm, findPersonalInfoErrors } from './personalInfoForm';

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
  ['who is 2 on the day after departure', '2024-06-16', undefined],
  ['who is 2 another day later', '2024-06-17', 'minimumAgeNotMet'],
  ['who is 12 on the day after departure', '2014-06-16', undefined],
  ['who is 12 at departure', '2014-06-15', 'errorMaximumAgeNotMet'],
  ['of no known age', undefined, 'required'],
])('a child %s', (_who, dateOfBirth, error) => {
  expect(getBirthError(dateOfBirth)).toBe(error);
});

test('everybody is of the right age when the limits could not be had', () => {
  expect(getBirthError('1950-01-01', [])).toBeUndefined();
});

test.each([
  ['', true, true],
  ['12345678', false, false],
  ['123456789', true, false],
  ['TT12345678', true, true],
  ['TT-1234567', false, false],
  ['TT123456789', false, false],
])('"%s": known traveller %s, Canadian %s', (number, isKnownTraveller, isCanadian) => {
  const form = {
    middleName: '',
    knownTravellerNumber: number,
    canadianKnownTravellerNumber: number,
  };
  const errors = findPersonalInfoErrors(form, { passenger: KIM, passengerTypes });
  expect(errors.knownTravellerNumber === undefined).toBe(isKnownTraveller);
  expect(errors.canadianKnownTravellerNumber === undefined).toBe(isCanadian);
});

const ownNumber = { documentTypeCode: 'K', number: 'OWN123456', name: {} };

test.each([
  ['of the profile', {}, 'TT3333333'],
  ['that the booking has', { passenger: { ...KIM, travelDocuments: [ownNumber] } }, 'OWN123456'],
  ['of nobody else', { passenger: { ...KIM, firstName: 'Leo' } }, ''],
  ['of no namesake', { passenger: { ...KIM, dateOfBirth: '2016-09-21T00:00:00' } }, ''],
  ['only for the way across the border', { isTransborder: false }, ''],
])('a member finds the Known Traveller Number %s', (_which, known, number) => {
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
