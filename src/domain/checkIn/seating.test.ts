/** @sandbox */
import { checkInPassengersSelected, getCheckIn, NavigationIdentifier, reduxStore } from '@/state';

import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  injectFault,
} from '../../../tests/support/airline';
import { cancelElsewhere } from '../../../tests/support/otherDevice';
import { retrieveTrip } from '../../../tests/support/retrieveTrip';
import { UnsavedChangesLost } from '../bookings/bookingErrors';
import { commitBooking } from '../bookings/commitBooking';
import { prepareCheckIn } from './prepareCheckIn';
import { ensureAllHaveSeats } from './seating';
import { hasUnsavedCheckInChanges } from './withCheckInBooking';

async function beginCheckIn(recordLocator: string, passengerKey: string) {
  const trip = await retrieveTrip(recordLocator);
  await prepareCheckIn(trip, NavigationIdentifier.HomeScreen);
  reduxStore.dispatch(checkInPassengersSelected([passengerKey]));
}

test('if the seat manager fails, the reservation system assigns the seats, even if its response is lost', async () => {
  await injectFault({ path: 'v1/SeatAssignPaxByPNR', kind: 'status', status: 503 });
  await injectFault({ path: 'v1/booking/seats/auto/*', kind: 'cutAfter' });
  await beginCheckIn('FAMILY', 'P-3');

  expect(await ensureAllHaveSeats()).toBe(true);
  const { booking } = getCheckIn(reduxStore.getState());
  const seats = booking?.journeys[0]?.segments[0]?.passengerSegment.flatMap(it => it.seats);
  expect(seats).toHaveLength(3);

  await clearFaultsAndRequests();
  expect(await ensureAllHaveSeats()).toBe(true);
  expect(await fetchRecordedRequests()).toEqual([]);
  await commitBooking('FAMILY');
});

test('the check-in waits until the airline has saved the seats, so that nothing entered later is lost', async () => {
  await beginCheckIn('DELAYS', 'P-1');
  expect(await ensureAllHaveSeats()).toBe(true);
  expect(hasUnsavedCheckInChanges()).toBe(false);
});

test('if another device has cancelled the flight, assigning seats throws `UnsavedChangesLost`', async () => {
  await beginCheckIn('ONTIME', 'P-1');
  await cancelElsewhere('ONTIME');
  await expect(ensureAllHaveSeats()).rejects.toThrow(UnsavedChangesLost);
});
