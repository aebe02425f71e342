/** @sandbox */
import { cancelElsewhere } from '../../../tests/support/otherDevice';
import { fetchBookingRetrieve } from '../bookings/retrieveBooking';
import { fetchTripsInState } from './shownTrips';

test.each([
  ['is over', 'LANDED', 'The booking is past'],
  ['was cancelled', 'ONEWAY', 'BookingGone'],
])('loading fails with the reason if the only trip %s', async (_what, recordLocator, told) => {
  if (recordLocator === 'ONEWAY') await cancelElsewhere(recordLocator);
  await fetchBookingRetrieve(recordLocator, 'Reed');
  const reading = fetchTripsInState({ reservationNumber: recordLocator, lastName: 'Reed' });
  expect(await reading.catch(String)).toContain(told);
});
