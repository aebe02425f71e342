/** @sandbox */
import { Cache } from '@/cache';
import { LiftStatus, RoleCode } from '@/model/enumerations';
import type { BookingPassenger } from '@/model/records';
import { roleEndpoints } from '@/services/reservations';
import { signOutUser } from '@/services/session';
import {
  checkInPassengersSelected,
  getCheckIn,
  navigationContainer,
  NavigationIdentifier,
  reduxStore,
  ROUTE_PARAMS_KEY,
} from '@/state';

import {
  changeFlight,
  clearFaultsAndRequests,
  fetchRecordedRequests,
  injectFault,
  removePassengerElsewhere,
  resetSandbox,
  runDuringRequest,
  saveElsewhere,
} from '../../../tests/support/airline';
import { cancelElsewhere, checkInElsewhere } from '../../../tests/support/otherDevice';
import { retrieveTrip } from '../../../tests/support/retrieveTrip';
import { endTokenAtAirline } from '../../../tests/support/session';
import { type BoardingPassParams, loadBoardingPasses } from '../boardingPasses/loadBoardingPasses';
import { UnsavedChangesLost } from '../bookings/bookingErrors';
import { fetchBookingRetrieve } from '../bookings/retrieveBooking';
import { setRoleAsync } from '../businessRules/roles';
import { change } from '../common/requests';
import { updateBookingPassengerByKeyAsync } from '../passengers/bookingPassenger';
import { populatePassengersForSelection } from './checkInPassengers';
import { checkInSelectedPassengers, finishCheckIn } from './finishCheckIn';
import {
  isPassengerCheckedIn,
  retrievePassengersLiftStatusForJourneyAsync,
} from './journeyCheckIn';
import { openAfterCheckIn } from './openAfterCheckIn';
import { prepareCheckIn } from './prepareCheckIn';
import { saveStep } from './saveStep';

const { BoardingPassScreen, CheckInCompleteScreen } = NavigationIdentifier;

const SAVING = { path: 'v3/booking', method: 'PUT' };
const CHECKING_IN = { path: 'booking/checkin/journey/*', method: 'POST' };
const CHECKING_OUT = { path: 'booking/checkin/journey/*', method: 'DELETE' };
const ROLE = { path: 'user/impersonate' };
const PASSES = { path: 'boardingpasses/journey/*' };

beforeEach(resetSandbox);
beforeEach(clearFaultsAndRequests);

interface Given {
  [ROUTE_PARAMS_KEY]: BoardingPassParams;
}

/** Begins a check-in with all passengers selected. */
async function prepare(recordLocator: string) {
  const trip = await retrieveTrip(recordLocator);
  await prepareCheckIn(trip, NavigationIdentifier.HomeScreen);
  const keys = trip.booking.passengers.flatMap(({ passengerKey }) => passengerKey ?? []);
  reduxStore.dispatch(checkInPassengersSelected(keys));
  await clearFaultsAndRequests();
}

const enterMiddleName = () =>
  saveStep(({ passengers: [first] }) => [
    () =>
      updateBookingPassengerByKeyAsync(first?.passengerKey ?? '', false, {
        name: { ...first?.name, middle: 'May' },
      }),
  ]);

/** The first passenger's middle name and the checked-in passengers, as the airline has saved them. */
async function findSaved(recordLocator: string) {
  const { userTrips } = await fetchBookingRetrieve(recordLocator, 'Reed');
  const { booking, journeyKey = '' } = userTrips[0] ?? {};
  const passengers = booking?.passengers ?? [];
  const statuses = await retrievePassengersLiftStatusForJourneyAsync(journeyKey);
  const isCheckedIn = ({ passengerKey = '' }: BookingPassenger) =>
    isPassengerCheckedIn(passengerKey, statuses);
  return {
    middleName: passengers[0]?.name?.middle,
    checkedIn: passengers.filter(isCheckedIn).map(({ name }) => name?.first),
  };
}

async function countRequests({ path, method }: { path: string; method?: string }) {
  const pattern = new RegExp(`${path.replaceAll('*', '[^/]+')}$`);
  const requests = await fetchRecordedRequests();
  return requests.filter(it => pattern.test(it.path) && (!method || it.method === method)).length;
}

test('if one of three passengers is selected for a search, the other two check in, even if responses are lost', async () => {
  await prepare('SUNSET');
  await enterMiddleName();
  for (const lost of [SAVING, CHECKING_IN, CHECKING_OUT]) {
    await injectFault({ ...lost, kind: 'cutAfter' });
  }
  expect(await finishCheckIn()).toEqual({
    kind: 'selectee',
    selectee: {
      flightNumber: expect.stringMatching(/^QB\d+$/),
      firstName: 'Abe',
      lastName: 'Reed',
      areOthersCheckedIn: true,
    },
  });
  expect(await countRequests(CHECKING_IN)).toBe(1);
  const [stored] = await Cache.objects('CacheBoardingPasses');
  expect(stored?.boardingPasses.map(({ passenger }) => passenger.name.first)).toEqual([
    'Lou',
    'Mae',
  ]);
  expect(await findSaved('SUNSET')).toEqual({ middleName: 'May', checkedIn: ['Lou', 'Mae'] });
});

