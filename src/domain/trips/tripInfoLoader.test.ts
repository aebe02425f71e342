/** @sandbox */
import { clearFaultsAndRequests, fetchRecordedRequests } from '../../../tests/support/airline';
import { fetchBookingRetrieve } from '../bookings/retrieveBooking';
import { createTripInfoLoader } from './tripInfoLoader';

test('the rules of a booking and the status of a leg are requested only once for all cards', async () => {
  const { userTrips } = await fetchBookingRetrieve('RETURN', 'Reed');
  await clearFaultsAndRequests();
  const loadTripInfo = createTripInfoLoader();
  // Each trip is loaded twice, one after the other, so the second pass also shows that a finished
  // request is not repeated.
  for (const trip of [...userTrips, ...userTrips]) await loadTripInfo(trip, () => {});

  expect(await fetchRecordedRequests('BusinessRules')).toHaveLength(1);
  const legKeys = userTrips.flatMap(trip => trip.legKeys);
  // The loader itself keeps only the rules, so one request per leg depends on the code that it
  // calls for the journey.
  expect(await fetchRecordedRequests('graph/tripStatusByLegKeys')).toHaveLength(legKeys.length);
});
