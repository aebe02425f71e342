/*
 * Checks how getPassengerBags derives bag counts, bundle flags and kinds of bags from the SSRs,
 * fees, fare and tiers of a booking. A case describes what one passenger holds now and, where it
 * matters, what was saved before. makeBookingWith turns such descriptions into bookings, and
 * getBags passes them on as the current booking and its snapshot. The test of replaced flights
 * needs several journeys, so it joins bookings itself and calls getPassengerBags directly.
 */
import {
  makeBooking,
  makeJourney,
  makePassenger,
  makePassengerSegment,
  makeSegment,
} from '../../../tests/support/bookings';
import { BagTypeEnum } from '../enumerations/extras';
import type { Booking } from '../records/booking';
import type { PassengerSegmentPassengerSsr } from '../records/bookingJourney';
import type { PassengerFee } from '../records/bookingPassenger';
import { getPassengerBags } from './passengerBags';

interface Holdings {
  ssrs?: readonly (string | PassengerSegmentPassengerSsr)[];
  fees?: readonly Partial<PassengerFee>[];
  journeyKey?: string;
  productClass?: string;
  /**
   * Goes to the first passenger, whereas SSRs and fees go to the second, so a case can show that
   * one passenger's tier counts for the other.
   */
  levelCode?: string;
}

/** Two passengers, by default on a basic fare. The first one has no bags, the second one has `holdings`. */
function makeBookingWith(holdings: Holdings): Booking {
  const { ssrs = [], fees = [], journeyKey = 'J', productClass = 'BS', levelCode } = holdings;
  // Ties the fees to the segment. A fee with a reference of its own, such as `other`, overrides
  // this one because it is spread last.
  const flightReference = `flight of ${journeyKey}`;
  const held = ssrs.map(ssr => (typeof ssr === 'string' ? { ssrCode: ssr } : ssr));
  return makeBooking({
    passengers: [
      makePassenger({ passengerKey: 'P-1', program: { levelCode } }),
      makePassenger({
        passengerKey: 'P-2',
        fees: fees.map(fee => ({ serviceCharges: [], flightReference, ...fee })),
      }),
    ],
    journeys: [
      makeJourney({
        journeyKey,
        segments: [
          makeSegment({
            flightReference,
            fares: [{ productClass }],
            passengerSegment: [
              makePassengerSegment({ passengerKey: 'P-1' }),
              makePassengerSegment({ passengerKey: 'P-2', ssrs: held }),
            ],
          }),
        ],
      }),
    ],
  });
}

/**
 * Without `before`, the snapshot has the same holdings, so every bag counts as saved. The cases
 * about kinds of bags rely on this, because displayBagTypes covers purchased bags only.
 */
function getBags(now: Holdings, before: Holdings = now) {
  const snapshot = { committedSnapshot: makeBookingWith(before) };
  // Has to be the same default as in makeBookingWith, or the key would match no journey.
  const { journeyKey = 'J' } = now;
  const [, bags] = getPassengerBags({ booking: makeBookingWith(now), snapshot, journeyKey });
  if (!bags) throw new Error('The passenger is missing');
  return bags;
}

// The highest bag number decides, not how many SSRs there are: `2BAG` alone gives 2, and adding
// `1BAG` to it still gives 2.
test.each<[string, Holdings, Holdings, saved: number, all: number]>([
  ['two saved bags', { ssrs: ['1BAG', '2BAG'] }, { ssrs: ['1BAG', '2BAG'] }, 2, 2],
  ['only the SSR of the second bag', { ssrs: ['2BAG', 'PETC'] }, { ssrs: ['2BAG'] }, 2, 2],
  ['a second bag added', { ssrs: ['1BAG', '2BAG'] }, { ssrs: ['1BAG'] }, 1, 2],
  ['a first bag added to a second one', { ssrs: ['2BAG', '1BAG'] }, { ssrs: ['2BAG'] }, 2, 2],
  [
    'a second bag added on new flights',
    { journeyKey: 'new', ssrs: ['1BAG', '2BAG'] },
    { ssrs: ['1BAG'] },
    1,
    2,
  ],
  [
    'a saved bag that the new flights do not have yet',
    { journeyKey: 'new' },
    { ssrs: ['1BAG'] },
    1,
    1,
  ],
  ['only bags without a number', { ssrs: ['BIKE', 'CABG'] }, {}, 0, 0],
])(
  'how many checked bags are saved, and how many there are, with %s',
  (_which, now, before, saved, all) => {
    expect(getBags(now, before)).toMatchObject({ bagCount: saved, checkedInBagCount: all });
  },
);

