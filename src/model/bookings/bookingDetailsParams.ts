/*
 * Collects what the booking details screen needs to open: the record locator and a last name from
 * the booking, the journey to select, and flags that are false unless the caller sets them.
 */
import { EMERGENCY_TYPE_CODE } from '../codes/contacts';
import type { Booking } from '../records/booking';

/** The parameters of the booking details screen. Whenever the screen gets a new object, it loads the booking again. */
export interface BookingDetailsParams {
  isBookingAlreadyInState: boolean;
  isDeclinedPaymentLimitReached: boolean;
  reservationNumber?: string;
  lastName?: string;
  selectedJourneyKey?: string;
  requestInAppReview: boolean;
}

interface BookingDetailsOptions {
  inStateBooking?: boolean;
  isDeclinedPaymentLimitReached?: boolean;
  requestInAppReview?: boolean;
}

export function buildBookingDetailsParams(
  booking: Booking,
  selectedJourneyKey?: string,
  {
    inStateBooking = false,
    isDeclinedPaymentLimitReached = false,
    requestInAppReview = false,
  }: BookingDetailsOptions = {},
): BookingDetailsParams {
  const contact = booking.contacts.find(
    ({ contactTypeCode }) => contactTypeCode === EMERGENCY_TYPE_CODE,
  )?.name;
  // The emergency contact counts only if it has both a first and a last name. Otherwise the first
  // passenger's name is used, and without passengers `lastName` is undefined.
  const name = contact?.first && contact.last ? contact : booking.passengers[0]?.name;
  return {
    isBookingAlreadyInState: inStateBooking,
    isDeclinedPaymentLimitReached,
    reservationNumber: booking.recordLocator,
    lastName: name?.last,
    selectedJourneyKey,
    requestInAppReview,
  };
}
