/** @sandbox */
import { getPassengerBags } from '@/model/bags';
import type { Booking } from '@/model/records';

import { retrieveInStateBooking } from '../bookings/bookingInState';
import { fetchBookingRetrieveAsBooking } from '../bookings/retrieveBooking';
import { withExpectedBooking } from '../bookings/withExpectedBooking';
import { getPassengerSsrAvailability } from './bagAvailability';
import { discardAddedBags } from './discardAddedBags';
import { synchronizeWithServerAsync } from './ssrChanges';

const countBags = (booking: Booking) =>
  booking.journeys.map(({ journeyKey = '' }) => {
    const snapshot = { committedSnapshot: booking };
    return getPassengerBags({ booking, snapshot, journeyKey })[0]?.checkedInBagCount;
  });

/** Adds one more bag for the passenger on each flight. */
const addBags = (saved: Booking) =>
  withExpectedBooking(saved, async () => {
    for (const [index, journey] of saved.journeys.entries()) {
      const { ssrs } = await getPassengerSsrAvailability(saved, journey);
      const code = `${(countBags(saved)[index] ?? 0) + 1}BAG`;
      const offer = ssrs.find(({ ssrCode }) => ssrCode === code)?.passengersAvailability['P-1'];
      await synchronizeWithServerAsync({ toAdd: [offer?.ssrKey ?? ''], toRemove: [] });
    }
    return retrieveInStateBooking();
  });

test.each([
  ['', true],
  [', even if the last response about them was lost', false],
])('new bags are removed on all flights, and saved ones stay%s', async (_when, isKnown) => {
  const saved = await fetchBookingRetrieveAsBooking('RETURN', 'Reed');
  const changed = await addBags(saved);
  expect(countBags(changed)).toEqual(countBags(saved).map(count => (count ?? 0) + 1));

  const { booking, failure } = await discardAddedBags(isKnown ? changed : saved);
  expect(failure).toBeUndefined();
  expect(countBags(booking)).toEqual(countBags(saved));
  expect(countBags(saved)).toContain(1);
});