test('new flights have the saved bags of the flights that they replace', () => {
  // The passengers come from an empty booking. They fit the joined journeys because
  // makeBookingWith uses the same passenger keys each time.
  const makeTrip = (...flights: Holdings[]) => ({
    ...makeBookingWith({}),
    journeys: flights.flatMap(flight => makeBookingWith(flight).journeys),
  });
  const committedSnapshot = makeTrip(
    { ssrs: ['1BAG', '2BAG'] },
    { journeyKey: 'old', ssrs: ['1BAG'] },
  );
  const countBags = (booking: Booking, cancelledJourneyKeys?: string[]) =>
    getPassengerBags({
      booking,
      snapshot: { committedSnapshot, cancelledJourneyKeys },
      journeyKey: 'back',
    })[1]?.bagCount;
  // As the second of two journeys, `back` takes over the single bag of `old`. A result of 2 would
  // mean that it got the bags of `J`.
  expect(countBags(makeTrip({ journeyKey: 'out' }, { journeyKey: 'back' }))).toBe(1);
  // Now `back` comes first, but `J` is cancelled, so the bag must still come from `old`.
  expect(countBags(makeTrip({ journeyKey: 'back' }), ['J'])).toBe(1);
});

test.each<[string, Holdings, number]>([
  ['a basic fare', {}, 0],
  ['a basic fare and a low tier', { levelCode: 'TVN' }, 0],
  ['a basic fare and a companion with a high tier', { levelCode: 'KDO' }, 1],
  ['another fare', { productClass: 'FI' }, 1],
  ['a bought bag', { ssrs: ['BDL'] }, 1],
  ['a bought bag, and another one in a bundle', { ssrs: ['BDL', 'CABG'] }, 1],
])('the number of carry-on bags with %s', (_case, holdings, count) => {
  expect(getBags(holdings).carryOnBagCount).toBe(count);
});

// With `3BAG`, `WEAP`, `2BAG` and `1BAG`, the firearm is bag one, and in sorted order `2BAG` and
// `3BAG` each add a standard bag. Unsorted, `3BAG` would add one and `2BAG` none. `1MEAL` begins
// with a digit too, so it must be dropped before countBagTypes sees it.
test.each<[string, Holdings['ssrs'], object]>([
  ['a bicycle is one of two bags', ['BIKE', '1BAG', '2BAG'], { Bike: 1, Standard: 1 }],
  ['bags are in any order', ['3BAG', 'WEAP', '2BAG', '1BAG'], { Firearms: 1, Standard: 2 }],
  [
    'a note names golf clubs',
    [{ ssrCode: '1BAG', note: 'my golf clubs' }, '2BAG'],
    { Golf: 1, Standard: 1 },
  ],
  ['no bag is checked', ['CABG', 'BDL', '1MEAL'], {}],
])('kinds of bags: %s', (_case, ssrs, kinds) => {
  // The counts are keyed by enum number, which becomes a string in an object. The reverse mapping
  // of the enum gives readable names.
  const { displayBagTypes } = getBags({ ssrs });
  const byName = Object.entries(displayBagTypes).map(([type, count]) => [
    BagTypeEnum[Number(type)],
    count,
  ]);
  expect(Object.fromEntries(byName)).toEqual(kinds);
});

/**
 * Placed before the bundle fee to show that all fees are searched. Being confirmed, it also shows
 * that a confirmed seat does not make an unconfirmed `BDL` fee count as saved.
 */
const SEAT = { code: 'SET', isConfirmed: true };

test.each<[string, Holdings, string[]]>([
  ['a starter bundle after a seat', { fees: [SEAT, { code: 'SB03' }] }, ['Starter']],
  ['a plus bundle after a seat', { fees: [SEAT, { code: 'BB02' }] }, ['Plus', 'BasicPlus']],
  ['a max bundle with a carry-on bag', { fees: [{ code: 'BB04' }] }, ['BasicPlus']],
  ['a free bundle', { ssrs: [{ ssrCode: 'CABG', inBundle: true }] }, ['BasicPlus']],
  ['a saved carry-on bag', { fees: [SEAT, { code: 'BDL', isConfirmed: true }] }, ['DodudIruvova']],
  ['an unsaved carry-on bag', { fees: [SEAT, { code: 'BDL' }] }, []],
  ['a bundle of another flight', { fees: [{ code: 'SB01', flightReference: 'other' }] }, []],
])('flags for a passenger with %s', (_case, holdings, flags) => {
  // Compares names in order, so expected flags must follow the order in which getBundleFlags
  // returns them.
  const bought = Object.entries(getBags(holdings)).filter(([, value]) => value === true);
  expect(bought.map(([name]) => name)).toEqual(flags.map(flag => `is${flag}BundlePurchased`));
});
