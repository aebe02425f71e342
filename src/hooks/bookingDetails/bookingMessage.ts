import { UNACOMPANIED_MINOR_SSR_CODE } from '@/model/codes';
import { FlightStatus } from '@/model/enumerations';
import { isBalanceDue } from '@/model/questions';
import type { BookingCardModel, ShoppingCart } from '@/model/records';

import { holdsSsr } from './manageOptions';

interface ShownCard extends Pick<BookingCardModel, 'trip' | 'departureCity' | 'arrivalCity'> {
  cart: ShoppingCart | undefined;
  isDeclinedPaymentLimitReached: boolean;
  isFlyingIn24Hours: boolean;
  isPastCutOff: boolean;
  isAvailableForCheckin: boolean;
  status: FlightStatus;
  allPassengersCheckedIn: boolean;
}

/** What the traveller has to know before leaving for the airport, if anything. */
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
}: ShownCard) {
  if (allPassengersCheckedIn || !cart) return undefined;
  // What was added just now can still be paid in the app.
  const mustSeeAgent = isBalanceDue(trip.booking) && !cart.hasShoppingCartJourneys;
  if (isDeclinedPaymentLimitReached || mustSeeAgent) {
    return { reason: 'actionRequired' } as const;
  }
  if (holdsSsr(trip.booking, [UNACOMPANIED_MINOR_SSR_CODE])) return { reason: 'seeAgent' } as const;
  if (!isFlyingIn24Hours) return undefined;
  if (isPastCutOff && departureCity && arrivalCity) {
    return { reason: 'checkInClosed', departureCity, arrivalCity } as const;
  }
  // No agent can check anybody in for a flight that was cancelled.
  const isExplained = isAvailableForCheckin || status === FlightStatus.Cancelled;
  return isExplained ? undefined : ({ reason: 'checkInUnavailable' } as const);
}

export type BookingMessage = NonNullable<ReturnType<typeof getBookingMessage>>;
