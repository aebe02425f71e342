/** @sandbox */
import { Gender } from '@/model/enumerations';
import { checkInPassengersSelected, NavigationIdentifier, reduxStore } from '@/state';

import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  injectFault,
} from '../../../tests/support/airline';
import { retrieveTrip } from '../../../tests/support/retrieveTrip';
import { listPersonalInfoChanges } from './personalInfo';
import { getPersonalInfo, type PersonalInfoForm } from './personalInfoForm';
import { prepareCheckIn } from './prepareCheckIn';
import { saveStep } from './saveStep';
import { type CheckInStep, getStepData } from './steps';

/** Fay, who has an infant on her lap. */
const ADULT: CheckInStep = { screen: NavigationIdentifier.CheckInPersonalInfoScreen, paxIndex: 0 };
const INFANT: CheckInStep = { ...ADULT, paxIndex: 1 };

beforeEach(async () => {
  const trip = await retrieveTrip('FAMILY');
  await prepareCheckIn(trip, NavigationIdentifier.HomeScreen);
  reduxStore.dispatch(checkInPassengersSelected(['P-1']));
  await clearFaultsAndRequests();
});

const read = (step: CheckInStep) => getPersonalInfo(getStepData(step).passenger);

/** Does what the Continue button does. */
async function save(step: CheckInStep, entered: Partial<PersonalInfoForm>) {
  const { passenger } = getStepData(step);
  const form = { ...getPersonalInfo(passenger), ...entered };
  await saveStep(held => listPersonalInfoChanges(held, passenger, form));
}

const listChanges = async () =>
  (await fetchRecordedRequests()).filter(({ path }) => path.includes('/P-1'));

test.each([
  ['a Known Traveller Number', ADULT, 'knownTravellerNumber', '', 'P-1/documents'],
  ['a Canadian Travel Number', ADULT, 'canadianKnownTravellerNumber', 'CAN', 'P-1/documents'],
  ["an infant's number", INFANT, 'knownTravellerNumber', '', 'P-1/infant/documents'],
] as const)(
  '%s is added, changed and deleted only once each, even if responses are lost',
  async (_what, step, field, prefix, path) => {
    const presses = [
      ['POST', 'TT12345678'],
      ['PATCH', 'TT87654321'],
      ['DELETE', ''],
    ] as const;
    for (const [method, typed] of presses) {
      await injectFault({ path: '*/documents*', method, kind: 'cutAfter' });
      await expect(save(step, { [field]: typed })).rejects.toThrow();
      await save(step, { [field]: typed });

      const sent = typed && { body: { number: prefix + typed } };
      expect(await listChanges()).toMatchObject([
        { method, path: expect.stringContaining(path), ...sent },
      ]);
      expect(read(step)[field]).toBe(typed);
      await clearFaultsAndRequests();
    }
  },
);

const atNoon = new Date('1986-09-21T12:00Z');

test.each<[string, CheckInStep, Partial<PersonalInfoForm>, object[]]>([
  [
    'nothing if only the time of day of the date of birth differs',
    ADULT,
    { dateOfBirth: atNoon },
    [],
  ],
  [
    'no gender if none was chosen',
    ADULT,
    { gender: undefined, middleName: 'May', dateOfBirth: new Date('1986-09-22T12:00Z') },
    [
      {
        name: { first: 'Fay', middle: 'May', last: 'Reed' },
        info: { dateOfBirth: '1986-09-22T00:00:00' },
      },
    ],
  ],
  [
    'a changed gender',
    ADULT,
    { gender: Gender.XX },
    [{ name: { first: 'Fay', last: 'Reed' }, info: { gender: 0, dateOfBirth: expect.anything() } }],
  ],
  ['no changed details of an infant', INFANT, { middleName: 'May', gender: Gender.Male }, []],
])('the airline is sent %s', async (_what, step, entered, bodies) => {
  await save(step, entered);
  expect((await listChanges()).map(({ body }) => body)).toEqual(bodies);
});
