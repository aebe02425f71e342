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
  levelCode?: string;
}

/** A passenger, behind another one who has nothing, on a basic fare. */
function makeBookingWith(holdings: Holdings): Booking {
  const { ssrs = [], fees = [], journeyKey = 'J', productClass = 'BS', levelCode } = holdings;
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

function getBags(now: Holdings, before: Holdings = now) {
  const snapshot = { committedSnapshot: makeBookingWith(before) };
  const { journeyKey = 'J' } = now;
  const [, bags] = getPassengerBags({ booking: makeBookingWith(now), snapshot, journeyKey });
  if (!bags) throw new Error('The passenger is missing');
  return bags;
}

test.each<[string, Holdings, Holdings, saved: number, all: number]>([
  ['two bags', { ssrs: ['1BAG', '2BAG'] }, { ssrs: ['1BAG', '2BAG'] }, 2, 2],
  ['the second alone', { ssrs: ['2BAG', 'PETC'] }, { ssrs: ['2BAG'] }, 2, 2],
  ['a second added', { ssrs: ['1BAG', '2BAG'] }, { ssrs: ['1BAG'] }, 1, 2],
  ['a first added to a second', { ssrs: ['2BAG', '1BAG'] }, { ssrs: ['2BAG'] }, 2, 2],
  ['on new flights', { journeyKey: 'new', ssrs: ['1BAG', '2BAG'] }, { ssrs: ['1BAG'] }, 1, 2],
  ['not on the new flights yet', { journeyKey: 'new' }, { ssrs: ['1BAG'] }, 1, 1],
  ['none with a number', { ssrs: ['BIKE', 'CABG'] }, {}, 0, 0],
])('checked bags, %s', (_which, now, before, saved, all) => {
  expect(getBags(now, before)).toMatchObject({ bagCount: saved, checkedInBagCount: all });
});

test('new flights have the bags of those in whose place they stand', () => {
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
  expect(countBags(makeTrip({ journeyKey: 'out' }, { journeyKey: 'back' }))).toBe(1);
  expect(countBags(makeTrip({ journeyKey: 'back' }), ['J'])).toBe(1);
});

test.each<[string, Holdings, number]>([
  ['a basic fare', {}, 0],
  ['a basic fare and a low tier', { levelCode: 'TVN' }, 0],
  ['a basic fare and a companion of a high tier', { levelCode: 'KDO' }, 1],
  ['another fare', { productClass: 'FI' }, 1],
  ['a bag that was bought', { ssrs: ['BDL'] }, 1],
  ['a bag bought before the bundle that brings one', { ssrs: ['BDL', 'CABG'] }, 1],
])('carry-on bags with %s', (_case, holdings, count) => {
  expect(getBags(holdings).carryOnBagCount).toBe(count);
});

test.each<[string, Holdings['ssrs'], object]>([
  ['a bicycle is one of two', ['BIKE', '1BAG', '2BAG'], { Bike: 1, Standard: 1 }],
  ['any order', ['3BAG', 'WEAP', '2BAG', '1BAG'], { Firearms: 1, Standard: 2 }],
  ['a note', [{ ssrCode: '1BAG', note: 'my golf clubs' }, '2BAG'], { Golf: 1, Standard: 1 }],
  ['nothing checked', ['CABG', 'BDL', '1MEAL'], {}],
])('kinds of bags: %s', (_case, ssrs, kinds) => {
  const { displayBagTypes } = getBags({ ssrs });
  const byName = Object.entries(displayBagTypes).map(([type, count]) => [
    BagTypeEnum[Number(type)],
    count,
  ]);
  expect(Object.fromEntries(byName)).toEqual(kinds);
});

const SEAT = { code: 'SET', isConfirmed: true };

test.each<[string, Holdings, string[]]>([
  ['a starter bundle after a seat', { fees: [SEAT, { code: 'SB03' }] }, ['Starter']],
  ['a plus bundle after a seat', { fees: [SEAT, { code: 'BB02' }] }, ['Plus', 'BasicPlus']],
  ['a max bundle with a carry-on bag', { fees: [{ code: 'BB04' }] }, ['BasicPlus']],
  ['a free bundle', { ssrs: [{ ssrCode: 'CABG', inBundle: true }] }, ['BasicPlus']],
  ['a saved bag', { fees: [SEAT, { code: 'BDL', isConfirmed: true }] }, ['DodudIruvova']],
  ['a bag not saved yet', { fees: [SEAT, { code: 'BDL' }] }, []],
  ['a bundle of another flight', { fees: [{ code: 'SB01', flightReference: 'other' }] }, []],
])('flags of %s', (_case, holdings, flags) => {
  const bought = Object.entries(getBags(holdings)).filter(([, value]) => value === true);
  expect(bought.map(([name]) => name)).toEqual(flags.map(flag => `is${flag}BundlePurchased`));
});
