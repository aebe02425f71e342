import type { Booking, PassengerSegment } from './booking';
import { findJourney, findPassengerSegment } from './find';

/** Passengers who need one of these see an agent instead. */
export const RESTRICTED_SSR_CODES = ['MEDA', 'OXYG', 'ESAN', 'UMNR'];

const FIRST_BOARDING_NUMBER = 21;

/** Boarding numbers follow the order in the booking, so that everybody finds theirs again. */
export function checkIn(
  booking: Booking,
  journeyKey: string,
  passengerKeys: readonly string[],
): void {
  for (const passenger of passengerSegments(booking, journeyKey, passengerKeys)) {
    passenger.liftStatus = 'CheckedIn';
    passenger.boardingSequence =
      FIRST_BOARDING_NUMBER +
      booking.passengers.findIndex(it => it.passengerKey === passenger.passengerKey);
  }
}

export function checkOut(
  booking: Booking,
  journeyKey: string,
  passengerKeys: readonly string[],
): void {
  for (const passenger of passengerSegments(booking, journeyKey, passengerKeys)) {
    passenger.liftStatus = 'Default';
    passenger.boardingSequence = null;
  }
}

function passengerSegments(
  booking: Booking,
  journeyKey: string,
  passengerKeys: readonly string[],
): PassengerSegment[] {
  return findJourney(booking, journeyKey).segments.flatMap(segment =>
    passengerKeys.map(passengerKey => findPassengerSegment(segment, passengerKey)),
  );
}
