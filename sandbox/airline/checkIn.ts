import type { Booking, PassengerSegment } from './booking';
import { findJourney, findPassengerSegment } from './find';
import type { Flight } from './schedule';
import { HOUR, MINUTE } from './time';

/** Passengers who need one of these see an agent instead. */
export const RESTRICTED_SSR_CODES = ['MEDA', 'OXYG', 'ESAN', 'UMNR'];

export const CHECK_IN_HOURS = { opens: 24, closes: 1 };

const FIRST_BOARDING_NUMBER = 21;

/** Counted from the scheduled departure, also when the flight is late: so does the app. */
export function checkInWindow(
  { departsAt, delayMinutes }: Flight,
  now: Date,
): 'not yet open' | 'open' | 'closed' {
  const scheduled = departsAt.getTime() - delayMinutes * MINUTE;
  const hoursLeft = (scheduled - now.getTime()) / HOUR;
  if (hoursLeft > CHECK_IN_HOURS.opens) return 'not yet open';
  return hoursLeft > CHECK_IN_HOURS.closes ? 'open' : 'closed';
}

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
