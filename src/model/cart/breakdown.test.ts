/*
 * Checks the cart breakdown on small return trips, first without a snapshot and then against one.
 * makeTrip turns the parts of a case into a booking, and summarizeBreakdown flattens the resulting
 * lists into short strings. The expected strings follow the order in which collectLines builds its
 * lists: ancillaries, fares, others, taxes and fees, ignored. The cases with a snapshot first run
 * addSeatFeesToBooking, as getCart does by default, so they cover both steps together.
 */
import {
  makeBooking,
  makeJourney,
  makePassenger,
  makePassengerFee,
  makeSegment,
} from '../../../tests/support/bookings';
import { FeeType } from '../codes/fees';
import { ChargeType } from '../enumerations/charges';
import type { Booking, PassengerFee, ServiceCharge } from '../records';
import { type CartBreakdown, generateShoppingCartBreakdown } from './breakdown';
import { addSeatFeesToBooking } from './seatAdjustment';

const { Discount, FarePoints, FarePrice, IncludedTax, PromotionDiscount, Tax } = ChargeType;

/**
 * Discounts are passed as positive amounts here, too, because getAdjustedAmount negates them by
 * their type.
 */
const charge = (type: ChargeType | undefined, amount: number, code?: string): ServiceCharge => ({
  type,
  amount,
  code,
  currencyCode: 'CAD',
  foreignAmount: amount,
  foreignCurrencyCode: 'CAD',
});

/**
 * By default, a confirmed seat fee for the outbound flight with a single service charge. The parts
 * come last, so an explicit undefined clears a default, and given service charges replace the one
 * made from the amount.
 */
function makeFee(code: string, amount: number, parts: Partial<PassengerFee> = {}) {
  return makePassengerFee({
    code,
    type: FeeType.SeatFee,
    flightReference: 'out',
    isConfirmed: true,
    isConfirming: false,
    serviceCharges: [charge(ChargeType.ServiceCharge, amount, code)],
    ...parts,
  });
}
/**
 * Spread into a fee to mark it as added since the snapshot, instead of already confirmed.
 */
const isNew = { isConfirmed: false, isConfirming: true };

interface TripParts {
  /**
   * What one adult pays for the outbound flight. The breakdown repeats it for each adult.
   */
  fare?: ServiceCharge[];
  fees?: PassengerFee[];
  infantFees?: PassengerFee[];
  /**
   * Adults after the first pay the same fare but have no fees.
   */
  adults?: number;
}

/** A return trip. The fare is for the outbound journey, and the fees belong to the first passenger. */
function makeTrip({ fare = [], fees = [], infantFees = [], adults = 1 }: TripParts): Booking {
  const passengerFares = [{ passengerType: 'ADT', serviceCharges: fare }];
  return makeBooking({
    journeys: [
      makeJourney({
        journeyKey: 'OUT',
        segments: [makeSegment({ flightReference: 'out', fares: [{ passengerFares }] })],
      }),
      makeJourney({ journeyKey: 'BACK', segments: [makeSegment({ flightReference: 'back' })] }),
    ],
    passengers: Array.from({ length: adults }, (_, index) =>
      makePassenger({
        passengerKey: `P${index}`,
        passengerTypeCode: 'ADT',
        fees: index === 0 ? fees : [],
        infant: { fees: index === 0 ? infantFees : [], travelDocuments: [] },
      }),
    ),
  });
}

/** Such as "ancillaries SET 2 x 30". */
const summarizeBreakdown = (breakdown: CartBreakdown) =>
  Object.entries(breakdown).flatMap(([list, items]) =>
    items.map(({ feeCode = 'fare', amount, count }) =>
      [list.replace('Breakdown', ''), feeCode, count, 'x', Number(amount.toFixed(2))].join(' '),
    ),
  );

/**
 * Price and discount share a code, so they are merged into one price: 30 - 10 = 20.
 */
const discountedSeat = makeFee('SET', 30, {
  serviceCharges: [charge(ChargeType.ServiceCharge, 30, 'SET'), charge(Discount, 10, 'SET')],
});
/**
 * No price has the code P, so this discount stays a separate line of -10.
 */
const promotion = makeFee('SET', 30, {
  serviceCharges: [charge(ChargeType.ServiceCharge, 30, 'SET'), charge(PromotionDiscount, 10, 'P')],
});

