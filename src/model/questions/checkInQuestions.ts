import { ALLOWED_BOARDING_PASS_SSRS } from '../codes/bundles';
import { FlightStatus, LiftStatus } from '../enumerations/flights';
import { CountryCode } from '../enumerations/locales';
import type { Booking } from '../records/booking';
import type { BookingJourney, BookingSegmentPassengerSegment } from '../records/bookingJourney';
import type { BookingPassenger } from '../records/bookingPassenger';
import type { Station } from '../records/station';
import { isBalanceDue } from './bookingQuestions';

export function isLiftStatusCheckedIn(liftStatus: number | undefined): boolean {
  return liftStatus === LiftStatus.CheckedIn || liftStatus === LiftStatus.Boarded;
}

export function findCheckedInPassengers(
  passengerSegments: readonly Pick<BookingSegmentPassengerSegment, 'passengerKey' | 'liftStatus'>[],
  booking: Booking | undefined,
): BookingPassenger[] {
  const passengers = passengerSegments
    .filter(({ liftStatus }) => isLiftStatusCheckedIn(liftStatus))
    .flatMap(
      ({ passengerKey }) =>
        booking?.passengers.find(passenger => passenger.passengerKey === passengerKey) ?? [],
    );
  return [...new Set(passengers)];
}

/**
 * On a Basic fare only those see their boarding pass who hold a higher loyalty tier, or have paid for a carry-on bag on
 * the journey's first flight and owe nothing.
 */
export function passengerCanViewBoardingPassForBasicFare(
  booking: Booking,
  hasTierPrivilege: boolean,
  journey: BookingJourney | undefined,
  passengerKey: string,
): boolean {
  if (hasTierPrivilege) return true;
  const flightReference = journey?.segments[0]?.flightReference;
  const passenger = booking.passengers.find(candidate => candidate.passengerKey === passengerKey);
  if (!flightReference || !passenger) return false;

  const fees = passenger.fees.filter(fee => fee.flightReference === flightReference);
  const hasCarryOnBag = fees.some(({ code = '' }) => ALLOWED_BOARDING_PASS_SSRS.includes(code));
  return hasCarryOnBag && fees.every(({ isConfirmed }) => isConfirmed) && !isBalanceDue(booking);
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

export function isRestrictedBasedOnFlightStatus(flightStatus: FlightStatus | undefined): boolean {
  return (
    flightStatus === undefined ||
    flightStatus === FlightStatus.Completed ||
    flightStatus === FlightStatus.Cancelled
  );
}
