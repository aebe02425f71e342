import { hasRefundablePayment } from '@/domain/payment';
import { signOfAmount } from '@/model/amounts';
import { getBalanceDue, isAnyJourneyDisrupted, isStaffTravelBooking } from '@/model/bookings';
import { ChangeOptionEnum } from '@/model/enumerations';
import type { Booking } from '@/model/records';
import type { NavigationIdentifier, RouteParams } from '@/state';

export type ReviewParams = RouteParams[typeof NavigationIdentifier.PaymentReviewScreen];

export type ReviewFacts = ReturnType<typeof getReviewFacts>;

const NO_BOOKING: Booking = {
  comments: [],
  contacts: [],
  journeys: [],
  passengers: [],
  payments: [],
};

/** The facts that decide what the screen shows and does. */
export function getReviewFacts(params: ReviewParams) {
  const { booking = NO_BOOKING, originalBooking = booking, changeOptions = {} } = params;
  const getJourneyKeys = (choice: ChangeOptionEnum) =>
    originalBooking.journeys
      .flatMap(({ journeyKey }) => journeyKey ?? [])
      .filter(journeyKey => changeOptions[journeyKey] === choice);
  const cancelledJourneyKeys = getJourneyKeys(ChangeOptionEnum.Cancel);
  const isFlightCancelled = cancelledJourneyKeys.length > 0;
  const isFlightChanged = getJourneyKeys(ChangeOptionEnum.Change).length > 0;

  const { businessRules, departureFlight, returnFlight } = params;
  const accessRules = businessRules?.result.accessRules;
  const isAgencyBooking = accessRules?.showContactTravelAgency ?? false;
  const areAllFlightsCancelled = booking.journeys.length === 0;
  const mayRefundCards =
    (isAgencyBooking && isAnyJourneyDisrupted(businessRules)) ||
    (accessRules?.isEligibleForCreditCardRefund && areAllFlightsCancelled);
  const amountDue = getBalanceDue(booking);
  // An earlier cancellation may already have refunded everything that the cards have paid.
  const canRefundCards = signOfAmount(amountDue) >= 0 || hasRefundablePayment(booking);
  return {
    booking,
    originalBooking,
    amountDue,
    cancelledJourneyKeys,
    isFlightCancelled,
    isFlightChanged,
    isAgencyBooking,
    /** If false, the refund becomes a credit for later flights. */
    isRefundedToCards:
      (isFlightCancelled || isFlightChanged) && mayRefundCards === true && canRefundCards,
    isBrevanPass: [departureFlight, returnFlight].some(flight => flight?.isBrevanPass),
    isStaffTravel: isStaffTravelBooking(businessRules),
  };
}
