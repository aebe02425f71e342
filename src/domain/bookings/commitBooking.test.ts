/** @sandbox */
import { PaymentFlowType } from '@/model/enumerations';
import type { Booking } from '@/model/records';

import { moveJourney } from '../../../tests/support/flightChanges';
import { payBalanceDue } from '../../../tests/support/payBalanceDue';
import { retrieveInStateBooking } from './bookingInState';
import { commitBooking } from './commitBooking';
import { fetchBookingRetrieveAsBooking } from './retrieveBooking';
import { deleteCachedBooking, findStoredBooking } from './storedBookings';
import { withExpectedBooking } from './withExpectedBooking';

const flowType = PaymentFlowType.ChangeFlight;

test.each<[string, string, (changed: Booking) => Promise<unknown>]>([
  ['costs something', 'DOLLAR', changed => payBalanceDue(changed, { flowType })],
  ['costs nothing', 'RETURN', ({ recordLocator }) => commitBooking(recordLocator)],
])('a new flight that %s is on the phone as soon as it is saved', async (_cost, story, save) => {
  const original = await fetchBookingRetrieveAsBooking(story, 'Reed');
  await withExpectedBooking(original, () => moveJourney(original, 0, 1, 'FL'));
  const changed = await retrieveInStateBooking();
  await save(changed);
  const stored = await findStoredBooking(story);
  expect(stored?.journeys.map(({ journeyKey }) => journeyKey)).toEqual(
    changed.journeys.map(({ journeyKey }) => journeyKey),
  );
});

test('a trip that was removed does not come back when its booking is saved', async () => {
  const { recordLocator = '' } = await fetchBookingRetrieveAsBooking('ONEWAY', 'Reed');
  await deleteCachedBooking(recordLocator);
  await commitBooking(recordLocator);
  expect(await findStoredBooking(recordLocator)).toBeUndefined();
});
