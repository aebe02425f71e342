import type { TextKey } from '@/localization';
import { signOfAmount } from '@/model/amounts';
import { getJourneysFeeBreakDown } from '@/model/cart';
import { PaymentFlowType } from '@/model/enumerations';
import type { Booking, ChangeFlightCardModel } from '@/model/records';

import { getReviewFacts, type ReviewFacts, type ReviewParams } from './reviewFacts';
import { listCharges, listCredits, type ReviewSection } from './reviewSections';

export enum TermsAndRules {
  TravelCreditInformation = 'travelCreditInformation',
  FareRules = 'fareRules',
  ConditionOfCarriage = 'conditionsOfCarriage',
  CancellationTerms = 'cancellationTerms',
}

/** The charges for one direction, or the credits for both directions. */
export interface ReviewCategory {
  title: TextKey;
  isReturn?: boolean;
  flight?: ChangeFlightCardModel;
  section?: ReviewSection;
}

/** Everything that the page shows. */
export function getReview(params: ReviewParams) {
  const facts = getReviewFacts(params);
  const { booking, amountDue, isFlightChanged, isRefundedToCards } = facts;
  const sign = signOfAmount(amountDue);
  const categories = listCategories(params, facts);
  return {
    ...facts,
    categories,
    terms: listTerms(facts),
    /** The points that are refunded. */
    totalPoints: arePointsReturned(facts) ? booking.breakdown?.pointsBalanceDue : undefined,
    hasCreditInfo: isFlightChanged && !isRefundedToCards && sign < 0,
    buttonTitle: getButtonTitle(params.flowType, sign, isFlightChanged),
  };
}

const getButtonTitle = (
  flowType: PaymentFlowType,
  sign: number,
  isFlightChanged: boolean,
): TextKey => {
  if (sign > 0) return 'paymentReview.summaryCart.pay.cta';
  return isFlightChanged || flowType === PaymentFlowType.CancelFlight
    ? 'paymentReview.summaryCart.finalize.cta'
    : 'paymentReview.summaryCart.done.cta';
};

function listCategories(params: ReviewParams, facts: ReviewFacts): ReviewCategory[] {
  const { settledBooking = facts.originalBooking } = params;
  const journeys = getJourneysFeeBreakDown(facts.booking, {
    committedSnapshot: settledBooking,
    cancelledJourneyKeys: listCancelledJourneyKeys(facts, settledBooking),
  });
  const [departure, ...others] = journeys;
  const categories: ReviewCategory[] = [
    {
      title: 'paymentReview.subheading.departureCharges',
      flight: params.departureFlight,
      section: listCharges(departure ? [departure] : []),
    },
    {
      title: 'paymentReview.subheading.returnCharges',
      isReturn: true,
      flight: params.returnFlight,
      section: listCharges(others),
    },
    {
      title: `paymentReview.subheading.${facts.isRefundedToCards ? 'refund' : 'credits'}`,
      section: areCreditsHidden(facts)
        ? undefined
        : listCredits(journeys, listReturnedPoints(facts)),
    },
  ];
  return categories.filter(({ flight, section }) => flight || section);
}

/**
 * If an earlier change is still unpaid, the cancelled journeys have other keys in the settled booking. So this finds these keys by
 * the position of the journeys.
 */
const listCancelledJourneyKeys = (facts: ReviewFacts, settledBooking: Booking): string[] =>
  facts.originalBooking.journeys.flatMap(({ journeyKey = '' }, place) =>
    facts.cancelledJourneyKeys.includes(journeyKey)
      ? (settledBooking.journeys[place]?.journeyKey ?? [])
      : [],
  );

/**
 * For a Brevan Pass or a staff fare, credits are hidden if no money is due or refunded. The terms explain what the traveller gets
 * back.
 */
const areCreditsHidden = ({ isBrevanPass, isStaffTravel, amountDue }: ReviewFacts): boolean =>
  (isBrevanPass || isStaffTravel) && signOfAmount(amountDue) === 0;

const arePointsReturned = ({ booking, isFlightCancelled, isFlightChanged }: ReviewFacts): boolean =>
  isFlightCancelled && !isFlightChanged && !!booking.breakdown?.pointsBalanceDue;

/** The refunded points of each journey. */
function listReturnedPoints(facts: ReviewFacts): (number | undefined)[] {
  const { originalBooking, cancelledJourneyKeys } = facts;
  return originalBooking.journeys.map(({ journeyKey = '' }) =>
    arePointsReturned(facts) && cancelledJourneyKeys.includes(journeyKey)
      ? originalBooking.breakdown?.journeys[journeyKey]?.totalPoints
      : undefined,
  );
}

function listTerms(facts: ReviewFacts): TermsAndRules[] {
  const { isFlightCancelled, isFlightChanged, isRefundedToCards } = facts;
  const terms: [TermsAndRules, boolean][] = [
    [TermsAndRules.TravelCreditInformation, isFlightCancelled && !isRefundedToCards],
    [TermsAndRules.FareRules, isFlightChanged],
    [TermsAndRules.ConditionOfCarriage, isFlightChanged],
    [TermsAndRules.CancellationTerms, facts.isBrevanPass || facts.isStaffTravel],
  ];
  return terms.flatMap(([term, isShown]) => (isShown ? term : []));
}
