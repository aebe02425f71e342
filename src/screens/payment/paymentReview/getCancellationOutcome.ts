import { comparePayments, listPaymentKeys } from '@/domain/payment';
import { roundToCents, signOfAmount } from '@/model/amounts';
import { getBalanceDue } from '@/model/bookings';
import { BookingPaymentStatus, BookingPaymentType, PaymentType } from '@/model/enumerations';
import type { Booking, BookingPayment } from '@/model/records';
import { arraySum } from '@/model/utilities';
import type { NavigationIdentifier, RouteParams } from '@/state';

import type { ReviewFacts } from './reviewFacts';

type CancellationOutcome = Omit<
  RouteParams[typeof NavigationIdentifier.CancellationProcessedScreen],
  'hasTrips'
>;

/** What the traveller is shown after a cancellation with a refund. `finalBooking` is the booking afterwards. */
export function getCancellationOutcome(
  facts: ReviewFacts,
  finalBooking: Booking,
): CancellationOutcome {
  const { booking, originalBooking, isRefundedToCards } = facts;
  const pointsOfJourneys = originalBooking.breakdown?.journeys ?? {};
  const refundPoints = arraySum(
    facts.cancelledJourneyKeys,
    journeyKey => pointsOfJourneys[journeyKey]?.totalPoints ?? 0,
  );
  const kinds = listRefundedKinds(booking, finalBooking);
  const voucherAmount = sumReturnedVouchers(booking, finalBooking);
  const refundAmount = roundToCents(Math.abs(facts.amountDue) - voucherAmount);
  const isTravelCredits = !isRefundedToCards && refundAmount > 0;
  return {
    booking: finalBooking,
    refundAmount,
    voucherAmount: voucherAmount || undefined,
    refundPoints: refundPoints || undefined,
    isTravelCredits,
    isApproved: isTravelCredits || isRefunded(booking, finalBooking),
    // If the refund is split between several means of payment, none of them is named.
    paymentCardType:
      kinds.size === 1 ? Object.values(PaymentType).find(type => kinds.has(type)) : undefined,
    isAgentBooking: facts.isAgencyBooking,
  };
}

function listRefundedKinds(before: Booking, finalBooking: Booking): Set<string | undefined> {
  const refunds = listRefunds(before, finalBooking);
  // If no refund is listed yet, assume that it goes to the cards or other means that have paid.
  const refunded = refunds.length > 0 ? refunds : before.payments.filter(isApproved);
  return new Set(refunded.map(({ code }) => code));
}

/** Refunds are additional payments in the booking. Returned vouchers are not: their payments are removed instead. */
const listRefunds = (before: Booking, finalBooking: Booking) =>
  listAdditionalPayments(finalBooking, before);

const listAdditionalPayments = (booking: Booking, other: Booking): BookingPayment[] =>
  comparePayments(listPaymentKeys(other), booking).added;

const sumReturnedVouchers = (before: Booking, finalBooking: Booking): number =>
  arraySum(listAdditionalPayments(before, finalBooking), ({ type, amount }) =>
    type === BookingPaymentType.Voucher ? amount.amount : 0,
  );

const isApproved = ({ status }: BookingPayment) => status === BookingPaymentStatus.Approved;

/** False if a refund was declined, or is not completed yet. */
function isRefunded(before: Booking, finalBooking: Booking): boolean {
  const isOwed = signOfAmount(getBalanceDue(finalBooking)) < 0;
  const refunds = listRefunds(before, finalBooking);
  return !isOwed && refunds.every(isApproved);
}
