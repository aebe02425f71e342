/*
 * Checks the error texts and the date conversions of the personal information form. One table lays
 * a few entries over a valid person and compares the errors found. A second group takes a date
 * from the form to the sign-up information and back in three time zones.
 */
import { addTimespan } from '@/model/dates';
import { clock } from '@/platform/clock';

import { setDeviceTimeZone } from '../../../../../tests/support/deviceTimeZone';
import {
  findPersonalInformationErrors,
  getPersonalInformationForm,
  getSignUpInformation,
} from './personalInformationForm';

/**
 * Has no date, gender or language, so the row with no changes also shows that leaving these out
 * raises no error.
 */
const VALID = { firstName: 'Zoé', middleName: '', lastName: "O'Neil" };

// The last two rows mark the border for dates: the present moment is refused, one day earlier is
// accepted.
test.each([
  [{}, undefined],
  [{ firstName: '' }, 'fieldRequired.error'],
  [{ lastName: '' }, 'fieldRequired.error'],
  [{ firstName: 'X'.repeat(33) }, 'firstName.maxCharacterCount.error'],
  [{ middleName: '1'.repeat(33) }, 'middleName.maxCharacterCount.error'],
  [{ middleName: ' ' }, 'middleName.error'],
  [{ lastName: 'R2D2' }, 'lastName.error'],
  [{ dateOfBirth: clock.now() }, 'dateOfBirth.error'],
  [{ dateOfBirth: addTimespan(clock.now(), { days: -1 }) }, undefined],
])('with %j, the error is %s', (entered, expected) => {
  const errors = Object.values(findPersonalInformationErrors({ ...VALID, ...entered }));
  // Fields without an error hold undefined and are dropped first, so a wrong entry must give
  // exactly one error.
  expect(errors.filter(Boolean)).toEqual(
    expected ? [`signUp.personalInformation.${expected}`] : [],
  );
});

// In Beirut, summer time began on 1 May 1990, the date of birth in this test. So this day had no midnight.
describe.each(['Pacific/Auckland', 'America/Toronto', 'Asia/Beirut'])('in %s', zone => {
  setDeviceTimeZone(zone);

  test('the picked date of birth is passed on, and can be read again', () => {
    // Months count from 0, so 4 is May. Noon exists on this day in the three zones, unlike
    // midnight.
    const dateOfBirth = new Date(1990, 4, 1, 12);
    // The result is not used. If the check changed the Date it is given, the lines below could
    // show it.
    findPersonalInformationErrors({ ...VALID, dateOfBirth });
    const written = getSignUpInformation({ ...VALID, dateOfBirth });
    expect(written).toEqual({ ...VALID, dateOfBirth: '1990-05-01T00:00:00' });
    expect(getSignUpInformation(getPersonalInformationForm(written))).toEqual(written);
  });
});
