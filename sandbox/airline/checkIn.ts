import type { Booking } from './booking';
import { findJourney, findPassengerSegment } from './find';

/** Passengers who need one of these see an agent instead. */
export const RESTRICTED_SSR_CODES = ['MEDA', 'OXYG', 'ESAN', 'UMNR'];

/** Boarding numbers follow the order in the booking, so that everybody finds theirs again. */
export function checkIn(
  booking: Booking,
  journeyKey: string,
  passengerKeys: readonly string[],
): void {
  for (const segment of findJourney(booking, journeyKey).segments) {
    for (const passengerKey of passengerKeys) {
      const passenger = findPassengerSegment(segment, passengerKey);
      passenger.liftStatus = 'CheckedIn';
      passenger.boardingSequence = 21 + segment.passengers.indexOf(passenger);
    }
  }
}

export function checkOut(
  booking: Booking,
  journeyKey: string,
  passengerKeys: readonly string[],
): void {
  for (const segment of findJourney(booking, journeyKey).segments) {
    for (const passengerKey of passengerKeys) {
      const passenger = findPassengerSegment(segment, passengerKey);
      passenger.liftStatus = 'Default';
      passenger.boardingSequence = null;
    }
  }
}
