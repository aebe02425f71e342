/*
 * Tells whether everyone on a journey has a seat, and whether seats should be assigned for it at
 * all. The second answer depends on the standby marks of the segments and on the journey's product
 * class, not on the seats already taken.
 */
import { StaffTravelProductClasses } from '../codes/staffTravel';
import type { BookingJourney } from '../records/bookingJourney';
import { getProductClass } from './journeys';

export function allPassengersHaveSeats(journey: BookingJourney): boolean {
  // One passenger without a seat on one segment makes this false. Empty lists count as seated.
  return journey.segments.every(({ passengerSegment }) =>
    passengerSegment.every(({ seats }) => seats.length > 0),
  );
}

/** Passengers with these fares only travel if a seat is left over. */
const PRODUCT_CLASSES_WITHOUT_SEATS: readonly string[] = [
  StaffTravelProductClasses.Leisure,
  StaffTravelProductClasses.JumpSeat,
  StaffTravelProductClasses.OtherJumpSeat,
  StaffTravelProductClasses.ZedHigh,
  StaffTravelProductClasses.ZedMedium,
  StaffTravelProductClasses.ZedLow,
  StaffTravelProductClasses.GroundStaffStandby,
  StaffTravelProductClasses.PartnerStandby,
  StaffTravelProductClasses.BusinessStandby,
];

export function shouldAssignSeats(journey: BookingJourney): boolean {
  // A single standby segment rules out seats for the whole journey, whatever its fare.
  const isStandby = journey.segments.some(segment => segment.isStandby);
  return !isStandby && !PRODUCT_CLASSES_WITHOUT_SEATS.includes(getProductClass(journey) ?? '');
}
