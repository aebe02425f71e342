/** @jest-environment node */
import { createWorld } from '../createWorld';
import { balanceOf } from './amounts';
import { cancelJourney, changeJourney } from './changes';
import { flightsOf } from './journeys';
import { findFlight, flightKeyOf, flightReference } from './schedule';
import { removeSsr } from './ssrs';
import { DAY, timeText } from './time';

const FEE_IN_ADVANCE = 113;
const FEE_ON_THE_DAY = 169.5;
const BAG = 40.68;

function bookingOf(recordLocator: string) {
  const world = createWorld();
  const booking = world.bookings.get(recordLocator);
  const [journey] = booking?.journeys ?? [];
  const [flight] = journey ? flightsOf(world.schedule, journey) : [];
  if (!booking || !journey || !flight) throw new Error(`The story ${recordLocator} is gone`);

  const moveBy = (days: number) => {
    const day = new Date(Date.parse(`${flight.departure}Z`) + days * DAY);
    const date = timeText(day).slice(0, 10);
    const later = findFlight(world.schedule, flightKeyOf(flight.carrierCode + flight.number, date));
    const productClass = journey.segments[0]?.fares[0]?.productClass ?? '';
    changeJourney(world, booking, journey, {
      flights: [later],
      productClass,
      restoresCabin: true,
    });
    return later;
  };
  return { booking, moveBy, cancel: () => cancelJourney(world, booking, journey) };
}

test.each([
  ['in advance', 'ONEWAY', 2, FEE_IN_ADVANCE],
  ['on the day of departure', 'ONTIME', 0, FEE_ON_THE_DAY],
  ['to another day shortly before', 'ONTIME', 2, FEE_IN_ADVANCE],
  ['after a long delay', 'DELAYS', 2, 0],
  ['after a cancellation', 'CANCEL', 2, 0],
  ['when a storm is coming', 'STORMY', 2, 0],
  ['long after a cancellation', 'CANCEL', 20, FEE_IN_ADVANCE],
])('a change %s costs its fee', (_when, recordLocator, days, fee) => {
  const { booking, moveBy } = bookingOf(recordLocator);
  moveBy(days);
  expect(balanceOf(booking).balanceDue).toBe(fee);
});

test.each([
  ['a later flight', 2],
  ['another fare on the same flight', 0],
])('a bag goes along to %s with its fee, and can be given back there', (_where, days) => {
  const { booking, moveBy } = bookingOf('UNPAID');
  moveBy(days);
  expect(balanceOf(booking).balanceDue).toBeCloseTo(BAG + FEE_IN_ADVANCE);
  const [bag] = booking.journeys[0]?.segments[0]?.passengers[0]?.ssrs ?? [];
  removeSsr(booking, bag?.ssrKey ?? '');
  expect(balanceOf(booking).balanceDue).toBe(FEE_IN_ADVANCE);
});

test.each([
  ['another day', 2, FEE_IN_ADVANCE],
  ['another fare on the same flight', 0, FEE_ON_THE_DAY],
])('infants and special services go along to %s, seats are credited', (_where, days, fee) => {
  const { booking, moveBy } = bookingOf('FAMILY');
  const { key } = moveBy(days);
  const [segment] = booking.journeys[0]?.segments ?? [];
  expect(segment?.passengers.map(({ ssrs }) => ssrs.map(({ code }) => code))).toEqual([
    ['INF'],
    [],
    ['MEDA'],
  ]);
  expect(segment?.passengers.every(({ seat }) => seat === null)).toBe(true);
  expect(booking.passengers[0]?.infant?.fees).toMatchObject([
    { flightReference: flightReference(key) },
  ]);
  expect(balanceOf(booking).balanceDue).toBeCloseTo(3 * fee - 2 * 15.82);
});

test.each([
  ['the traveller', 'ONEWAY', FEE_IN_ADVANCE],
  ['a traveller whose flight the airline cancelled', 'CANCEL', 0],
])('%s who cancels gets back what was paid, less a fee', (_who, recordLocator, fee) => {
  const { booking, cancel } = bookingOf(recordLocator);
  const paid = booking.payments[0]?.amount ?? 0;
  cancel();
  expect(booking.journeys).toEqual([]);
  expect(balanceOf(booking).balanceDue).toBeCloseTo(fee - paid);
});
