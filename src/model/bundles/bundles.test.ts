/*
 * Tests the sale of bundles on one small booking, from the offers and the total to the check of
 * who can buy. `makeTrip` puts the given fees on the first passenger and the given service on the
 * second, and `open` adds two bundles on offer for the way out. The tables then vary fees and
 * choices, so each expected value follows from the defaults of these helpers.
 */
import {
  makeBooking,
  makeJourney,
  makePassenger,
  makePassengerFee,
  makePassengerSegment,
  makeSegment,
} from '../../../tests/support/bookings';
import { FeeType } from '../codes/fees';
import { BundleItemIconType, BundleType, ChargeType } from '../enumerations';
import type { AncillaryWrapper, Booking, PassengerFee } from '../records';
import {
  type BundleChoices,
  canBuyBundles,
  compareBundles,
  getBundlesOfJourney,
  getLowestBundlePrice,
  getPendingBundles,
  getTotalWithBundles,
  listBundleOffers,
} from '.';

interface Fee {
  code: string;
  /**
   * A fee is either confirmed or, without this, still confirming, which is how an unsaved bundle
   * is recognized.
   */
  isSaved?: boolean;
  /**
   * With "back", the fee lies outside the journey "out" that the tests ask about.
   */
  flight?: string;
  amount?: number;
}

/**
 * Codes other than the two listed become bundle fees. The default flight is the second one of the
 * way out, so a fee is found only if all segments of the journey are searched.
 */
const makeFee = ({ code, isSaved = false, flight = 'out 2', amount = 30 }: Fee): PassengerFee =>
  makePassengerFee({
    code,
    type: code === 'SET' || code === '1BG' ? FeeType.SeatFee : FeeType.ServiceBundle,
    flightReference: flight,
    isConfirmed: isSaved,
    isConfirming: !isSaved,
    serviceCharges: [{ type: ChargeType.ServiceCharge, amount }],
  });

/** A booking for two passengers, with two flights out and one back. */
function makeTrip(fees: Fee[] = [], ssrCode = '1BAG'): Booking {
  // The service belongs to the companion, while the tests ask about bundles for P-1. This shows
  // that a service of any passenger on the journey can block the sale.
  const companion = makePassengerSegment({ passengerKey: 'P-2', ssrs: [{ ssrCode }] });
  const fly = (flightReference: string) =>
    makeSegment({ flightReference, passengerSegment: [companion] });
  // The balance stays at 100 whatever fees are passed in, so the expected totals all start from
  // 100.
  return makeBooking({
    breakdown: { balanceDue: 100, totalPoints: 0, journeys: {} },
    passengers: [
      makePassenger({
        passengerKey: 'P-1',
        name: { first: 'Ann', middle: 'May', last: 'Reed' },
        fees: fees.map(makeFee),
      }),
      makePassenger({ passengerKey: 'P-2', name: { first: 'Art', last: 'Reed' } }),
    ],
    journeys: [
      makeJourney({
        journeyKey: 'out',
        designator: { origin: 'YOW', destination: 'YVR' },
        segments: [fly('out 1'), fly('out 2')],
      }),
      makeJourney({
        journeyKey: 'back',
        designator: { origin: 'YVR', destination: 'YOW' },
        segments: [fly('back')],
      }),
    ],
  });
}

/**
 * Costs 28.75 with tax unless the parts say otherwise.
 */
const makeBundle = (parts: Partial<AncillaryWrapper>): AncillaryWrapper => ({
  code: 'SB03',
  baseAmount: 25,
  taxAmount: 3.75,
  journeyOrigin: 'YOW',
  journeyDestination: 'YVR',
  ancillaryItems: [],
  ...parts,
});

/**
 * Costs 69 with tax, the same amount that the tests of the total give to an unsaved SB05.
 */
const PLUS = makeBundle({ code: 'SB05', baseAmount: 60, taxAmount: 9 });

/**
 * Only P-1 can get a bundle here, so each offer lists one passenger although the booking has two.
 */
const open = (booking: Booking, choices: BundleChoices = {}) => ({
  booking,
  journeyKey: 'out',
  passengerKeys: ['P-1'],
  bundlesOnOffer: [makeBundle({}), PLUS],
  choices,
});

// The last column names the one flag that must be set, and is empty if none is. The bundle tested
// is SB03, the first on offer. A saved SB05 does not disable it, since only choices do.
test.each<[string, Fee[], BundleChoices, string]>([
  ['has none', [], {}, ''],
  ['has chosen it', [], { 'P-1': 'SB03' }, 'selected'],
  ['has chosen another one', [], { 'P-1': 'SB05' }, 'disabled'],
  ['has saved it', [{ code: 'SB03', isSaved: true }], {}, 'purchased'],
  ['has saved another one', [{ code: 'SB05', isSaved: true }], {}, ''],
  ['has it on the way back', [{ code: 'SB03', isSaved: true, flight: 'back' }], {}, ''],
])('a bundle for a passenger who %s', (_who, fees, choices, expected) => {
  const [bundle] = listBundleOffers(open(makeTrip(fees), choices));
  expect(bundle?.passengers).toEqual([
    {
      key: 'P-1',
      name: 'Ann M. Reed',
      selected: expected === 'selected',
      disabled: expected === 'disabled',
      purchased: expected === 'purchased',
    },
  ]);
});

