import { findCheckedInPassengers, isAnyPassengerCheckedIn, isBalanceDue } from '@/model/bookings';
import { UNACOMPANIED_MINOR_SSR_CODE } from '@/model/codes';
import { FlightStatus } from '@/model/enumerations';
import type { BookingCardModel, BookingPassenger, ShoppingCart, UserTrip } from '@/model/records';

import { formatNameWithInfant } from '../eligibility/boardingPassPassengers';
import { holdsSsr } from './manageOptions';

interface ShownCard extends Pick<BookingCardModel, 'trip' | 'departureCity' | 'arrivalCity'> {
  cart: ShoppingCart | undefined;
  isDeclinedPaymentLimitReached: boolean;
  isFlyingIn24Hours: boolean;
  isPastCutOff: boolean;
  isAvailableForCheckin: boolean;
  /** Undefined until it is known. */
  status?: FlightStatus;
  allPassengersCheckedIn: boolean;
}

export interface BookingMessage {
  reason: 'actionRequired' | 'seeAgent' | 'checkInClosed' | 'checkInUnavailable';
  /** The passengers or cities that the message is about. Replaces the reason's default title. */
  title?: string;
}

/** The message that the traveller has to read before leaving for the airport, if there is one. */
export function getBookingMessage({
  trip,
  departureCity,
  arrivalCity,
  cart,
  isDeclinedPaymentLimitReached,
  isFlyingIn24Hours,
  isPastCutOff,
  isAvailableForCheckin,
  status,
  allPassengersCheckedIn,
}: ShownCard): BookingMessage | undefined {
  if (allPassengersCheckedIn || !cart) return undefined;
  // Only extras that were just added can still be paid in the app.
  const mustSeeAgent = isBalanceDue(trip.booking) && !cart.hasShoppingCartJourneys;
  if (isDeclinedPaymentLimitReached || mustSeeAgent) {
    return { reason: 'actionRequired' };
  }
  if (holdsSsr(trip.booking, [UNACOMPANIED_MINOR_SSR_CODE])) return { reason: 'seeAgent' };
  if (!isFlyingIn24Hours) return undefined;
  if (isPastCutOff && departureCity && arrivalCity) {
    return { reason: 'checkInClosed', title: `${departureCity} - ${arrivalCity}` };
  }
  // For a cancelled flight, an agent cannot check passengers in either, so there is no message. Without a status, the flight may be
  // cancelled.
  if (isAvailableForCheckin || status === undefined || status === FlightStatus.Cancelled) {
    return undefined;
  }
  return { reason: 'checkInUnavailable', title: formatNamesNotCheckedIn(trip) };
}

/**
 * The passengers who still have to see an agent. Undefined if no passenger is checked in. The message is then about all of them,
 * and needs no names.
 */
function formatNamesNotCheckedIn({ booking, journey: { segments } }: UserTrip): string | undefined {
  if (!isAnyPassengerCheckedIn(segments)) return undefined;
  const isLeft = (passenger: BookingPassenger) =>
    segments.some(flight => !findCheckedInPassengers([flight], booking).includes(passenger));
  return booking.passengers.filter(isLeft).map(formatNameWithInfant).join(', ');
}
