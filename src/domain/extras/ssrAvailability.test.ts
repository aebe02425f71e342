/** @sandbox */
import { FlightStatus } from '@/model/enumerations';
import type { SsrDetail } from '@/model/records';
import { phone } from '@/platform/phone.web';

import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  holdResponse,
  injectFault,
  waitUntilRequested,
} from '../../../tests/support/airline';
import { retrieveInStateBooking } from '../bookings/bookingInState';
import { fetchBookingRetrieveAsBooking } from '../bookings/retrieveBooking';
import {
  areBagsSsrsAvailableAsync,
  areSsrsAvailable,
  getPassengerSsrAvailability,
} from './bagAvailability';
import { retrieveBagsSsrAvailabilityAsync } from './ssrAvailability';
import { synchronizeWithServerAsync } from './ssrChanges';
import { fetchSsrInfoAsync } from './ssrInfo';

const PATH = 'v2/booking/ssrs/availability';

const open = (recordLocator: string) => fetchBookingRetrieveAsBooking(recordLocator, 'Reed');

/**
 * The passengers and, by default, the record locator are the same in each call. Repeated calls
 * therefore ask for the same stored entry unless the booking has changed in between.
 */
const findBags = async (recordLocator = 'FAMILY') =>
  retrieveBagsSsrAvailabilityAsync(await fetchSsrInfoAsync(), ['P-1', 'P-2'], recordLocator);

async function addBag() {
  const { journeySsrs } = await findBags();
  const offer = journeySsrs[0]?.ssrs[0]?.passengersAvailability['P-1'];
  await synchronizeWithServerAsync({ toAdd: [offer?.ssrKey ?? ''], toRemove: [] });
}

beforeEach(clearFaultsAndRequests);
// The clock is shared by all tests in this file. If it stayed ahead, entries stored by a later
// test would get a shifted expiry.
afterEach(() => {
  phone.clockAheadMs = 0;
});

// The number is the total of availability requests, including the first load. So 1 means that the
// last call used the stored bags, and 2 that it loaded them again. The times of 59 and 61 seconds
// lie on either side of the one-minute limit.
test.each<[string, number, () => unknown]>([
  ['are kept for a minute', 1, () => (phone.clockAheadMs = 59_000)],
  ['are loaded again after a minute', 2, () => (phone.clockAheadMs = 61_000)],
  ['are kept while the booking is only read', 1, retrieveInStateBooking],
  ['are loaded again after a change', 2, addBag],
  ['are loaded again after the booking is retrieved', 2, () => open('FAMILY')],
])('the bags on sale %s', async (_rule, requests, happen) => {
  await open('FAMILY');
  // Two calls at once must lead to a single request, or the rows that expect 1 would fail.
  await Promise.all([findBags(), findBags()]);
  await happen();
  await findBags();
  expect(await fetchRecordedRequests(PATH)).toHaveLength(requests);
});

// Both calls of `findBags` pass the same record locator, although another booking is opened in
// between. Only the count of changes can keep the first response from being found by the second
// call.
test('a response to a request from before a change is not used after it', async () => {
  await open('FAMILY');
  const release = await holdResponse(PATH);
  const early = findBags();
  // Without this wait, the other booking could be opened before the request is sent, and the
  // response would not be outdated.
  await waitUntilRequested(PATH);
  await open('RETURN');
  // The early call cannot end until its response is released, so this must come before awaiting
  // it.
  await release();
  await early;
  const [out, back] = (await findBags()).journeySsrs;
  // These are the origins of the two journeys in the booking that was opened last.
  expect([out, back].map(journey => journey?.journeyDetails.origin)).toEqual(['YYZ', 'YVR']);
});

test('if the request fails, bags do not count as sold out, and an outdated response is not used', async () => {
  const booking = await open('FAMILY');
  const [journey] = booking.journeys;
  if (!journey) throw new Error('The journey is missing');
  const ssrInfo = await fetchSsrInfoAsync();
  const areBagsAvailable = () =>
    areBagsSsrsAvailableAsync(ssrInfo, journey.journeyKey, FlightStatus.OnTime, 'FAMILY');
  expect(await areBagsAvailable()).toBe(true);

  // The stored bags must have expired. Otherwise no request would be sent, and the fault would
  // have no effect.
  phone.clockAheadMs = 61_000;
  await injectFault({ path: PATH, kind: 'status', status: 400 });
  // The failure must reach the caller. A result of false would look as if the bags were sold out.
  await expect(areBagsAvailable()).rejects.toThrow();
  expect(await areBagsAvailable()).toBe(true);

  const { ssrs } = await getPassengerSsrAvailability(booking, journey);
  expect(ssrs.map(({ ssrCode }) => ssrCode)).toContain('1BAG');
});

/**
 * Without an argument, `available` is undefined, which must count as none left.
 */
const counted = (available?: number) => ({ inventoryControlled: true, available });
/**
 * The 0 has no meaning here, because the number is not limited.
 */
const uncounted = { inventoryControlled: false, available: 0 };

// Each inner list holds the SSRs of one place. In the last row, the unlimited SSR of the second
// place does not make up for the first place, where none is left.
test.each<[string, boolean, Partial<SsrDetail>[][]]>([
  ['without any journey', false, []],
  ['where the airline offers none', false, [[]]],
  ['where their number is not limited', true, [[uncounted]]],
  ['where one is left', true, [[counted(0), counted(1)]]],
  ['where none is left', false, [[counted(0), counted()], [uncounted]]],
])('SSRs are available %s: %p', (_place, expected, places) => {
  const detail = { ssrType: 0, inventoryControlled: false, passengersAvailability: {} };
  const offers = places.map(ssrs => ({ ssrs: ssrs.map(ssr => ({ ...detail, ...ssr })) }));
  expect(areSsrsAvailable(offers)).toBe(expected);
});
