/*
 * Times the calculation of the shopping cart for a very large booking, beside a structured clone
 * of that booking. The same booking is built twice, once without fees as the committed state and
 * once with unpaid extras, and `getCart` receives both. No browser or sandbox takes part: the
 * records come from the test helpers, and the work is timed directly in this process.
 */
import { getCart } from '../../src/model/cart';
import { ChargeType, ShoppingCartType } from '../../src/model/enumerations';
import type { Booking, PassengerFee, ServiceCharge } from '../../src/model/records';
import {
  makeBooking,
  makeJourney,
  makePassenger,
  makePassengerFee,
  makePassengerSegment,
  makeSegment,
} from '../../tests/support/bookings';
import { type Figure, median } from './figure';

const ROUNDS = 200;

/** The most passengers that a booking can have, with a connection in both directions. */
const PASSENGER_KEYS = Array.from({ length: 9 }, (_, index) => `P-${index + 1}`);
const JOURNEYS = [
  { journeyKey: 'out', flights: ['20300502 QB101', '20300502 QB162'] },
  { journeyKey: 'back', flights: ['20300509 QB163', '20300509 QB102'] },
];

/** Measures the cart after every passenger has chosen a seat on each flight and two bags on each journey. */
export async function measureCart(): Promise<Figure[]> {
  // The snapshot has no fees, so all extras are new in comparison. There are 8 for each of the 9
  // passengers, which makes 72 fees with 144 charges.
  const snapshot = { committedSnapshot: makeLargestBooking() };
  const booking = makeLargestBooking(makeExtras);
  const shoppingCartType = ShoppingCartType.BookingManagement;

  const times: Record<'ours' | 'yardstick', number[]> = { ours: [], yardstick: [] };
  for (let round = 0; round < ROUNDS; round++) {
    // A clone visits every record once, so the yardstick grows with the booking. It alternates
    // with the cart, so both meet the same conditions.
    times.yardstick.push(time(() => structuredClone(booking)));
    times.ours.push(time(() => getCart({ booking, snapshot, shoppingCartType })));
  }
  return [
    {
      name: 'Cart of the largest booking, beside a copy of the booking',
      ours: median(times.ours),
      yardstick: median(times.yardstick),
      unit: 'µs',
    },
  ];
}

/**
 * Turns milliseconds into microseconds. The work has to be synchronous, because a promise would
 * not be awaited.
 */
function time(work: () => unknown): number {
  const start = performance.now();
  work();
  return (performance.now() - start) * 1000;
}

/**
 * `makeFees` is called once for each passenger, so no two passengers share fee objects. By default
 * there are no fees.
 */
function makeLargestBooking(makeFees: () => PassengerFee[] = () => []): Booking {
  return makeBooking({
    journeys: JOURNEYS.map(({ journeyKey, flights }) =>
      makeJourney({ journeyKey, segments: flights.map(makeFlight) }),
    ),
    passengers: PASSENGER_KEYS.map(passengerKey =>
      makePassenger({ passengerKey, passengerTypeCode: 'ADT', fees: makeFees() }),
    ),
  });
}

/**
 * Every passenger has both bags on every flight, although the fees below charge them only once per
 * journey.
 */
const makeFlight = (flightReference: string) =>
  makeSegment({
    flightReference,
    fares: [{ passengerFares: [{ passengerType: 'ADT', serviceCharges: makeFare() }] }],
    passengerSegment: PASSENGER_KEYS.map(passengerKey =>
      makePassengerSegment({ passengerKey, ssrs: [{ ssrCode: '1BAG' }, { ssrCode: '2BAG' }] }),
    ),
  });

/**
 * One fare comes to 240 + 5 × 12.5 = 302.5 for each flight.
 */
const makeFare = () => [
  makeCharge(ChargeType.FarePrice, '', 240),
  ...['NAV', 'CA', 'SQ', 'XG', 'RC'].map(code => makeCharge(ChargeType.Tax, code, 12.5)),
];

/**
 * Seats are charged on both flights of a journey, bags only on the first. That makes four fees per
 * journey and eight per passenger.
 */
const makeExtras = () =>
  JOURNEYS.flatMap(({ flights: [first, onward] }) => [
    makeFee('SET', first),
    makeFee('SET', onward),
    makeFee('1BG', first),
    makeFee('2BG', first),
  ]);

/**
 * With 4.68 of tax, which is 13% of 36, each fee comes to 40.68.
 */
const makeFee = (code: string, flightReference?: string) =>
  makePassengerFee({
    code,
    flightReference,
    isConfirming: true,
    serviceCharges: [
      makeCharge(ChargeType.ServiceCharge, code, 36),
      makeCharge(ChargeType.Tax, 'HST', 4.68),
    ],
  });

/**
 * The foreign amount equals the amount, since both are in Canadian dollars.
 */
const makeCharge = (type: ChargeType, code: string, amount: number): ServiceCharge => ({
  type,
  code,
  amount,
  currencyCode: 'CAD',
  foreignAmount: amount,
  foreignCurrencyCode: 'CAD',
});
