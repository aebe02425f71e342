import { PaymentFlowType } from '@/model/enumerations';
import type { Booking, ChangeFlightCardModel } from '@/model/records';
import { getChangeFlight, NavigationIdentifier, openScreen, reduxStore } from '@/state';

import { getSavedBooking } from '../bookings/ownBooking';
import { fetchRulesIfPossible } from '../businessRules/businessRules';

interface BookingToReview {
  flowType: PaymentFlowType;
  /** As it was just read in state. */
  booking: Booking;
  /** Before its flights were changed. Otherwise it is compared with what was last saved. */
  originalBooking?: Booking;
  departureFlight?: ChangeFlightCardModel;
  returnFlight?: ChangeFlightCardModel;
}

/** Shows what a change of the booking costs or brings back, to be paid or confirmed. */
export async function openPaymentReview(review: BookingToReview): Promise<void> {
  const { flowType, booking, originalBooking = getSavedBooking(booking.recordLocator) } = review;
  const isFlightChange =
    flowType === PaymentFlowType.ChangeFlight || flowType === PaymentFlowType.CancelFlight;
  const businessRules = await fetchRulesIfPossible(booking.recordLocator);
  if (isFlightChange && !businessRules) throw new Error('Nobody knows where money goes back to');
  openScreen(NavigationIdentifier.PaymentReviewScreen, {
    ...review,
    originalBooking: originalBooking ?? booking,
    changeOptions: isFlightChange
      ? getChangeFlight(reduxStore.getState()).changeOptionSelection
      : undefined,
    businessRules,
  });
}
