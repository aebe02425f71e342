/*
 * Checks the charges and credits that the fee breakdown and the cart list for each journey. The
 * table runs a booking before and after one change through the breakdown, and the last test covers
 * fees and items that are not saved yet. The helpers derive keys from their arguments, so equal
 * arguments in both bookings stand for the same flight or fee. Results are reduced to short
 * strings such as `Seats -14` before they are compared.
 */
import {
  makeBooking,
  makeJourney,
  makePassenger,
  makePassengerFee,
  makeSegment,
} from '../../../tests/support/bookings';
import { ChargeType, FeeCategory } from '../enumerations/charges';
import type { PassengerFee } from '../records/bookingPassenger';
import type { ServiceCharge } from '../records/serviceCharge';
import type { PriceDetails, ShoppingCartJourney } from '../records/shoppingCart';
import { getJourneysFeeBreakDown, getShoppingCartJourneys } from './journeySections';
import { getPriceTotalAmount } from './priceDetails';

/** All flights are on the same day. */
const referenceOf = (flight: number) => `20300502 QB${flight}`;

/**
 * The journey key decides how fares are compared. With `J-1` in both bookings only differences are
 * listed, while `J-2` in place of `J-1` charges the new fares and credits the old ones in full.
 */
const fly = (flight: number, fares: readonly ServiceCharge[] = []) =>
  makeJourney({
    journeyKey: `J-${flight}`,
    segments: [
      makeSegment({
        flightReference: referenceOf(flight),
        fares: [{ passengerFares: [{ passengerType: 'ADT', serviceCharges: [...fares] }] }],
      }),
    ],
  });

const charge = (type: ChargeType, amount: number, code = ''): ServiceCharge => ({
  type,
  amount,
  code,
});
const fare = (amount: number) => charge(ChargeType.FarePrice, amount);
const promotion = (amount: number) => charge(ChargeType.PromotionDiscount, amount, 'SALE');

/**
 * The key comes from the code and the amount, so the same call in both bookings gives one
 * unchanged fee. A case that varies the price of a fee must pass its own `passengerFeeKey`, or the
 * fee would count as one removed and another added.
 */
const fee = (code: string, amount: number, parts: Partial<PassengerFee> = {}) =>
  makePassengerFee({
    code,
    passengerFeeKey: `${code} ${amount}`,
    serviceCharges: [charge(ChargeType.ServiceCharge, amount, code)],
    ...parts,
  });
const onFlight = (flight: number) => ({ flightReference: referenceOf(flight) });
/**
 * A confirmed fee is matched to a journey by its flight reference alone. Without `isConfirmed`, a
 * change fee can also be matched by the replaced flight or by its note.
 */
const paidOn = (flight: number) => ({ ...onFlight(flight), isConfirmed: true });

/**
 * There is one passenger of the type that `fly` uses, so each fare line counts once. Without such
 * a passenger, the fares would be left out.
 */
const book = (journeys: ReturnType<typeof fly>[], fees: PassengerFee[] = []) =>
  makeBooking({
    journeys,
    passengers: [makePassenger({ passengerKey: 'P-1', passengerTypeCode: 'ADT', fees })],
  });

const totalOf = ({ type, children }: PriceDetails) =>
  `${type} ${children.reduce((sum, price) => sum + getPriceTotalAmount(price), 0)}`;
const summarize = ({ charges, credits }: ShoppingCartJourney) => ({
  charges: charges.map(totalOf),
  credits: credits.map(totalOf),
});
/**
 * The breakdown keeps a journey without changes, with two empty lists.
 */
const EMPTY_JOURNEY = { charges: [], credits: [] };

