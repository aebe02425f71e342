import { Refusal } from '../refusals';
import { getBalance } from './amounts';
import type { Booking, PassengerSegment } from './booking';
import { getJourney, getPassenger, getPassengerSegment } from './find';
import { type Flight, getFlight } from './schedule';
import { HOUR, MINUTE } from './time';
import type { World } from './world';

/** Passengers with one of these services can only be checked in by an agent. */
export const RESTRICTED_SSR_CODES = ['MEDA', 'OXYG', 'UMNR'];

/** Passengers with an animal check in by themselves, but get their boarding pass from an agent, who looks at the animal. */
const ANIMAL_SSR_CODES = ['ESAN', 'PETC'];

export const CHECK_IN_HOURS = { opens: 24, closes: 1 };

const FIRST_BOARDING_NUMBER = 21;

/** Whether check-in is open. Like the app, this uses the scheduled departure, even if the flight is late. */
export function checkInWindow(
  { departsAt, delayMinutes }: Flight,
  now: Date,
): 'not yet open' | 'open' | 'closed' {
  const scheduled = departsAt.getTime() - delayMinutes * MINUTE;
  const hoursLeft = (scheduled - now.getTime()) / HOUR;
  if (hoursLeft > CHECK_IN_HOURS.opens) return 'not yet open';
  return hoursLeft > CHECK_IN_HOURS.closes ? 'open' : 'closed';
}

/** Which of the passenger's services need an agent at check-in. */
export function restrictedSsrCodes(
  booking: Booking,
  journeyKey: string,
  passengerKey: string,
): string[] {
  const codes = getSsrCodes(booking, journeyKey, passengerKey);
  return RESTRICTED_SSR_CODES.filter(code => codes.includes(code));
}

/** Whether the passenger has a service because of which they get their boarding pass from an agent. */
export function isPassWithheld(
  booking: Booking,
  journeyKey: string,
  passengerKey: string,
): boolean {
  return getSsrCodes(booking, journeyKey, passengerKey).some(
    code => RESTRICTED_SSR_CODES.includes(code) || ANIMAL_SSR_CODES.includes(code),
  );
}

function getSsrCodes(booking: Booking, journeyKey: string, passengerKey: string): string[] {
  return getPassengerSegments(booking, journeyKey, [passengerKey])
    .flatMap(({ ssrs }) => ssrs)
    .map(({ code }) => code);
}

/** Throws a `Refusal` if one of the passengers cannot be checked in. In this case, none of them is checked in. */
export function requireCheckInAllowed(
  { clock, schedule }: World,
  booking: Booking,
  journeyKey: string,
  passengerKeys: readonly string[],
): void {
  const flights = getJourney(booking, journeyKey).segments.map(({ flightKey }) =>
    getFlight(schedule, flightKey),
  );
  const isOpen = flights[0] && checkInWindow(flights[0], clock.now()) === 'open';
  if (!isOpen || flights.some(({ isCancelled }) => isCancelled)) {
    throw new Refusal(400, 'nsk:CheckIn:NotOpen');
  }
  if (getBalance(booking).balanceDue > 0) throw new Refusal(400, 'nsk:CheckIn:BalanceDue');
  for (const passengerKey of passengerKeys) {
    const flightsToBoard = getPassengerSegments(booking, journeyKey, [passengerKey]);
    if (flightsToBoard.every(({ liftStatus }) => liftStatus !== 'Default')) {
      throw new Refusal(400, 'nsk:CheckIn:AlreadyCheckedIn');
    }
    if (restrictedSsrCodes(booking, journeyKey, passengerKey).length > 0) {
      throw new Refusal(400, 'nsk:CheckinType:ID3060');
    }
    if (getPassenger(booking, passengerKey).screening === 'Inhibited') {
      throw new Refusal(400, 'nsk:CheckinType:ID3096');
    }
  }
}

/**
 * Boarding numbers follow the order of the passengers in the booking, so a passenger who checks in again gets the same number.
 */
export function checkIn(
  booking: Booking,
  journeyKey: string,
  passengerKeys: readonly string[],
): void {
  for (const passenger of getPassengerSegments(booking, journeyKey, passengerKeys)) {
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
  for (const passenger of getPassengerSegments(booking, journeyKey, passengerKeys)) {
    passenger.liftStatus = 'Default';
    passenger.boardingSequence = null;
  }
}

function getPassengerSegments(
  booking: Booking,
  journeyKey: string,
  passengerKeys: readonly string[],
): PassengerSegment[] {
  return getJourney(booking, journeyKey).segments.flatMap(segment =>
    passengerKeys.map(passengerKey => getPassengerSegment(segment, passengerKey)),
  );
}
