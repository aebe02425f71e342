/** @sandbox */
import { misbehave } from '../../../tests/support/airline';
import { commitBooking } from '../bookings/ownBooking';
import { fetchBookingRetrieve } from '../bookings/retrieveBooking';
import { proceedToCheckIn } from './checkInPreparation';
import { getBookingWithSeats } from './seating';

const SEATING_MS = 20_000;

test(
  'the reservation system seats those whom the seat manager leaves standing',
  async () => {
    await misbehave({ path: 'v1/SeatAssignPaxByPNR', kind: 'status', status: 503 });
    const { userTrips } = await fetchBookingRetrieve('FAMILY', undefined, 'Reed');
    const [trip] = userTrips;
    if (!trip) throw new Error('There is no trip');
    await proceedToCheckIn(trip);

    const seated = await getBookingWithSeats(trip.booking, trip.journeyKey, 'P-3');
    const seats = seated.journeys[0]?.segments[0]?.passengerSegment.flatMap(it => it.seats);
    expect(seats).toHaveLength(3);
    await commitBooking('FAMILY');
  },
  SEATING_MS,
);
