import {
  type BookingDetails,
  getBookingMessage,
  getManageOptions,
  type TripDetails,
} from '@/domain/bookingDetails';
import { getCheckInBoardingPassValues } from '@/domain/eligibility';
import { isDeparturePast } from '@/model/bookings';

interface Circumstances {
  /** Of the member who is signed in. */
  customerNumber?: string;
  isNetworkConnected?: boolean;
  isDeclinedPaymentLimitReached: boolean;
  /** The page was opened to show what is to be paid. */
  isBookingAlreadyInState: boolean;
}

export type ShownBooking = NonNullable<ReturnType<typeof getShownBooking>>;
export type ShownTrip = ReturnType<typeof getShownTrip>;

/** What the page says of a booking, and what the traveller can do with it. */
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
    /** The one in front. */
    trip,
    cartBar:
      cartBar?.isVisible && !circumstances.isDeclinedPaymentLimitReached ? cartBar : undefined,
    /** They would be lost when the booking is loaded anew. There may be some while the airline does not tell. */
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
