import { SeatAssignmentMode } from '@/model/enumerations';
import { allPassengersHaveSeats, shouldAssignSeats } from '@/model/questions';
import type { Booking, BookingJourney } from '@/model/records';
import { noop, sleep } from '@/model/utilities';

import { retrieveInStateBooking } from '../bookings/bookingInState';
import {
  assignSeatsByNavitaire,
  assignSeatsByUsher,
  getBookingPassengerSeats,
} from '../seats/seatSelection';
import { findJourney } from './journeyCheckIn';
import { reloadBooking } from './reloadBooking';

/**
 * Lets the airline seat those who have no seat while the traveller goes on. It saves the booking by itself, seconds
 * later: from then on the one in state is out of date and cannot be saved any more. `getBookingWithSeats` mends that.
 */
export function assignSeatsBehind({ recordLocator }: Booking, journey: BookingJourney): void {
  if (!recordLocator || !shouldAssignSeats(journey) || allPassengersHaveSeats(journey)) return;
  const flightDetails = journey.segments.flatMap(({ identifier, legs }) =>
    legs.flatMap(({ designator }) => {
      const { origin, destination, departure } = designator ?? {};
      const flightNumber = identifier?.identifier;
      if (!flightNumber || !origin || !destination || !departure) return [];
      return { flightNumber, deptDate: departure, origin, destination };
    }),
  );
  assignSeatsByUsher({ recordLocator, flightDetails, commitBooking: true }).catch(noop);
}

/** Before each look at the saved booking. */
const PAUSES_MS = [0, 5000, 5000];

/**
 * The booking in state, in which everybody on the journey has a seat, if there are seats left. Ask for it before the
 * first change of a check-in: as long as seats are missing, it drops what is not saved.
 */
export async function getBookingWithSeats(
  booking: Booking,
  journeyKey: string,
  primaryPassengerKey: string,
): Promise<Booking> {
  const journey = findJourney(booking, journeyKey);
  if (!journey || !shouldAssignSeats(journey) || allPassengersHaveSeats(journey)) return booking;

  await waitForSeats(booking, journeyKey);
  const saved = await reloadBooking(booking);
  if (isSeated(saved, journeyKey)) return saved;

  const seatedNearPrimary = saved.passengers.flatMap(({ passengerKey }) => passengerKey ?? []);
  const seatAssignmentMode = SeatAssignmentMode.PreSeatAssignment;
  const body = { seatAssignmentMode, seatedNearPrimary, waiveFee: true };
  await assignSeatsByNavitaire({ primaryPassengerKey, journeyKey, body });
  return retrieveInStateBooking();
}

async function waitForSeats(
  { recordLocator = '', passengers }: Booking,
  journeyKey: string,
): Promise<void> {
  const { first: firstName = '', last: lastName = '' } = passengers[0]?.name ?? {};
  for (const pause of PAUSES_MS) {
    await sleep(pause);
    const isDone = await getBookingPassengerSeats({ recordLocator, firstName, lastName }).then(
      saved => isSeated(saved, journeyKey),
      () => false,
    );
    if (isDone) return;
  }
}

function isSeated(booking: Booking, journeyKey: string): boolean {
  const journey = findJourney(booking, journeyKey);
  return journey !== undefined && allPassengersHaveSeats(journey);
}
