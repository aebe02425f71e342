import { getProductClass, isBalanceDue } from '@/model/bookings';
import {
  ALLOWED_BOARDING_PASS_SSRS,
  BrevanProductClasses,
  getProductIdentifierByCode,
} from '@/model/codes';
import type { Booking, BookingJourney } from '@/model/records';

/** Also true for a discounted Basic fare. */
export const isOnBasicFare = (journey: BookingJourney): boolean =>
  getProductIdentifierByCode(getProductClass(journey)).includes(BrevanProductClasses.Basic);

/**
 * Whether the restrictions of a Basic fare allow a boarding pass in the app. They do with the privilege of a higher loyalty tier,
 * or if the passenger has paid for a carry-on bag on the journey's first flight and nothing is due.
 */
export function passengerCanViewBoardingPassForBasicFare(
  booking: Booking,
  hasTierPrivilege: boolean,
  journey: BookingJourney,
  passengerKey: string,
): boolean {
  if (hasTierPrivilege) return true;
  const flightReference = journey.segments[0]?.flightReference;
  const passenger = booking.passengers.find(candidate => candidate.passengerKey === passengerKey);
  if (!flightReference || !passenger) return false;

  const fees = passenger.fees.filter(fee => fee.flightReference === flightReference);
  const hasCarryOnBag = fees.some(({ code = '' }) => ALLOWED_BOARDING_PASS_SSRS.includes(code));
  return hasCarryOnBag && fees.every(({ isConfirmed }) => isConfirmed) && !isBalanceDue(booking);
}
