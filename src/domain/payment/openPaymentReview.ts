import { PaymentFlowType } from '@/model/enumerations';
import type { Booking, ChangeFlightCardModel } from '@/model/records';
import { getChangeFlight, NavigationIdentifier, openScreen, reduxStore } from '@/state';

import { withExpectedBooking } from '../bookings/withExpectedBooking';
import { getSettledBooking } from '../bookings/savedBooking';
import { fetchRulesIfPossible } from '../businessRules/businessRules';
import { restoreSavedSeats } from '../seats/restoreSeats';

interface BookingToReview {
  flowType: PaymentFlowType;
  /** As it was just read in state. */
  booking: Booking;
  /** Before its flights were changed. Otherwise everything that is not paid yet counts. */
  originalBooking?: Booking;
  departureFlight?: ChangeFlightCardModel;
  returnFlight?: ChangeFlightCardModel;
}

/** Shows what a change of the booking costs or brings back, to be paid or confirmed. */
export async function openPaymentReview(
  review: BookingToReview,
  rulesRequest = fetchRulesIfPossible(review.booking.recordLocator),
): Promise<void> {
  const { flowType } = review;
  const isFlightChange =
    flowType === PaymentFlowType.ChangeFlight || flowType === PaymentFlowType.CancelFlight;
  // Nobody pays for a booking in which a failed sale has cost somebody their seat.
  const booking = isFlightChange ? review.booking : await restoreSavedSeats(review.booking);
  const settledBooking = getSettledBooking(booking.recordLocator);
  const businessRules = await rulesRequest;
  if (isFlightChange && !businessRules) throw new Error('Nobody knows where money goes back to');
  openScreen(NavigationIdentifier.PaymentReviewScreen, {
    ...review,
    booking,
    originalBooking: review.originalBooking ?? settledBooking ?? booking,
    settledBooking,
    changeOptions: isFlightChange
      ? getChangeFlight(reduxStore.getState()).changeOptionSelection
      : undefined,
    businessRules,
  });
}

/** The same for a booking that a page has shown for a while. If it is no longer so, this fails with `UnsavedChangesLost`. */
export async function openReviewIfUnchanged(review: BookingToReview): Promise<void> {
  const rulesRequest = fetchRulesIfPossible(review.booking.recordLocator);
  const booking = await withExpectedBooking(review.booking, async inState => inState);
  await openPaymentReview({ ...review, booking }, rulesRequest);
}
