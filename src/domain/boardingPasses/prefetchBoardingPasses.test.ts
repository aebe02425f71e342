/** @sandbox */
import { Cache } from '@/cache';
import { SeatAssignmentMode } from '@/graphql';
import { noop, sleep } from '@/model/utilities';
import { phone } from '@/platform/phone.web';
import { endSession, reduxStore } from '@/state';

import {
  clearFaultsAndRequests,
  changeFlight,
  fetchRecordedRequests,
  runDuringRequest,
  holdResponse,
  injectFault,
  waitUntilRequested,
} from '../../../tests/support/airline';
import { requestAsApp } from '../../../tests/support/requestAsApp';
import {
  cancelElsewhere,
  checkInElsewhere,
  checkOutElsewhere,
  renameElsewhere,
} from '../../../tests/support/otherDevice';
import { makeTrip } from '../../../tests/support/bookings';
import { retrieveTrip } from '../../../tests/support/retrieveTrip';
import { addUnpaidBag } from '../../../tests/support/addUnpaidBag';
import { retrieveInStateBooking } from '../bookings/bookingInState';
import { commitBooking } from '../bookings/commitBooking';
import { fetchBookings } from '../bookings/fetchBookings';
import { withExpectedBooking } from '../bookings/withExpectedBooking';
import { fetchBookingRetrieve } from '../bookings/retrieveBooking';
import { deleteCachedBooking } from '../bookings/storedBookings';
import { discardChanges } from '../bookings/unsavedChanges';
import { deleteAndSellSeats } from '../seats/seatRequests';
import { getStoredPassDetails } from './getBoardingPasses';
import { prefetchBoardingPasses } from './prefetchBoardingPasses';
import { loadBoardingPasses } from './loadBoardingPasses';

test("passes are prefetched, unless the session's booking may have unsaved changes", async () => {
  const trips = [await retrieveTrip('PASSES'), await retrieveTrip('ONWARD')];
  const countPasses = () =>
    Promise.all(
      trips.map(async ({ booking, journey }) => {
        const passes = await getStoredPassDetails(booking, journey);
        return passes.length;
      }),
    );

  await retrieveTrip('ONTIME');
  await addUnpaidBag();
  await clearFaultsAndRequests();
  await prefetchBoardingPasses(trips);
  expect(await countPasses()).toEqual([0, 0]);
  expect(await fetchRecordedRequests('v2/booking/retrieve')).toHaveLength(1); // not one for each trip
  expect(await retrieveInStateBooking()).toMatchObject({ recordLocator: 'ONTIME' });

  // The app does not know which changes are unsaved, as after a restart.
  await requestAsApp('GET', 'v2/booking/retrieve?recordlocator=DOLLAR&lastname=Reed');
  await addUnpaidBag();
  await prefetchBoardingPasses(trips);
  expect(await retrieveInStateBooking()).toMatchObject({ recordLocator: 'DOLLAR' });

  await retrieveTrip('ONTIME');
  await Promise.all([prefetchBoardingPasses(trips), prefetchBoardingPasses(trips)]);
  expect(await countPasses()).toEqual([2, 2]);
  const requests = await fetchRecordedRequests();
  const wanted = requests.filter(({ path }) => path.includes('/boardingpasses/'));
  expect(wanted).toHaveLength(3); // one for each passenger

  await clearFaultsAndRequests();
  await prefetchBoardingPasses(trips);
  expect(await fetchRecordedRequests()).toEqual([]);
});

test('after a name was corrected, the stored pass is replaced', async () => {
  await prefetchBoardingPasses([await retrieveTrip('BORDER')]);
  await renameElsewhere('BORDER', { first: 'Raymond' });
  const trip = await retrieveTrip('BORDER');
  await clearFaultsAndRequests();
  // Home loads the trips again during the prefetch.
  await runDuringRequest(`boardingpasses/journey/${trip.journeyKey}`, () => retrieveTrip('BORDER'));
  await prefetchBoardingPasses([trip]);
  const passes = await getStoredPassDetails(trip.booking, trip.journey);
  expect(passes.map(({ passengerFullName }) => passengerFullName)).toEqual(['Raymond Reed']);
});