test('after a failure, the next attempt does only what is left', async () => {
  await prepare('COUPLE');
  await enterMiddleName();
  await setRoleAsync(RoleCode.Pnrmod); // as the seat selection does
  await injectFault({ ...ROLE, kind: 'cutAfter' });
  await expect(finishCheckIn()).rejects.toThrow();
  expect(await countRequests(CHECKING_IN)).toBe(0);

  await injectFault({ ...PASSES, kind: 'cut', times: 3 });
  expect(await finishCheckIn()).toEqual({ kind: 'refused' });
  expect(await finishCheckIn()).toMatchObject({ kind: 'done' });
  expect(await countRequests(CHECKING_IN)).toBe(1);
  expect(await findSaved('COUPLE')).toEqual({ middleName: 'May', checkedIn: ['Bea', 'Art'] });
});

test('a check-in that is refused because the session has lost its role succeeds at the next attempt', async () => {
  await endTokenAtAirline(); // the previous test has left the role of this session in doubt
  await prepare('KITTEN');
  await change(roleEndpoints.postImpersonateRoles, { roleCode: 'MMOD' });
  expect(await finishCheckIn()).toEqual({ kind: 'refused' });
  expect(await finishCheckIn()).toMatchObject({ kind: 'done' });
});

test('a passenger checked in only for the first of two flights can be selected and checked in for the second', async () => {
  await prepare('ONWARD');
  const checkIn = getCheckIn(reduxStore.getState());
  const booking = structuredClone(checkIn.booking!);
  const [traveller] = booking.journeys[0]?.segments[1]?.passengerSegment ?? [];
  traveller!.liftStatus = LiftStatus.Default;

  expect(populatePassengersForSelection({ ...checkIn, booking })).toMatchObject([
    { checkedIn: false },
  ]);
  expect(await checkInSelectedPassengers(booking)).toMatchObject({ kind: 'done' });
  expect(await countRequests(CHECKING_IN)).toBe(1);
});

test.each([
  ['after details were entered', enterMiddleName, 'Bea', 'P-2'],
  ['before any details were entered', async () => {}, 'Art', 'P-1'],
])(
  'a passenger can check in although their companion was removed from the booking %s',
  async (_, enter, name, leaving) => {
    await prepare('COUPLE');
    await enter();
    await removePassengerElsewhere('COUPLE', leaving);
    // The app finds out about the removal only when an attempt fails.
    await finishCheckIn().catch(() => {});
    await finishCheckIn().catch(() => {});
    expect(await finishCheckIn()).toMatchObject({ kind: 'done' });
    expect(await findSaved('COUPLE')).toMatchObject({ checkedIn: [name] });
  },
);

test('no passenger is checked in before everything is paid', async () => {
  await prepare('UNPAID');
  const end = await finishCheckIn();
  expect(end).toMatchObject({ kind: 'unpaid', booking: { recordLocator: 'UNPAID' } });
  expect(await countRequests(CHECKING_IN)).toBe(0);
});

test.each([
  [
    'security refuses',
    'ATDESK',
    { kind: 'selectee', selectee: { firstName: 'Uma', areOthersCheckedIn: false } },
  ],
  ['it is too early', 'ONEWAY', { kind: 'refused' }],
])(
  'a check-in without changes does not save the booking, and fails if %s',
  async (_why, story, expected) => {
    await prepare(story);
    expect(await finishCheckIn()).toMatchObject(expected);
    expect(await countRequests(SAVING)).toBe(0);
  },
);

test.each([
  ['the airline', 'WINDOW', () => changeFlight('WINDOW', { isCancelled: true })],
  ['another device', 'ONTIME', () => cancelElsewhere('ONTIME')],
])(
  'the traveller is sent to an agent if %s has cancelled the flight',
  async (_who, story, cancel) => {
    await prepare(story);
    await cancel();
    expect(await finishCheckIn()).toEqual({ kind: 'seeAgent' });
  },
);

