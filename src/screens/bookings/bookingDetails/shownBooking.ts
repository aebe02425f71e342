import {
  type BookingDetails,
  getBookingMessage,
  getManageOptions,
  type TripDetails,
} from '@/domain/bookingDetails';
import { getCheckInBoardingPassValues } from '@/domain/eligibility';
import { isDeparturePast } from '@/model/bookings';

interface Circumstances {
  /** The signed-in member's number. Undefined for a guest. */
  customerNumber?: string;
  isNetworkConnected?: boolean;
  isDeclinedPaymentLimitReached: boolean;
  /** True if the page was opened to show the session's booking, with what is still to be paid. */
  isBookingAlreadyInState: boolean;
}

export type ShownBooking = NonNullable<ReturnType<typeof getShownBooking>>;
export type ShownTrip = ReturnType<typeof getShownTrip>;

/** What the page shows about a booking, and what the traveller can do with it. */
export function getShownBooking(
  details: BookingDetails,
  selectedIndex: number,
  circumstances: Circumstances,
) {
  const { cartBar } = details;
  const trips = details.trips.map(trip => getShownTrip(trip, details, circumstances));
  const trip = trips[selectedIndex] ?? trips[0];
  if (!trip) return undefined;
  return {
    ...details,
    trips,
    /** The selected trip. */
    trip,
    cartBar:
      cartBar?.isVisible && !circumstances.isDeclinedPaymentLimitReached ? cartBar : undefined,
    /**
     * Whether unpaid items would be lost if the booking were retrieved again. This is unknown while only the stored booking is
     * shown. It is then assumed to be true if the page was opened to show the session's booking.
     */
    hasUnpaidItems: cartBar?.isVisible ?? circumstances.isBookingAlreadyInState,
  };
}

function getShownTrip(
  details: TripDetails,
  { businessRules, isAnyCancelled, cart }: BookingDetails,
  { customerNumber, isNetworkConnected, isDeclinedPaymentLimitReached }: Circumstances,
) {
  const { card, status, checkInFacts, journeyRules } = details;
  const { trip, fareType } = card;
  const checkIn = getCheckInBoardingPassValues({
    ...checkInFacts,
    trip,
    fareType,
    status,
    isNetworkConnected,
  });
  return {
    ...details,
    checkIn,
    isPastTrip: isDeparturePast(trip.lastDeparture),
    options: getManageOptions({
      ...checkInFacts,
      trip,
      status,
      businessRules,
      journeyRules,
      isAnyCancelled,
      cart,
      customerNumber,
      isNetworkConnected,
    }),
    message: getBookingMessage({
      ...card,
      ...checkInFacts,
      cart,
      isDeclinedPaymentLimitReached,
      status,
    }),
  };
}
