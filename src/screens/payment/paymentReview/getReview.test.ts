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
  /** For the outbound and the return flight. */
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
  ['an extra that costs nothing', { flowType: ManageBooking, due: 0.004 }, 'done', false, []],
  [
    'a bag of an employee',
    { flowType: ManageBooking, due: 41, isStaffTravel: true },
    'pay',
    false,
    ['cancellationTerms'],
  ],
  [
    'a more expensive flight',
    { flowType: ChangeFlight, due: 20, choices: [Change] },
    'pay',
    false,
    FARE_TERMS,
  ],
  [
    'a cheaper flight on a disrupted trip that a travel agency has sold',
    { flowType: ChangeFlight, due: -20, choices: [Change], rules: byAgency, isDisrupted: true },
    'finalize',
    true,
    FARE_TERMS,
  ],
  [
    'the cancellation of one flight of a refundable trip',
    { due: -90, choices: [0, Cancel], left: 1, rules: refundable },
    'finalize',
    false,
    [CREDIT_TERMS],
  ],
  [
    'the cancellation of all flights of a refundable trip',
    { due: -90, choices: [Cancel, Cancel], left: 0, rules: refundable },
    'finalize',
    true,
    [],
  ],
  [
    'the cancellation of the last flight, after an earlier refund of all that the card had paid',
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
    'the cancellation of one flight and a change of the other',
    { flowType: ChangeFlight, due: 0, choices: [Cancel, Change], left: 1, rules: refundable },
    'finalize',
    false,
    [CREDIT_TERMS, ...FARE_TERMS],
  ],
])(
  'the review shows the right button, refund and terms for %s',
  (_what, story, button, isRefundedToCards, terms) => {
    expect(review(story)).toMatchObject({
      buttonTitle: `paymentReview.summaryCart.${button}.cta`,
      isRefundedToCards,
      terms,
    });
  },
);

/** A booking with one flight for each fare. */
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

test('if a new flight is cancelled before it was paid, the paid flight that it has replaced is credited', () => {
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
  ['every card has accepted its refund', [Approved, Approved], 0, true],
  ['one card has declined its refund', [Approved, Declined], -40, false],
  ['a refund is not completed yet', [Approved, Pending], 0, false],
  ['no refund is listed yet', [], -90, false],
])(
  'after a cancellation, the refund has the right status if %s',
  (_what, statuses, balanceDue, isApproved) => {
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
  },
);

test.each([
  ['the rest becomes a credit', 120.1, 70.1],
  ['there is no rest', 50, 0],
])('when one flight is cancelled, a voucher is returned, and %s', (_what, owed, refundAmount) => {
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
  ['named if it gets a refund besides a voucher', [makePayment('back', -90)], 90, 'MC'],
  ['not named if only a voucher is returned', [], 0, undefined],
])('after a cancellation, the card is %s', (_what, refunds, refundAmount, paymentCardType) => {
  const choices = [Cancel, Cancel];
  const payments = [makePayment('voucher', 50, Approved, 'VO'), paid];
  const due = -50 - refundAmount;
  const cancelled = review({ due, choices, left: 0, rules: refundable, payments });
  const settled = makeBooking({ payments: [paid, ...refunds] });
  const told = { refundAmount, isApproved: true, paymentCardType };
  expect(getCancellationOutcome(cancelled, settled)).toMatchObject(told);
});
