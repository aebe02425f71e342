/** @sandbox */
import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  injectFault,
} from '../../../tests/support/airline';
import { retrieveInStateBooking } from '../bookings/bookingInState';
import { fetchBookingRetrieveAsBooking } from '../bookings/retrieveBooking';
import { retrieveBagsSsrAvailabilityAsync } from './ssrAvailability';
import { synchronizeWithServerAsync } from './ssrChanges';
import { fetchSsrInfoAsync } from './ssrInfo';

const SALE = 'v2/booking/ssrs';
const DELETION = 'graph/DeleteSSRs';

/**
 * Empty passenger keys ask for the offers to all passengers, so the list has one key for each SSR
 * and passenger.
 */
async function getBagKeys(): Promise<string[]> {
  const { journeySsrs } = await retrieveBagsSsrAvailabilityAsync(
    await fetchSsrInfoAsync(),
    [],
    'FAMILY',
  );
  return journeySsrs
    .flatMap(({ ssrs }) => ssrs)
    .flatMap(({ passengersAvailability }) => Object.values(passengersAvailability))
    .map(({ ssrKey = '' }) => ssrKey);
}

/**
 * Counts on the first segment only, so that a bag is not counted again on further segments of its
 * journey.
 */
async function countHeldBags(keys: string[]): Promise<number> {
  const { journeys } = await retrieveInStateBooking();
  const held = journeys[0]?.segments[0]?.passengerSegment.flatMap(({ ssrs }) => ssrs) ?? [];
  return held.filter(({ ssrKey = '' }) => keys.includes(ssrKey)).length;
}

beforeEach(async () => {
  await fetchBookingRetrieveAsBooking('FAMILY', 'Reed');
  // Comes after the retrieval, so that its requests are not among those that the tests count.
  await clearFaultsAndRequests();
});

test('repeating a change that has partly failed does only the rest of it', async () => {
  const keys = await getBagKeys();
  const add = () => synchronizeWithServerAsync({ toAdd: keys, toRemove: [] });
  // The sale goes through, but its response is lost. The caller sees an error although the bags
  // are booked.
  await injectFault({ path: SALE, kind: 'cutAfter' });
  await expect(add()).rejects.toThrow();
  expect(await add()).toBe(false);
  expect(await countHeldBags(keys)).toBe(keys.length);
  // The second attempt found all keys in the booking and did not sell them again.
  expect(await fetchRecordedRequests(SALE)).toHaveLength(1);

  const remove = () => synchronizeWithServerAsync({ toAdd: [], toRemove: keys });
  await injectFault({ path: DELETION, kind: 'status', status: 400 });
  await expect(remove()).rejects.toThrow();
  const left = await countHeldBags(keys);
  // Keys are deleted in batches of 11, and either batch can be the one that fails. With 16 keys
  // the batches have 11 and 5, so 11 or 5 bags are left.
  expect([11, keys.length - 11]).toContain(left);
  expect(await remove()).toBe(true);
  expect(await countHeldBags(keys)).toBe(0);
  // Two batches in the first attempt, and one in the second for the bags that were left.
  expect(await fetchRecordedRequests(DELETION)).toHaveLength(3);
});

// If the sale fails, the traveller must still have the old bag. The deletion therefore starts only
// once the sale has succeeded.
test('bags are removed only after new ones are sold', async () => {
  const [held = '', wanted = ''] = await getBagKeys();
  await synchronizeWithServerAsync({ toAdd: [held], toRemove: [] });
  const exchange = () => synchronizeWithServerAsync({ toAdd: [wanted], toRemove: [held] });
  await injectFault({ path: SALE, kind: 'status', status: 400 });
  await expect(exchange()).rejects.toThrow();
  expect([await countHeldBags([held]), await countHeldBags([wanted])]).toEqual([1, 0]);
  expect(await exchange()).toBe(true);
  expect([await countHeldBags([held]), await countHeldBags([wanted])]).toEqual([0, 1]);
});

test('without changes, no request is sent', async () => {
  expect(await synchronizeWithServerAsync({ toAdd: [], toRemove: [] })).toBe(false);
  // Without a path, requests of every kind are listed. Not even the booking is read when both
  // lists are empty.
  expect(await fetchRecordedRequests()).toEqual([]);
});