// In the first case the old fare is 80 - 20 = 60 and the new one 100 - 10 = 90; the included tax
// and the points do not count. The case with half a cent relies on 0.1 + 0.2 being slightly more
// than 0.3 in floating point. When the traveller changes back, the fee of 60 refers to flight 2,
// which only the saved journey still has. In the same-day case, flight 12 must not match, although
// `QB12` is the start of `QB123`.
test.each([
  {
    change: 'a flight with a promotion replaces one that had a discount',
    before: book([fly(1, [fare(80), charge(ChargeType.Discount, 20)])]),
    after: book([
      fly(2, [
        fare(100),
        promotion(10),
        charge(ChargeType.IncludedTax, 5, 'GST'),
        charge(ChargeType.FarePoints, 7500),
        charge(ChargeType.DiscountPoints, 500),
      ]),
    ]),
    expected: [
      { charges: ['AirTransportationCharges 90'], credits: ['AirTransportationCharges -60'] },
    ],
  },
  {
    change: 'a promotion is lost on the same flight',
    before: book([fly(1, [fare(100), promotion(10)])]),
    after: book([fly(1, [fare(100)])]),
    expected: [{ charges: ['AirTransportationCharges 10'], credits: [] }],
  },
  {
    change: 'amounts differ by less than half a cent',
    before: book(
      [fly(1, [charge(ChargeType.Tax, 0.3, 'GST')])],
      [fee('SET', 0.3, { ...paidOn(1), passengerFeeKey: 'seat' })],
    ),
    after: book(
      [fly(1, [charge(ChargeType.Tax, 0.1 + 0.2, 'GST')])],
      [fee('SET', 0.1 + 0.2, { ...paidOn(1), passengerFeeKey: 'seat' })],
    ),
    expected: [EMPTY_JOURNEY],
  },
  {
    change: 'the flight stays, but its fare is changed for a fee',
    before: book([fly(1, [fare(80)])]),
    after: book([fly(1, [fare(100)])], [fee('CHGE', 50, onFlight(1))]),
    expected: [
      { charges: ['ChangeCancellationFees 50', 'AirTransportationCharges 20'], credits: [] },
    ],
  },
  {
    change: 'a paid bag moves to the new flight, but the paid seat does not',
    before: book([fly(1)], [fee('1BG', 36, paidOn(1)), fee('SET', 14, paidOn(1))]),
    after: book([fly(2)], [fee('1BG', 36, paidOn(2))]),
    expected: [{ charges: [], credits: ['Seats -14'] }],
  },
  {
    change:
      'the traveller changes back to their first flight, and has already paid for the first change',
    before: book([fly(2)], [fee('CHGE', 50, paidOn(1))]),
    after: book([fly(1)], [fee('CHGE', 50, paidOn(1)), fee('CHGE', 60, onFlight(2))]),
    expected: [{ charges: ['ChangeCancellationFees 60'], credits: [] }],
  },
  {
    change: 'a same-day change fee is for flight 123, and flight 12 leaves on the same day',
    before: book([fly(12), fly(7)]),
    after: book(
      [fly(12), fly(123)],
      [fee('STDBY', 75, { note: 'QB123 05/02/2030 YUL-YYZ', isConfirmed: false })],
    ),
    expected: [EMPTY_JOURNEY, { charges: ['ChangeCancellationFees 75'], credits: [] }],
  },
  {
    change: 'the first of two journeys is cancelled',
    before: book([fly(1, [fare(80)]), fly(2, [fare(90)])], [fee('SET', 14, paidOn(2))]),
    after: book([fly(2, [fare(90)])], [fee('SET', 14, paidOn(2)), fee('CXL', 50, onFlight(1))]),
    cancelled: ['J-1'],
    expected: [
      { charges: ['ChangeCancellationFees 50'], credits: ['AirTransportationCharges -80'] },
      EMPTY_JOURNEY,
    ],
  },
])('charges and credits when $change', ({ before, after, cancelled, expected }) => {
  // `cancelled` is undefined in most cases, and the journeys are then paired purely by their
  // order.
  const journeys = getJourneysFeeBreakDown(after, {
    committedSnapshot: before,
    cancelledJourneyKeys: cancelled,
  });
  expect(journeys.map(summarize)).toEqual(expected);
});

test('a cart lists unsaved fees and items, and leaves out journeys without them', () => {
  const booking = book(
    [fly(1, [fare(80)]), fly(2, [fare(90)])],
    [fee('SET', 14, paidOn(1)), fee('BB02', 62, { ...onFlight(2), isConfirming: true })],
  );
  // The snapshot has no passengers, so a full comparison would list the paid seat as new.
  // `onlyUnconfirmedFees` skips that comparison and leaves just the bundle. The fares are the same
  // on both sides and cancel out.
  const journeys = getShoppingCartJourneys({
    booking,
    snapshot: { committedSnapshot: { ...booking, passengers: [] } },
    feeCategories: [FeeCategory.All],
    onlyUnconfirmedFees: true,
    unsavedItems: [
      { journeyKey: 'J-2', ssrCode: 'PETC', amount: 70, count: 1 },
      { journeyKey: 'J-2', ssrCode: '1BAG', amount: 36, count: 2 },
    ],
  });
  // The bags, 2 × 36 = 72, come before the other items, although the request lists them last.
  expect(journeys.map(summarize)).toEqual([
    { charges: ['Bundles 62', 'UnconfirmedBaggage 72', 'UnconfirmedOtherItems 70'], credits: [] },
  ]);
  // The position is taken before empty journeys are dropped, so J-2 is not the departing journey
  // even though it is now the first in the list.
  expect(journeys[0]).toMatchObject({ journeyKey: 'J-2', isDepartingJourney: false });
  expect(journeys[0]?.bundleCharges.map(totalOf)).toEqual(['Bundles 62']);
});
