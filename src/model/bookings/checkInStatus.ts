/*
 * Derives check-in facts from the lift statuses of passengers, and restrictions from countries and
 * the flight status. A single predicate decides which lift statuses count as checked in, and the
 * summaries over flights and the search for checked-in passengers rely on it. The functions share
 * no state and change none of their arguments.
 */
import { FlightStatus, LiftStatus } from '../enumerations/flights';
import { CountryCode } from '../enumerations/locales';
import type { Booking } from '../records/booking';
import type { BookingSegment } from '../records/bookingJourney';
import type { BookingPassenger } from '../records/bookingPassenger';
import type { Station } from '../records/station';

export function isLiftStatusCheckedIn(liftStatus: number | undefined): boolean {
  return liftStatus === LiftStatus.CheckedIn || liftStatus === LiftStatus.Boarded;
}

type Flight = Pick<BookingSegment, 'passengerSegment'>;

export const isAnyPassengerCheckedIn = (flights: readonly Flight[]): boolean =>
  flights.some(({ passengerSegment }) =>
    passengerSegment.some(({ liftStatus }) => isLiftStatusCheckedIn(liftStatus)),
  );

/**
 * `every` is true for an empty list, so the length check is what makes a flight without passengers
 * count as not checked in. An empty list of flights still gives true.
 */
export const areAllPassengersCheckedIn = (flights: readonly Flight[]): boolean =>
  flights.every(
    ({ passengerSegment }) =>
      passengerSegment.length > 0 &&
      passengerSegment.every(({ liftStatus }) => isLiftStatusCheckedIn(liftStatus)),
  );

/** The passengers who are checked in on at least one of the flights. */
export function findCheckedInPassengers(
  flights: readonly Flight[],
  { passengers }: Booking,
): BookingPassenger[] {
  // Passenger keys that the booking does not contain are dropped, because `flatMap` adds nothing
  // for an empty array.
  const checkedIn = flights
    .flatMap(({ passengerSegment }) => passengerSegment)
    .filter(({ liftStatus }) => isLiftStatusCheckedIn(liftStatus))
    .flatMap(({ passengerKey }) => passengers.find(it => it.passengerKey === passengerKey) ?? []);
  // A passenger on two flights is found twice as the same object, so the set keeps one.
  return [...new Set(checkedIn)];
}

/** "7" becomes "007". */
export function formatSequenceNumber(sequenceNumber: string): string {
  return sequenceNumber.padStart(3, '0');
}

export function isTravelingFromUS(isInternational: boolean, origin: Station): boolean {
  return isInternational && origin.locationDetails.countryCode === CountryCode.US;
}

export function isTravelingToCA(isInternational: boolean, destination: Station): boolean {
  return isInternational && destination.locationDetails.countryCode === CountryCode.CA;
}

/**
 * An unknown status restricts as much as a completed or cancelled flight.
 */
export function isRestrictedBasedOnFlightStatus(flightStatus: FlightStatus | undefined): boolean {
  return (
    flightStatus === undefined ||
    flightStatus === FlightStatus.Completed ||
    flightStatus === FlightStatus.Cancelled
  );
}
