import {
  BookingPaymentStatus,
  ChangeOptionEnum,
  ChargeType,
  PaymentFlowType,
} from '@/model/enumerations';
import type { BookingPayment } from '@/model/records';

import {
  makeBooking,
  makeJourney,
  makePassenger,
  makePayment,
  makeSegment,
} from '../../../../tests/support/bookings';
import { makeBusinessRules } from '../../../../tests/support/businessRules';
import { getCancellationOutcome } from './getCancellationOutcome';
import { getReview } from './getReview';

const { Approved, Declined, Pending } = BookingPaymentStatus;
const { Change, Cancel } = ChangeOptionEnum;
const { CheckIn, ChangeFlight, CancelFlight, ManageBooking } = PaymentFlowType;

interface Story {
  flowType?: PaymentFlowType;
  due: number;
  /** For the way out and the way back. */
  choices?: ChangeOptionEnum[];
  /** How many journeys are left. */
  left?: number;
  rules?: { isEligibleForCreditCardRefund?: boolean; showContactTravelAgency?: boolean };
  isStaffTravel?: boolean;
  isDisrupted?: boolean;
  payments?: BookingPayment[];
}

const KEYS = ['OUT', 'BACK'];
const POINTS = { OUT: { totalPoints: 300 }, BACK: { totalPoints: 200 } };

function review(story: Story) {
  const { flowType = CancelFlight, due, choices = [], left = 2, rules } = story;
  const { payments = [paid] } = story;
  const journeys = KEYS.map(journeyKey => makeJourney({ journeyKey }));
  const breakdown = { totalPoints: 500, journeys: POINTS };
  const businessRules = makeBusinessRules([{ isIROP: story.isDisrupted ?? false }]);
  Object.assign(businessRules.result.accessRules, rules);
  businessRules.result.accessRules.bookingDetails.isStaffTravelConfirmed =
    story.isStaffTravel ?? false;
  return getReview({
    flowType,
    businessRules,
    originalBooking: makeBooking({ journeys, breakdown }),
    booking: makeBooking({
      journeys: journeys.slice(0, left),
      breakdown: { ...breakdown, balanceDue: due, pointsBalanceDue: -500 },
      payments,
    }),
    changeOptions: Object.fromEntries(KEYS.map((key, place) => [key, choices[place] ?? 0])),
  });
}

const paid = makePayment('paid', 90);
const refundable = { isEligibleForCreditCardRefund: true };
const byAgency = { showContactTravelAgency: true };
const CREDIT_TERMS = 'travelCreditInformation';
const FARE_TERMS = ['fareRules', 'conditionsOfCarriage'];

test.each<[string, Story, string, boolean, string[]]>([
  ['a bag at check-in', { flowType: CheckIn, due: 0.01 }, 'pay', false, []],
  ['an extra for nothing', { flowType: ManageBooking, due: 0.004 }, 'done', false, []],
  [
    'a bag of somebody who works here',
    { flowType: ManageBooking, due: 41, isStaffTravel: true },
    'pay',
    false,
    ['cancellationTerms'],
  ],
  [
    'a dearer flight',
    { flowType: ChangeFlight, due: 20, choices: [Change] },
    'pay',
    false,
    FARE_TERMS,
  ],
  [
    'a cheaper one, after a cancellation by the airline',
    { flowType: ChangeFlight, due: -20, choices: [Change], rules: byAgency, isDisrupted: true },
    'finalize',
    true,
    FARE_TERMS,
  ],
  [
    'half of a refundable trip given up',
    { due: -90, choices: [0, Cancel], left: 1, rules: refundable },
    'finalize',
    false,
    [CREDIT_TERMS],
  ],
  [
    'all of it',
    { due: -90, choices: [Cancel, Cancel], left: 0, rules: refundable },
    'finalize',
    true,
    [],
  ],
  [
    'the rest of it, when an earlier credit has used up what the card paid',
    {
      due: -90,
      choices: [Cancel],
      left: 0,
      rules: refundable,
      payments: [makePayment('voucher', 100, Approved, 'VO'), paid, makePayment('back', -90)],
    },
    'finalize',
    false,
    [CREDIT_TERMS],
  ],
  [
    'one flight given up and the other one changed',
    { flowType: ChangeFlight, due: 0, choices: [Cancel, Change], left: 1, rules: refundable },
    'finalize',
    false,
    [CREDIT_TERMS, ...FARE_TERMS],
  ],
])('%s', (_what, story, button, isRefundedToCards, terms) => {
  expect(review(story)).toMatchObject({
    buttonTitle: `paymentReview.summaryCart.${button}.cta`,
    isRefundedToCards,
    terms,
  });
});

