/*
 * Checks which bags and seats are listed for one selected passenger and how they are marked, by
 * comparing two bookings: one as it is now and one as it was last saved. `makeTrip` turns a short
 * description into a booking, `getExtras` passes both bookings to `listPassengerExtras`, and the
 * tables state the expected result.
 */
import { FeeType } from '@/model/codes';
import {
  ChargeType,
  CustomizationState,
  SeatProperties,
  SeatProperty,
  SeatType,
} from '@/model/enumerations';
import type { Booking, PassengerSegmentPassengerSsr } from '@/model/records';

import {
  makeBooking,
  makeJourney,
  makePassenger,
  makePassengerFee,
  makePassengerSegment,
  makeSegment,
} from '../../../tests/support/bookings';
import { listPassengerExtras } from './passengerExtras';

/**
 * What P-2 holds, except that `productClass` applies to the fares of all flights and
 * `companionTier` belongs to P-3.
 */
interface Holdings {
  wayOut?: readonly PassengerSegmentPassengerSsr[];
  wayBack?: readonly PassengerSegmentPassengerSsr[];
  fees?: readonly (readonly [code: string, type: FeeType, amount: number])[];
  productClass?: string;
  companionTier?: string;
}

/**
 * One seat for each flight back, in order. The second has no window or aisle property, so its
 * `seatProperty` must come out as undefined.
 */
const SEATS = [
  ['3A', [SeatProperties.BrevanClassicAmplo, SeatProperties.Window]],
  ['12B', [SeatProperties.BrevanClassic]],
] as const;

/** One flight out, and two flights back. Extras for the way back are on both of its flights. */
function makeTrip(holdings: Holdings): Booking {
  const { wayOut = [], wayBack = [], fees = [], productClass = 'BS', companionTier } = holdings;
  // Refers to `hold` before its declaration, which works because the first call comes after it.
  const makeFlight = (flightReference: string, ssrs: readonly PassengerSegmentPassengerSsr[]) =>
    makeSegment({ flightReference, fares: [{ productClass }], passengerSegment: [hold(ssrs)] });
  const hold = (ssrs: readonly PassengerSegmentPassengerSsr[]) =>
    makePassengerSegment({ passengerKey: 'P-2', ssrs: [...ssrs] });
  const wayBackFlights = SEATS.map(([unitDesignator, properties], index) => {
    // Builds the record that a booking has for a seat. Properties that are not listed are missing
    // from it, instead of being set to false.
    const propertyList = Object.fromEntries(properties.map(it => [it, SeatProperties.True]));
    const seat = { unitDesignator, isPending: false, seatInformation: { propertyList } };
    const flight = makeFlight(`back ${index}`, wayBack);
    // Replaces the passenger segment made by `makeFlight` with one that has a seat. The extras
    // have to be passed again, or they would be lost with the replaced one.
    return { ...flight, passengerSegment: [{ ...hold(wayBack), seats: [seat] }] };
  });
  return makeBooking({
    passengers: [
      makePassenger({ passengerKey: 'P-1' }),
      makePassenger({
        passengerKey: 'P-2',
        fees: fees.map(([code, type, amount]) =>
          makePassengerFee({
            code,
            type,
            flightReference: 'back 0',
            isConfirming: true,
            serviceCharges: [{ code, amount, type: ChargeType.ServiceCharge }],
          }),
        ),
      }),
      makePassenger({ passengerKey: 'P-3', program: { levelCode: companionTier } }),
    ],
    journeys: [
      makeJourney({ journeyKey: 'out', segments: [makeFlight('out', wayOut)] }),
      makeJourney({ journeyKey: 'back', segments: wayBackFlights }),
    ],
  });
}

/** The extras of the only selected passenger, on the way back. */
function getExtras(now: Holdings, before = now, isEnabled = true) {
  // By default the snapshot has the same content as the booking, so nothing counts as added.
  const [extras, ...others] = listPassengerExtras({
    booking: makeTrip(now),
    snapshot: { committedSnapshot: makeTrip(before) },
    journeyKey: 'back',
    selectedPaxKeys: ['P-2'],
    isBagsEnabled: isEnabled,
    isSeatsEnabled: isEnabled,
  });
  // P-1 and P-3 are in the booking too, so this fails if passengers who were not selected are
  // listed.
  expect(others).toEqual([]);
  if (!extras) throw new Error('The passenger is missing');
  return extras;
}

