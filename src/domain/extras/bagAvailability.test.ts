/** @sandbox */
import { getPassengerBags } from '@/model/bags';
import type { Booking } from '@/model/records';

import { retrieveInStateBooking } from '../bookings/bookingInState';
import { commitBooking } from '../bookings/commitBooking';
import { fetchBookingRetrieveAsBooking } from '../bookings/retrieveBooking';
import { withExpectedBooking } from '../bookings/withExpectedBooking';
import { getPassengerSsrAvailability } from './bagAvailability';
import { synchronizeWithServerAsync } from './ssrChanges';

function listBags(booking: Booking, committedSnapshot: Booking): string[] {
  const journeyKey = booking.journeys[0]?.journeyKey ?? '';
  return getPassengerBags({ booking, snapshot: { committedSnapshot }, journeyKey }).flatMap(
    ({ passenger: { passengerKey }, ancillarySelections, purchasedAncillarySelections }) => [
      ...ancillarySelections.map(({ code }) => `${passengerKey} has added ${code}`),
      ...purchasedAncillarySelections.map(({ code }) => `${passengerKey} has saved ${code}`),
    ],
  );
}

test.each([
  ['a checked bag', '1BAG', 'FAMILY', 'P-2'],
  ['a carry-on bag', 'BDL', 'BASICS', 'P-1'],
])('%s is sold to one passenger as offered, and saved', async (_bag, code, recordLocator, key) => {
  const shown = await fetchBookingRetrieveAsBooking(recordLocator, 'Reed');
  const [journey] = shown.journeys;
  if (!journey) throw new Error(`The story ${recordLocator} has lost its flight`);

  await withExpectedBooking(shown, async () => {
    const { ssrs } = await getPassengerSsrAvailability(shown, journey);
    const offer = ssrs.find(({ ssrCode }) => ssrCode === code)?.passengersAvailability[key];
    await synchronizeWithServerAsync({ toAdd: [offer?.ssrKey ?? ''], toRemove: [] });
    const changed = await retrieveInStateBooking();
    expect(listBags(changed, shown)).toEqual([`${key} has added ${code}`]);

    await commitBooking(recordLocator);
    const saved = await retrieveInStateBooking();
    expect(listBags(saved, saved)).toEqual([`${key} has saved ${code}`]);
  });
});
