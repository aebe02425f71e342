import { EMERGENCY_TYPE_CODE } from '../codes/contacts';
import type { Booking } from '../records/booking';

/** What the screen with a booking's details is opened with. */
export interface BookingDetailsParams {
  isBookingAlreadyInState: boolean;
  isDeclinedPaymentLimitReached: boolean;
  reservationNumber?: string;
  firstName?: string;
  lastName?: string;
  refresh: boolean;
  selectedJourneyKey?: string;
  requestInAppReview: boolean;
}

interface Circumstances {
  inStateBooking?: boolean;
  isDeclinedPaymentLimitReached?: boolean;
  refresh?: boolean;
  requestInAppReview?: boolean;
}

export function buildBookingDetailsParams(
  booking: Booking,
  selectedJourneyKey?: string,
  {
    inStateBooking = false,
    isDeclinedPaymentLimitReached = false,
    refresh = false,
    requestInAppReview = false,
  }: Circumstances = {},
): BookingDetailsParams {
  const contact = booking.contacts.find(
    ({ contactTypeCode }) => contactTypeCode === EMERGENCY_TYPE_CODE,
  )?.name;
  const name = contact?.first && contact.last ? contact : booking.passengers[0]?.name;
  return {
    isBookingAlreadyInState: inStateBooking,
    isDeclinedPaymentLimitReached,
    reservationNumber: booking.recordLocator,
    firstName: name?.first,
    lastName: name?.last,
    refresh,
    selectedJourneyKey,
    requestInAppReview,
  };
}