test.each([
  ['sees the boarding pass', 'ONWARD', BoardingPassScreen, { journeyKey: expect.anything() }],
  [
    'with an animal is sent to an agent',
    'KITTEN',
    CheckInCompleteScreen,
    { blockSsr: ['Kit Reed'], basicFare: [] },
  ],
  [
    'whose carry-on bag on a Basic fare was only for the way out is sent to an agent',
    'POCKET',
    CheckInCompleteScreen,
    { blockSsr: [], basicFare: ['Nel Reed'] },
  ],
])('after the check-in, a passenger %s', async (_end, recordLocator, name, given) => {
  jest.spyOn(navigationContainer, 'isReady').mockReturnValue(true);
  const dispatch = jest.spyOn(navigationContainer, 'dispatch').mockReturnValue();
  await prepare(recordLocator);
  expect(await finishCheckIn()).toMatchObject({ kind: 'done' });
  dispatch.mockClear();
  await openAfterCheckIn();
  const params = { [ROUTE_PARAMS_KEY]: expect.objectContaining(given) };
  expect(dispatch.mock.calls).toMatchObject([[{ payload: { name, params } }]]);

  await injectFault({ path: 'businessRules/*', kind: 'cut', times: 9 });
  await openAfterCheckIn();
  expect(dispatch).toHaveBeenCalledTimes(2);
});

test('if the traveller signs out during the check-in, their booking is not stored again', async () => {
  await prepare('WINDOW');
  const { journeyKey } = getCheckIn(reduxStore.getState());
  await runDuringRequest(`v3/booking/checkin/journey/${journeyKey}`, signOutUser);
  await finishCheckIn();
  expect(await Cache.objects('CacheBooking')).toEqual([]);
});

/** Finishes the check-in and then loses the network. Resolves to the parameters with which the boarding pass screen opens. */
async function openPasses(): Promise<BoardingPassParams> {
  const dispatch = jest.spyOn(navigationContainer, 'dispatch').mockReturnValue();
  const end = await finishCheckIn();
  if (end.kind !== 'done') throw new Error('No passenger is checked in');
  await end.rulesRequest;
  await injectFault({ path: '*', kind: 'cut', times: 1000 });
  dispatch.mockClear();
  await openAfterCheckIn(end.rulesRequest);
  const [[action]] = dispatch.mock.calls as unknown as [[{ payload: { params: Given } }]];
  return action.payload.params[ROUTE_PARAMS_KEY];
}

/** How many passes the screen shows, each time that they are updated. */
async function countShown(wanted: BoardingPassParams): Promise<number[]> {
  const counts: number[] = [];
  await loadBoardingPasses(wanted, ({ passes }) => counts.push(passes.length)).catch(() => {});
  return counts;
}

test('after a check-in, the passes are shown even if the network is lost before their screen opens', async () => {
  await prepare('ONWARD');
  const [first] = await countShown(await openPasses());
  expect(first).toBe(2);
});

test('the pass of a child who was checked in later is still shown after the network is lost', async () => {
  await prepare('FAMILY');
  reduxStore.dispatch(checkInPassengersSelected(['P-1']));
  const wanted = await openPasses();
  await clearFaultsAndRequests();
  expect((await countShown(wanted)).at(-1)).toBe(2); // one for the infant on the lap
  await checkInElsewhere('FAMILY', 'P-2');
  expect((await countShown(wanted)).at(-1)).toBe(3);
  for (const path of ['v2/booking/retrieve', '*']) {
    await injectFault({ path, kind: 'cut', times: 1000 });
    expect(new Set(await countShown(wanted))).toEqual(new Set([3]));
  }
});

test.each([
  ['the save does not reach the airline', 'cut'],
  ['the save gets no response', 'cutAfter'],
] as const)('if %s, the next attempt checks in with all that was entered', async (_, kind) => {
  await prepare('COUPLE');
  await enterMiddleName();
  await injectFault({ ...SAVING, kind, times: 2 });
  expect(await finishCheckIn()).toEqual({ kind: 'refused' });
  expect(await finishCheckIn()).toMatchObject({ kind: 'done' });
  expect(await findSaved('COUPLE')).toMatchObject({ middleName: 'May' });
});

test('no passenger is checked in without their details if another device saves first and a response is lost', async () => {
  await prepare('SEARCH');
  await enterMiddleName();
  await saveElsewhere('SEARCH');
  await injectFault({ path: 'v2/booking/retrieve', kind: 'cutAfter' });
  expect(await finishCheckIn()).toEqual({ kind: 'refused' });
  await expect(finishCheckIn()).rejects.toThrow(UnsavedChangesLost);
  expect(await countRequests(CHECKING_IN)).toBe(0);
});

test('a booking that the airline refuses to save is retrieved again, and the unsaved details count as lost', async () => {
  await prepare('SILENT');
  await enterMiddleName();
  await injectFault({ ...SAVING, kind: 'status', status: 400, times: 2 });
  await expect(finishCheckIn()).rejects.toThrow(UnsavedChangesLost);
  const { booking } = getCheckIn(reduxStore.getState());
  expect(booking?.passengers[0]?.name?.middle).toBeFalsy();
  expect(await findSaved('SILENT')).toMatchObject({ checkedIn: [] });
});
