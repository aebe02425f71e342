import { getParentPayment } from '@/hooks/payment';
import { signOfAmount } from '@/model/amounts';
import { BookingPaymentStatus, PaymentType } from '@/model/enumerations';
import type { Booking } from '@/model/records';
import { arraySum } from '@/model/utilities';
import type { NavigationIdentifier, RouteParams } from '@/state';

import type { ReviewFacts } from './reviewFacts';

type Cancellation = RouteParams[typeof NavigationIdentifier.CancellationProcessedScreen];

/** What the traveller is told once a cancellation has brought money back. `settled` is the booking afterwards. */
export function describeCancellation(facts: ReviewFacts, settled: Booking): Cancellation {
  const { booking, originalBooking, isRefundedToCards } = facts;
  const pointsOfJourneys = originalBooking.breakdown?.journeys ?? {};
  const refundPoints = arraySum(
    facts.cancelledJourneyKeys,
    journeyKey => pointsOfJourneys[journeyKey]?.totalPoints ?? 0,
  );
  const refunds = listRefunds(booking, settled);
  const refundedKinds = new Set(
    refunds.length > 0 ? refunds.map(({ code }) => code) : [getParentPayment(booking)?.code],
  );
  return {
    booking: settled,
    refundAmount: Math.abs(facts.amountDue),
    refundPoints: refundPoints || undefined,
    isTravelCredits: !isRefundedToCards,
    isApproved: !isRefundedToCards || isRefunded(booking, settled),
    // Several cards are not told apart.
    paymentCardType:
      refundedKinds.size === 1
        ? Object.values(PaymentType).find(type => refundedKinds.has(type))
        : undefined,
    isAgentBooking: facts.isAgencyBooking,
  };
}

function listRefunds(before: Booking, { payments }: Booking) {
  const earlierKeys = before.payments.map(({ paymentKey }) => paymentKey);
  return payments.filter(({ paymentKey }) => !earlierKeys.includes(paymentKey));
}

/** A refund may be declined, or still be under way. */
function isRefunded(before: Booking, settled: Booking): boolean {
  const isOwed = signOfAmount(settled.breakdown?.balanceDue ?? 0) < 0;
  const refunds = listRefunds(before, settled);
  return !isOwed && refunds.every(({ status }) => status === BookingPaymentStatus.Approved);
}