test("a bundle's type follows from its code, and only items with a description are listed", () => {
  const makeItem = (code: string) => ({ code, name: code, description: 'More' });
  // The last item has neither name nor description and must be dropped, which leaves four icons.
  // "LATE" stands for a code without its own icon.
  const ancillaryItems = [...['2BAG', 'SET', 'PASS', 'LATE'].map(makeItem), { code: 'CABG' }];
  const codes = ['FB05', 'BB01', 'BB04'];
  const bundlesOnOffer = codes.map(code => makeBundle({ code, ancillaryItems }));
  const offers = listBundleOffers({ ...open(makeTrip()), bundlesOnOffer });
  const { PlusBindle, StarterBindle } = BundleType;
  expect(offers.map(({ type }) => type)).toEqual([PlusBindle, StarterBindle, undefined]);
  const { Bag, Seat, Ticket, Refresh } = BundleItemIconType;
  expect(offers[0]?.items.map(({ iconType }) => iconType)).toEqual([Bag, Seat, Ticket, Refresh]);
});

// Two bundles give 100 + 2 × 28.75 = 157.5, and removing the unsaved one gives 100 - 69 = 31. A
// saved bundle is not taken off, so a further one simply adds 28.75.
test.each<[string, Fee[], BundleChoices, number]>([
  ['no bundle', [], {}, 100],
  ['a bundle for each passenger', [], { 'P-1': 'SB03', 'P-2': 'SB03' }, 157.5],
  ['a bundle in place of an unsaved one', [{ code: 'SB05', amount: 69 }], { 'P-1': 'SB03' }, 59.75],
  ['an unsaved bundle removed', [{ code: 'SB05', amount: 69 }], {}, 31],
  [
    'a bundle in addition to a saved one',
    [{ code: 'SB05', isSaved: true }],
    { 'P-1': 'SB03' },
    128.75,
  ],
  ['an unsaved bundle on the way back', [{ code: 'SB05', flight: 'back' }], {}, 100],
])('what is due with %s', (_bundles, fees, choices, expected) => {
  // Compares with a tolerance, as sums of decimal fractions may not be exact.
  expect(getTotalWithBundles(open(makeTrip(fees), choices))).toBeCloseTo(expected);
});

// A confirmed fee blocks the sale only if it costs something and lies on the journey asked about,
// hence the cases with an amount of 0 and with the way back.
test.each<[string, Booking, boolean]>([
  ['with only a bag', makeTrip(), true],
  ['after a seat was paid for', makeTrip([{ code: 'SET', isSaved: true }]), false],
  ['with an included seat', makeTrip([{ code: 'SET', isSaved: true, amount: 0 }]), true],
  [
    'with a paid bag on the way back',
    makeTrip([{ code: '1BG', isSaved: true, flight: 'back' }]),
    true,
  ],
  ['with an unsaved bundle', makeTrip([{ code: 'SB03' }]), true],
  ['after a bundle was paid for', makeTrip([{ code: 'SB03', isSaved: true }]), false],
  ['with a companion in a wheelchair', makeTrip([], 'WCHR'), false],
  ["with a companion's bicycle", makeTrip([], 'BIKE'), false],
])('whether bundles can be bought %s', (_when, booking, expected) => {
  expect(canBuyBundles(booking, 'out', ['P-1'])).toBe(expected);
});

test('only the bundles for the journey are listed, each once', () => {
  const wayBack = makeBundle({ journeyOrigin: 'YVR', journeyDestination: 'YOW', baseAmount: 5 });
  // The way back and the second SB03 are both cheaper than the expected 28.75, so the lowest price
  // would reveal either of them if it were wrongly kept.
  const ancillaryWrappers = [wayBack, PLUS, makeBundle({}), makeBundle({ baseAmount: 1 })];
  const find = (success: boolean) =>
    getBundlesOfJourney({ success, ancillaryWrappers }, makeTrip(), 'out');
  expect(find(true)).toEqual([PLUS, makeBundle({})]);
  expect(getLowestBundlePrice(find(true))).toBe(28.75);
  // An unsuccessful answer yields no bundles, and so no lowest price.
  expect(getLowestBundlePrice(find(false))).toBeUndefined();
});

// The comparison always starts from SB03 for P-1. In the third case P-1 loses a bundle while P-2
// gains one, and "added" takes precedence.
test.each<[string, BundleChoices, 'added' | 'removed' | 'same']>([
  ['the same bundle', { 'P-1': 'SB03' }, 'same'],
  ['another bundle', { 'P-1': 'SB05' }, 'added'],
  ['a bundle for another passenger', { 'P-2': 'SB03' }, 'added'],
  ['none', {}, 'removed'],
])('the change from an unsaved bundle to %s', (_bundle, choices, expected) => {
  const pending = getPendingBundles(makeTrip([{ code: 'SB03' }]), 'out');
  expect(compareBundles(pending, choices)).toBe(expected);
});