test('the pass of an infant is loaded again after its name was corrected', async () => {
  await checkInElsewhere('FAMILY', 'P-1');
  const trip = await retrieveTrip('FAMILY');
  await prefetchBoardingPasses([trip]);
  await clearFaultsAndRequests();
  const infant = { name: { first: 'Ivana', last: 'Reed' }, fees: [], travelDocuments: [] };
  const passengers = trip.booking.passengers.map(passenger => ({ ...passenger, infant }));
  await prefetchBoardingPasses([{ ...trip, booking: { ...trip.booking, passengers } }]);
  expect(await fetchRecordedRequests(`boardingpasses/journey/${trip.journeyKey}`)).toHaveLength(1);
});

async function moveToSeat(designator: string, save: () => unknown = () => commitBooking('PASSES')) {
  const { booking, journey, journeyKey = '' } = await retrieveTrip('PASSES');
  const [seat] = journey.segments[0]?.passengerSegment[0]?.seats ?? [];
  const { unitKey = '', unitDesignator = '' } = seat ?? {};
  const chosenKey = unitKey.replace(unitDesignator, designator);
  await withExpectedBooking(booking, async () => {
    await deleteAndSellSeats(
      { 'P-1': chosenKey },
      { 'P-1': unitKey },
      {
        journeyKey,
        collectedCurrencyCode: 'CAD',
        seatAssignmentMode: SeatAssignmentMode.PreSeatAssignment,
        waiveFee: true,
      },
    );
    await save();
  });
}

test('after a passenger returns to their former seat, the stored pass shows that seat again', async () => {
  await prefetchBoardingPasses([await retrieveTrip('PASSES')]);
  for (const seat of ['20A', '8A']) {
    await moveToSeat(seat);
    const trip = await retrieveTrip('PASSES');
    await prefetchBoardingPasses([trip]);
    const [pass] = await getStoredPassDetails(trip.booking, trip.journey);
    expect(pass?.seat).toBe(seat);
  }
});

test('a seat that was chosen during the prefetch and then discarded is not on the stored passes', async () => {
  await Cache.write(transaction => transaction.reset());
  await clearFaultsAndRequests();
  const trip = await retrieveTrip('PASSES');
  const path = `boardingpasses/journey/${trip.journeyKey}`;
  await injectFault({ path, kind: 'status', status: 503, times: 4 });
  const fetching = prefetchBoardingPasses([trip]);
  await waitUntilRequested(path);
  await moveToSeat('20A', noop);
  await fetching;
  await discardChanges(trip.booking);
  await prefetchBoardingPasses([trip]);
  const passes = await getStoredPassDetails(trip.booking, trip.journey);
  expect(passes).toMatchObject([{ seat: '8A' }, { seat: '8B' }]);
});

test('no pass shows an unpaid seat, and the session keeps the seat if all passes are stored', async () => {
  const { booking, journey, journeyKey = '' } = await retrieveTrip('PASSES');
  await Cache.write(transaction => transaction.reset());
  for (const isOnPhone of [false, true]) {
    await moveToSeat('20A', () => addUnpaidBag(1));
    const show = jest.fn();
    await loadBoardingPasses({ booking, journeyKey }, show);
    const saved = [{ seat: '8A' }, { seat: '8B' }];
    expect(show.mock.lastCall[0].passes).toMatchObject(saved);
    expect(await getStoredPassDetails(booking, journey)).toMatchObject(saved);
    const { breakdown } = await retrieveInStateBooking();
    expect(breakdown?.balanceDue !== 0).toBe(isOnPhone);
  }
});

test('a pass is deleted with its flight, and loaded again when the booking has the flight back', async () => {
  const trip = await retrieveTrip('BORDER');
  const countPasses = async () => (await getStoredPassDetails(trip.booking, trip.journey)).length;
  await prefetchBoardingPasses([trip]);
  await changeFlight('BORDER', { movedMinutes: 1440 });
  await fetchBookings({ isAnonymousUser: true });
  expect(await countPasses()).toBe(0);

  await changeFlight('BORDER', { movedMinutes: 0 });
  await prefetchBoardingPasses([await retrieveTrip('BORDER')]);
  expect(await countPasses()).toBe(1);
});

