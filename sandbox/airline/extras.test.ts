/** @jest-environment node */
import { createWorld } from '../createWorld';
import { getBalance } from './amounts';
import type { Booking, Segment } from './booking';
import { assignSeat, releaseSeat } from './seats';
import { addBundle, addSsr, getSsrKey, removeBundle, removeSsr, sellSsr } from './ssrs';

type Change = (booking: Booking, segment: Segment) => void;

/**
 * Each price is what the booking owes after `add` has run completely. Where `add` makes two
 * choices, it is the price of the second alone.
 */
const CHANGES: [name: string, price: number, add: Change, remove: Change][] = [
  [
    'a seat in place of another',
    15.82,
    (booking, segment) => {
      // The first seat is taken only to be replaced. If its fee stayed behind, the balance would
      // exceed 15.82.
      assignSeat(booking, segment, 'P-1', '7C');
      assignSeat(booking, segment, 'P-1', '20A');
    },
    (booking, segment) => releaseSeat(booking, segment, 'P-1'),
  ],
  [
    'a bag',
    40.68,
    (booking, segment) => addSsr(booking, segment, 'P-1', '1BAG'),
    (booking, segment) => removeSsr(booking, segment.passengers[0]?.ssrs[0]?.ssrKey ?? ''),
  ],
  [
    'a bundle in place of another',
    89.27,
    (booking, segment) => {
      addBundle(booking, segment, 'P-1', 'SB02');
      addBundle(booking, segment, 'P-1', 'SB04');
    },
    (booking, segment) => removeBundle(booking, segment, 'P-1'),
  ],
];

test.each(CHANGES)('the price of %s is due until it is removed', (_, price, add, remove) => {
  // A new world for each row keeps the changes of one case out of the next.
  const booking = createWorld().bookings.get('ONTIME');
  const segment = booking?.journeys[0]?.segments[0];
  if (!booking || !segment) throw new Error('The story ONTIME is gone');

  add(booking, segment);
  // The price is compared with the whole balance, so this story has to start with nothing due.
  expect(getBalance(booking).balanceDue).toBe(price);
  remove(booking, segment);
  expect(getBalance(booking).balanceDue).toBe(0);
  // An empty `ssrs` matches only an empty list, so services that came with a bundle must go with
  // it.
  expect(segment.passengers[0]).toMatchObject({ seat: null, ssrs: [], bundleCode: null });
});

test.each([
  ['that is already in a bundle', 'COUPLE', '1BAG', 'LimitExceeded'],
  ['for the cabin that is already in a bundle', 'COUPLE', 'BDL', 'LimitExceeded'],
  ['for a flight that has left', 'GOHOME', '1BAG', 'NotFound'],
  ['for a flight on which bags are sold out', 'BAGOUT', '1BAG', 'NotAvailable'],
  ['above the limit of the flight', 'TWOBAG', '3BAG', 'NotFound'],
])('a bag %s is not sold', (_bag, recordLocator, code, reason) => {
  const world = createWorld();
  const booking = world.bookings.get(recordLocator);
  // In BAGOUT, the case concerns the second journey.
  const journey = recordLocator === 'BAGOUT' ? booking?.journeys[1] : booking?.journeys[0];
  if (!booking || !journey) throw new Error(`The story ${recordLocator} is gone`);
  const sell = (wanted: string) =>
    sellSsr(world, booking, getSsrKey(journey.journeyKey, 'P-1', wanted));

  // The bundle goes on every segment, and 2BAG must still sell after it. This sale is outside the
  // `expect`, so a refusal here fails the test instead of passing for the expected one.
  if (recordLocator === 'COUPLE') {
    for (const segment of journey.segments) addBundle(booking, segment, 'P-1', 'BB05');
    sell('2BAG');
  }
  // The call is wrapped in a function so that `toThrow` can catch the refusal. A string argument
  // matches any message that contains it.
  expect(() => sell(code)).toThrow(`nsk:Ssr:${reason}`);
});