/** With one flight for each of the fares. */
const book = (...fares: number[]) =>
  makeBooking({
    passengers: [makePassenger({ passengerTypeCode: 'ADT' })],
    journeys: fares.map(amount => {
      const serviceCharges = [{ type: ChargeType.FarePrice, amount }];
      const passengerFares = [{ passengerType: 'ADT', serviceCharges }];
      const segments = [makeSegment({ fares: [{ passengerFares }] })];
      return makeJourney({ journeyKey: `J-${amount}`, segments });
    }),
  });

test('both new flights are charged, and both old ones credited', () => {
  const { categories } = getReview({
    flowType: ChangeFlight,
    originalBooking: book(80, 70),
    booking: book(100, 95),
    changeOptions: { 'J-80': Change, 'J-70': Change },
  });
  expect(categories.map(({ section }) => section?.subtotal)).toEqual([100, 95, -150]);
});

test('a flight that had taken the place of a paid one, and was never paid, brings back the paid one', () => {
  const { categories } = getReview({
    flowType: CancelFlight,
    settledBooking: book(80, 90),
    originalBooking: book(100, 90),
    booking: book(90),
    changeOptions: { 'J-100': Cancel },
  });
  const credits = categories.flatMap(({ section }) => section?.subCategories ?? []);
  expect(credits).toMatchObject([{ name: 'Departing flight', subtotal: -80 }]);
});

test('without a booking there is nothing to show', () => {
  expect(getReview({ flowType: ManageBooking })).toMatchObject({
    categories: [],
    terms: [],
    amountDue: 0,
  });
});

test.each([
  ['every card has taken its refund', [Approved, Approved], 0, true],
  ['one card has refused it', [Approved, Declined], -40, false],
  ['a refund is still under way', [Approved, Pending], 0, false],
  ['nobody knows of the refunds', [], -90, false],
])('after a cancellation, %s', (_what, statuses, balanceDue, isApproved) => {
  const cancelled = review({
    due: -90,
    choices: [Cancel, Cancel],
    left: 0,
    rules: refundable,
    payments: [paid],
  });
  const refunds = statuses.map((status, index) => makePayment(`back ${index}`, -45, status));
  const settled = makeBooking({
    breakdown: { balanceDue, totalPoints: 0, journeys: {} },
    payments: [paid, ...refunds],
  });
  expect(getCancellationOutcome(cancelled, settled)).toMatchObject({
    refundAmount: 90,
    refundPoints: 500,
    isTravelCredits: false,
    isApproved,
    paymentCardType: 'MC',
  });
});

test.each([
  ['the rest becomes a credit', 120.1, 70.1],
  ['there is no credit', 50, 0],
])('half of a trip is given up, a voucher comes back, and %s', (_what, owed, refundAmount) => {
  const payments = [makePayment('voucher', 50, Approved, 'VO'), paid];
  const cancelled = review({ due: -owed, choices: [Cancel], left: 1, payments });
  expect(getCancellationOutcome(cancelled, makeBooking({ payments: [paid] }))).toMatchObject({
    refundAmount,
    voucherAmount: 50,
    isTravelCredits: refundAmount > 0,
    isApproved: true,
  });
});

test.each([
  ['named for what it gets beside a voucher', [makePayment('back', -90)], 90, 'MC'],
  ['not named when only a voucher comes back', [], 0, undefined],
])('a card is %s', (_what, refunds, refundAmount, paymentCardType) => {
  const choices = [Cancel, Cancel];
  const payments = [makePayment('voucher', 50, Approved, 'VO'), paid];
  const due = -50 - refundAmount;
  const cancelled = review({ due, choices, left: 0, rules: refundable, payments });
  const settled = makeBooking({ payments: [paid, ...refunds] });
  const told = { refundAmount, isApproved: true, paymentCardType };
  expect(getCancellationOutcome(cancelled, settled)).toMatchObject(told);
});
