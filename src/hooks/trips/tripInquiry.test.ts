/** @sandbox */
import { calmDown, getRequests } from '../../../tests/support/airline';
import { fetchBookingRetrieve } from '../bookings/retrieveBooking';
import { createTripInquiry } from './tripInquiry';

// Each leg gets a request of its own, so the expected count is the number of leg keys.
test('the rules of a booking and the status of a leg are asked for once, however many cards want them', async () => {
  const { userTrips } = await fetchBookingRetrieve('RETURN', 'Reed');
  await calmDown();
  const inquire = createTripInquiry();
  // Going through the list twice asks for the same keys again, and the second round must add no
  // requests.
  for (const trip of [...userTrips, ...userTrips]) await inquire(trip, () => {});

  expect(await getRequests('BusinessRules')).toHaveLength(1);
  const legKeys = userTrips.flatMap(trip => trip.legKeys);
  expect(await getRequests('graph/tripStatusByLegKeys')).toHaveLength(legKeys.length);
});
