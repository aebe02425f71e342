/*
 * Checks which bags count as added since the booking was saved, and which SSR keys are returned
 * for removing them. makeTrip builds a saved and a current booking from lists of SSRs by journey,
 * and the functions compare the two. The last test builds its booking by hand, because it needs
 * fees and a second passenger.
 */
import {
  makeBooking,
  makeJourney,
  makePassenger,
  makePassengerFee,
  makePassengerSegment,
  makeSegment,
} from '../../../tests/support/bookings';
import { ChargeType } from '../enumerations/charges';
import type { PassengerSegmentPassengerSsr } from '../records/bookingJourney';
import { getBagKeysToRemove, getPaidBagKeysToRemove, hasSameBagSelection } from './unsavedBags';

type Ssrs = Record<string, PassengerSegmentPassengerSsr[]>;

/** One passenger, with the given SSRs on all flights of each journey. */
const makeTrip = (ssrs: Ssrs) =>
  makeBooking({
    passengers: [makePassenger({ passengerKey: 'P-1' })],
    journeys: Object.entries(ssrs).map(([journeyKey, held]) => {
      // The same flight is used twice below, yet the expected keys name each bag once: a bag is
      // removed for the journey, not for each flight.
      const flight = makeSegment({
        passengerSegment: [makePassengerSegment({ passengerKey: 'P-1', ssrs: held })],
      });
      return makeJourney({ journeyKey, segments: [flight, flight] });
    }),
  });

const FIRST = { ssrCode: '1BAG', ssrKey: 'first' };
const SECOND = { ssrCode: '2BAG', ssrKey: 'second' };
const CARRY_ON = { ssrCode: 'BDL', ssrKey: 'carry-on' };
/**
 * Has the same code as FIRST, so only `inBundle` can keep it out of the result.
 */
const OF_BUNDLE = { ssrCode: '1BAG', ssrKey: 'of bundle', inBundle: true };
const CAT = { ssrCode: 'PETC', ssrKey: 'cat' };

// In the last case the saved bag reappears under another journey key and SSR key. It still counts
// as saved, so nothing can be removed.
test.each<[string, before: Ssrs, now: Ssrs, keys: string[]]>([
  ['nothing', { out: [FIRST], back: [] }, { out: [FIRST], back: [] }, []],
  ['a second bag', { out: [FIRST] }, { out: [FIRST, SECOND] }, ['second']],
  [
    'bags on both journeys',
    { out: [], back: [] },
    { out: [CARRY_ON], back: [FIRST] },
    ['carry-on', 'first'],
  ],
  ['a bundle and a cat', { out: [] }, { out: [OF_BUNDLE, CAT] }, []],
  ['a bag in addition to a bundle', { out: [] }, { out: [OF_BUNDLE, SECOND] }, ['second']],
  ['new flights, but no bags', { out: [FIRST] }, { later: [{ ...FIRST, ssrKey: 'moved' }] }, []],
])('which bags can be removed after the traveller has added %s', (_what, before, now, keys) => {
  const snapshot = { committedSnapshot: makeTrip(before) };
  expect(getBagKeysToRemove(makeTrip(now), snapshot)).toEqual(keys);
  // Holds because every SSR here has a key. A bag without one would count as added, but
  // getBagKeysToRemove would leave it out.
  expect(hasSameBagSelection(makeTrip(now), snapshot)).toBe(keys.length === 0);
});

test('a passenger who does not check in loses unpaid bags, and keeps free ones', () => {
  const flightReference = 'flight';
  // Only fees with `isConfirming` are matched to added bags, so without it no bag would have a
  // price and none would be returned.
  const charge = (ssrCode: string, amount: number) =>
    makePassengerFee({
      ssrCode,
      flightReference,
      isConfirming: true,
      serviceCharges: [{ type: ChargeType.ServiceCharge, amount }],
    });
  // The fee of 0 is not above zero, so the first bag is kept. The fee of 50 makes the second one
  // removable.
  const fees = [charge('1BAG', 0), charge('2BAG', 50)];
  const ssrs = [FIRST, SECOND];
  const passengerSegments = ['P-1', 'P-2'].map(passengerKey =>
    makePassengerSegment({ passengerKey, ssrs }),
  );
  const flight = makeSegment({ flightReference, passengerSegment: passengerSegments });
  const booking = makeBooking({
    passengers: passengerSegments.map(({ passengerKey }) => makePassenger({ passengerKey, fees })),
    journeys: [makeJourney({ journeyKey: 'out', segments: [flight] })],
  });
  const snapshot = { committedSnapshot: makeTrip({ out: [] }) };
  // Both passengers hold the same SSR keys, so `second` would appear twice if the bags of `P-2`
  // were not filtered out.
  expect(getPaidBagKeysToRemove(booking, snapshot, ['P-1'])).toEqual(['second']);
});