test.each([
  ['as the only passenger', 'BORDER', 1],
  ['as one of two', 'PASSES', 2],
])(
  'a passenger who was checked out and in again %s gets a new pass',
  async (_, recordLocator, count) => {
    await prefetchBoardingPasses([await retrieveTrip(recordLocator)]);
    await checkOutElsewhere(recordLocator, ['P-1']);
    await fetchBookings({ isAnonymousUser: true });
    await checkInElsewhere(recordLocator, 'P-1');
    const trip = await retrieveTrip(recordLocator);
    const countPasses = async () => (await getStoredPassDetails(trip.booking, trip.journey)).length;
    expect(await countPasses()).toBe(count - 1);
    await prefetchBoardingPasses([trip]);
    expect(await countPasses()).toBe(count);
  },
);

test('after a flight was rescheduled to the next day, a pass for that day is stored', async () => {
  await prefetchBoardingPasses([await retrieveTrip('BORDER')]);
  await changeFlight('BORDER', { movedMinutes: 1440 });
  const trip = await retrieveTrip('BORDER');
  await prefetchBoardingPasses([trip]);
  expect(await getStoredPassDetails(trip.booking, trip.journey)).toHaveLength(1);
});

test('if the network is lost during a prefetch, the next one loads the passes', async () => {
  const trip = await retrieveTrip('ERRAND');
  await clearFaultsAndRequests();
  await runDuringRequest('v2/booking/retrieve', async () => {
    phone.network = 'offline';
    await injectFault({ path: '*', kind: 'cut', times: 1000 });
  });
  await prefetchBoardingPasses([trip]);
  phone.network = 'online';
  await clearFaultsAndRequests();
  await prefetchBoardingPasses([trip]);
  expect(await getStoredPassDetails(trip.booking, trip.journey)).toHaveLength(2);
});

test('no passes are stored if the traveller signs out while the prefetch waits for another step', async () => {
  const trip = await retrieveTrip('PASSES');
  let fetching: Promise<void> | undefined;
  await withExpectedBooking(trip.booking, async () => {
    fetching = prefetchBoardingPasses([trip]);
    await sleep(100);
    await reduxStore.dispatch(endSession());
  });
  await fetching;
  expect(await Cache.objects('CacheBoardingPasses')).toEqual([]);
});

test('no other booking is retrieved if the traveller signs out while a pass is loading', async () => {
  const trips = [await retrieveTrip('ONWARD'), await retrieveTrip('PASSES')];
  await clearFaultsAndRequests();
  const release = await holdResponse('boardingpasses/journey/*', { times: 2 });
  const { booking, journeyKey = '' } = trips[1] ?? makeTrip();
  const looking = loadBoardingPasses({ booking, journeyKey }, noop);
  await waitUntilRequested(`boardingpasses/journey/${journeyKey}`);
  const fetching = prefetchBoardingPasses(trips);
  await sleep(100);
  await reduxStore.dispatch(endSession());
  await release();
  await Promise.allSettled([looking, fetching]);
  expect(await fetchRecordedRequests('v2/booking/retrieve')).toHaveLength(1);
});

test.each<[string, () => Promise<unknown>]>([
  ['signs out', () => reduxStore.dispatch(endSession())],
  ['deletes the trip', () => deleteCachedBooking('PASSES')],
])('no passes are stored if the traveller %s during the prefetch', async (_what, leave) => {
  const trip = await retrieveTrip('PASSES');
  const leaving = leave();
  await prefetchBoardingPasses([trip]);
  await leaving;
  expect(await Cache.objects('CacheBoardingPasses')).toEqual([]);
});

test('a corrected name gets onto the pass even if another flight is cancelled during the prefetch', async () => {
  await prefetchBoardingPasses((await fetchBookingRetrieve('ERRAND', 'Reed')).userTrips);
  await renameElsewhere('ERRAND', { first: 'Alma' });
  const [, back] = (await fetchBookingRetrieve('ERRAND', 'Reed')).userTrips;
  if (!back) throw new Error('There is no way back');
  await runDuringRequest(`boardingpasses/journey/${back.journeyKey}`, async () => {
    await cancelElsewhere('ERRAND');
    await fetchBookings({ isAnonymousUser: true });
  });
  await prefetchBoardingPasses([back]);
  await prefetchBoardingPasses([back]); // as the next time that Home loads
  const passes = await getStoredPassDetails(back.booking, back.journey);
  expect(passes[0]?.passengerFullName).toBe('Alma Reed');
});
