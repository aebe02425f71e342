/** @jest-environment node */
import { createWorld } from '../createWorld';
import { getBalance } from './amounts';
import { cancelJourney, changeJourney } from './changes';
import { requireFound } from './find';
import { getJourneyFlights } from './journeys';
import { disrupt, flightReference, getFlight, getFlightKey } from './schedule';
import { openSession, retrieveBooking } from './session';
import { removeSsr } from './ssrs';
import { addDays } from './time';

const FEE_IN_ADVANCE = 113;
const FEE_ON_THE_DAY = 169.5;
const BAG = 40.68;

interface Move {
  productClass?: string;
  /** Seats that other travellers have bought on the new flight. */
  soldSeats?: string[];
}

function getStoryBooking(recordLocator: string) {
  const world = createWorld();
  const session = openSession(world, null);
  const booking = retrieveBooking(
    session,
    requireFound(world.bookings.get(recordLocator), 'Booking'),
  );
  const [journey] = booking.journeys;
  const [flight] = journey ? getJourneyFlights(world.schedule, journey) : [];
  if (!journey || !flight) throw new Error(`The story ${recordLocator} is gone`);

  const fare = journey.segments[0]?.fares[0]?.productClass ?? '';
  const moveBy = (days: number, { productClass = fare, soldSeats = [] }: Move = {}) => {
    const date = addDays(flight.departure, days);
    const later = getFlight(world.schedule, getFlightKey(flight.carrierCode + flight.number, date));
    disrupt(world.schedule, later, { soldSeats });
    changeJourney(world, session, booking, journey, {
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
  ['to another day, shortly before departure', 'ONTIME', 2, FEE_IN_ADVANCE],
  ['after a long delay', 'DELAYS', 2, 0],
  ['after a cancellation', 'CANCEL', 2, 0],
  ['when a storm is coming', 'STORMY', 2, 0],
  ['to a date long after the cancelled flight', 'CANCEL', 20, FEE_IN_ADVANCE],
])('the fee is correct for a change %s', (_when, recordLocator, days, fee) => {
  const { booking, moveBy } = getStoryBooking(recordLocator);
  moveBy(days);
  expect(getBalance(booking).balanceDue).toBe(fee);
});

test.each([
  ['a later flight', 2],
  ['another fare on the same flight', 0],
])('a bag moves to %s with its fee, and can be removed there', (_where, days) => {
  const { booking, moveBy } = getStoryBooking('UNPAID');
  moveBy(days);
  expect(getBalance(booking).balanceDue).toBeCloseTo(BAG + FEE_IN_ADVANCE);
  const [bag] = booking.journeys[0]?.segments[0]?.passengers[0]?.ssrs ?? [];
  removeSsr(booking, bag?.ssrKey ?? '');
  expect(getBalance(booking).balanceDue).toBe(FEE_IN_ADVANCE);
});

test.each([
  ['another day', 2, FEE_IN_ADVANCE],
  ['another fare on the same flight', 0, FEE_ON_THE_DAY],
])('infants and special services move to %s', (_where, days, fee) => {
  const { booking, moveBy } = getStoryBooking('FAMILY');
  const { key } = moveBy(days);
  const [segment] = booking.journeys[0]?.segments ?? [];
  expect(segment?.passengers.map(({ ssrs }) => ssrs.map(({ code }) => code))).toEqual([
    ['INF'],
    [],
    ['MEDA'],
  ]);
  expect(booking.passengers[0]?.infant?.fees).toMatchObject([
    { flightReference: flightReference(key) },
  ]);
  expect(getBalance(booking).balanceDue).toBeCloseTo(3 * fee);
});

test.each<[string, Move, (string | undefined)[], number[]]>([
  ['with their fees', {}, ['20A', '20B'], [14, 14]],
  ['free of charge if the new fare includes them', { productClass: 'FL' }, ['20A', '20B'], [0, 0]],
  ['unless another booking has them there', { soldSeats: ['20A'] }, [undefined, '20B'], [14]],
])('seats move to the new flight %s', (_how, move, seats, fees) => {
  const { booking, moveBy } = getStoryBooking('FAMILY');
  moveBy(2, move);
  const [parent, child] = booking.journeys[0]?.segments[0]?.passengers ?? [];
  expect([parent, child].map(it => it?.seat?.designator)).toEqual(seats);
  const paid = booking.passengers.flatMap(it => it.fees).filter(({ type }) => type === 'SeatFee');
  expect(paid.map(({ charges }) => charges[0]?.amount)).toEqual(fees);
});

test.each([
  ['a traveller', 'ONEWAY', FEE_IN_ADVANCE],
  ['a traveller whose flight the airline has cancelled', 'CANCEL', 0],
])('%s who cancels is owed the price, less any cancellation fee', (_who, recordLocator, fee) => {
  const { booking, cancel } = getStoryBooking(recordLocator);
  const paid = booking.payments[0]?.amount ?? 0;
  cancel();
  expect(booking.journeys).toEqual([]);
  expect(getBalance(booking).balanceDue).toBeCloseTo(fee - paid);
});