// Two adults share one fare line because fares are grouped by passenger type, but GST and NEW
// appear twice because other lines are grouped by passenger. In the last case, PEN has no flight
// reference and so counts towards the first journey, while the seat for 99 belongs to no journey
// of the trip and is left out.
test.each<[string, TripParts, string[]]>([
  [
    'a fare for each passenger, with points and included taxes listed separately',
    {
      adults: 2,
      fare: [
        charge(FarePrice, 100),
        charge(FarePoints, 5000),
        charge(IncludedTax, 13, 'HST'),
        charge(Tax, 7, 'GST'),
        charge(undefined, 3, 'NEW'),
      ],
    },
    [
      'fares fare 2 x 100',
      ...['others NEW 1 x 3', 'others NEW 1 x 3'],
      ...['taxesAndFees GST 1 x 7', 'taxesAndFees GST 1 x 7'],
      ...['ignored fare 1 x 5000', 'ignored HST 1 x 13'],
      ...['ignored fare 1 x 5000', 'ignored HST 1 x 13'],
    ],
  ],
  [
    'a price less the discount with its code',
    { fees: [discountedSeat] },
    ['ancillaries SET 1 x 20'],
  ],
  [
    'a price, and separately a discount with another code',
    { fees: [promotion] },
    ['ancillaries SET 1 x 30', 'ancillaries P 1 x -10'],
  ],
  [
    'the fees for its flights, sorted into lists by type',
    {
      fees: [
        makeFee('SET', 25),
        makeFee('SET', 25, { flightReference: 'back' }),
        makeFee('PEN', 50, { flightReference: undefined, type: FeeType.PenaltyFee }),
        makeFee('ODD', 5, { type: undefined }),
        makeFee('SET', 99, { flightReference: 'earlier trip' }),
      ],
      infantFees: [
        makeFee('INF', 15, {
          serviceCharges: [charge(Tax, 15, 'INF'), charge(IncludedTax, 2, 'HST')],
        }),
      ],
    },
    [
      'ancillaries SET 2 x 25',
      'others ODD 1 x 5',
      'others INF 1 x 15',
      'taxesAndFees PEN 1 x 50',
      'ignored HST 1 x 2',
    ],
  ],
])('a new booking costs %s', (_what, trip, expected) => {
  // Without a snapshot, the whole trip is priced, and seat fees need no adjustment.
  expect(summarizeBreakdown(generateShoppingCartBreakdown(makeTrip(trip)))).toEqual(expected);
});

const paidSeat = makeFee('SET', 30, { passengerFeeKey: 'paid' });
/**
 * Replacing the paid seat with this one costs 45 - 30 = 15.
 */
const newSeat = makeFee('SET', 45, { ...isNew, passengerFeeKey: 'new' });
const onWayBack = { flightReference: 'back' };

// When the fare changes, 120 - 100 gives 20 and the missing tax gives -7. The missing discount is
// negated once as a removed charge and once more as a discount, so it adds 10. When one seat for
// 25 replaces seats for 25 and 40, 25 - 65 leaves -40.
test.each<[string, { before: TripParts; after: TripParts; expected: string[] }]>([
  [
    'amounts differ only by a rounding error',
    {
      before: {
        fare: [charge(FarePrice, 0.3), charge(Discount, 0.1, 'D')],
        fees: [discountedSeat, makeFee('BDL', 0.3)],
        infantFees: [makeFee('INF', 15), makeFee('INF', 20)],
      },
      after: {
        fare: [charge(FarePrice, 0.1 + 0.2), charge(Discount, 0.1, 'D')],
        fees: [discountedSeat, makeFee('BDL', 0.1 + 0.2)],
        infantFees: [makeFee('INF', 15), makeFee('INF', 20)],
      },
      expected: [],
    },
  ],
  [
    'the fare is higher, and its tax and discount are gone',
    {
      before: { fare: [charge(FarePrice, 100), charge(Tax, 7, 'GST'), charge(Discount, 10, 'D')] },
      after: { fare: [charge(FarePrice, 120)] },
      expected: ['fares fare 1 x 20', 'fares D 1 x 10', 'taxesAndFees GST 1 x -7'],
    },
  ],
  [
    "fees are removed, and an infant's fee is not credited",
    {
      before: { fees: [discountedSeat], infantFees: [makeFee('INF', 15)] },
      after: {},
      expected: ['ancillaries SET 1 x -20'],
    },
  ],
  [
    'one new seat replaces two, and costs as much as the first',
    {
      before: { fees: [makeFee('SET', 25), makeFee('SET', 40)] },
      after: { fees: [makeFee('SET', 25, { ...isNew, ...onWayBack })] },
      expected: ['ancillaries SET 1 x -40'],
    },
  ],
  [
    'a new seat and a bag are added, and the booking still has the paid seat',
    {
      before: { fees: [paidSeat] },
      after: { fees: [makeFee('1BG', 50, isNew), newSeat, paidSeat] },
      expected: ['ancillaries 1BG 1 x 50', 'ancillaries SET 1 x 15'],
    },
  ],
  [
    'a new seat has replaced the paid one in the booking',
    {
      before: { fees: [paidSeat] },
      after: { fees: [newSeat] },
      expected: ['ancillaries SET 1 x 15'],
    },
  ],
  [
    'a paid seat has moved to another flight',
    {
      before: { fees: [paidSeat] },
      after: { fees: [{ ...paidSeat, ...onWayBack }] },
      expected: [],
    },
  ],
])('with a snapshot, only changes are listed when %s', (_what, { before, after, expected }) => {
  const [committedSnapshot, booking] = [makeTrip(before), makeTrip(after)];
  // The seat step takes the earlier booking itself, while the breakdown takes it wrapped in an
  // object.
  const priced = addSeatFeesToBooking(booking, committedSnapshot);
  const breakdown = generateShoppingCartBreakdown(priced, { committedSnapshot });
  expect(summarizeBreakdown(breakdown)).toEqual(expected);
  // Pricing must leave its inputs as they were, so they are compared with the same trips built
  // anew.
  expect([committedSnapshot, booking]).toEqual([makeTrip(before), makeTrip(after)]);
});
