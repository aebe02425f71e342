/** @sandbox */
import { fetchBookingRetrieve } from '../bookings/retrieveBooking';
import { loadFlightDetails } from './flightDetails';

test('the duration of a flight takes both time zones into account', async () => {
  const { userTrips } = await fetchBookingRetrieve('DETOUR', 'Reed');
  const loadDetails = async (trip: (typeof userTrips)[number]) => {
    const details = await loadFlightDetails({ trip, departureCity: '', arrivalCity: '' });
    const [leg] = details.journeyLegs;
    return [
      details.flightDetails.duration,
      leg?.departureTimeZone?.timeZoneCode,
      leg?.arrivalTimeZone?.timeZoneCode,
    ];
  };
  expect(await Promise.all(userTrips.map(loadDetails))).toEqual([
    [{ days: 0, hours: 5, minutes: 0 }, 'ET', 'PT'],
    [{ days: 0, hours: 4, minutes: 15 }, 'MT', 'ET'],
  ]);
});