const CARRY_ON = { ssrCode: 'BDL' };
const FIRST_BAG = { ssrCode: '1BAG' };
const SECOND_BAG = { ssrCode: '2BAG' };

// The default product class stands for the Basic fare in the first row. A carry-on bag held on
// both flights back still gives 1, and the tier of P-3 matters although only P-2 is selected.
test.each<[string, Holdings, number]>([
  ['no carry-on bag on a Basic fare', {}, 0],
  ['a carry-on bag on another fare', { productClass: 'FI' }, 1],
  ['the carry-on bag that was bought for this journey', { wayBack: [CARRY_ON] }, 1],
  ['no carry-on bag if it was bought for the other journey', { wayOut: [CARRY_ON] }, 0],
  ['a carry-on bag if a companion has a high tier', { companionTier: 'MRX' }, 1],
  ['no carry-on bag if a companion has a low tier', { companionTier: 'TVN' }, 0],
])('the passenger has %s', (_case, holdings, carryOnBag) => {
  expect(getExtras(holdings).passengerBags.carryOnBag).toBe(carryOnBag);
});

// The columns are the holdings now, those in the snapshot, the number of bags and the state. The
// number includes bags that were there before, while the state depends only on new ones: with
// `1BAG` before and `1BAG` and `2BAG` now, the number is 2 and the state is `Upgraded`. One new
// bag from outside the bundle is enough for that state.
test.each<[string, Holdings, Holdings, number, keyof typeof CustomizationState]>([
  [
    'a bag on two flights counts once',
    { wayBack: [FIRST_BAG] },
    { wayBack: [FIRST_BAG] },
    1,
    'Default',
  ],
  [
    'a second bag counts as added',
    { wayBack: [FIRST_BAG, SECOND_BAG] },
    { wayBack: [FIRST_BAG] },
    2,
    'Upgraded',
  ],
  ['a new carry-on bag does not count', { wayBack: [CARRY_ON] }, {}, 0, 'Default'],
  [
    'a bag from a new bundle is marked as such',
    { wayBack: [{ ...FIRST_BAG, inBundle: true }] },
    {},
    1,
    'BundleAvailable',
  ],
  [
    'a bag in addition to a new bundle counts as added',
    { wayBack: [{ ...FIRST_BAG, inBundle: true }, SECOND_BAG] },
    {},
    2,
    'Upgraded',
  ],
])('checked bags: %s', (_case, now, before, checkedBags, state) => {
  const { passengerBags } = getExtras(now, before);
  expect(passengerBags).toMatchObject({ checkedBags, state: CustomizationState[state] });
});

// The snapshot has no fees, so the fees in the table are new. A seat fee of 20 alone means bought,
// while a seat fee of 0 next to a bundle of 62 means that the bundle covers it. The fees refer to
// the first flight back only, yet both seats get the same state.
test.each<[string, Holdings, keyof typeof CustomizationState]>([
  ['unchanged', {}, 'Default'],
  ['bought', { fees: [['SET', FeeType.SeatFee, 20]] }, 'Upgraded'],
  [
    'from a bundle',
    {
      fees: [
        ['SET', FeeType.SeatFee, 0],
        ['BB05', FeeType.ServiceBundle, 62],
      ],
    },
    'BundleAvailable',
  ],
])('the seats of both flights are listed and marked as %s', (_case, now, name) => {
  const state = CustomizationState[name];
  const { BrevanClassicAmplo, BrevanClassic } = SeatType;
  expect(getExtras(now, {}).passengerSeats).toEqual([
    {
      seatType: BrevanClassicAmplo,
      seatProperty: SeatProperty.Window,
      unitDesignator: '3A',
      state,
    },
    { seatType: BrevanClassic, seatProperty: undefined, unitDesignator: '12B', state },
  ]);
});

test('seats and bags that cannot be changed are marked as disabled, even if some were added', () => {
  // With changes enabled, these additions would give other states.
  const added: Holdings = { wayBack: [FIRST_BAG], fees: [['SET', FeeType.SeatFee, 20]] };
  const { passengerBags, passengerSeats } = getExtras(added, {}, false);
  const states = [passengerBags, ...passengerSeats].map(({ state }) => state);
  // There are three states, one for the bags and two for the seats. The set has a single member
  // only if they are all equal.
  expect(new Set(states)).toEqual(new Set([CustomizationState.Disabled]));
});
