/*
 * Checks which source of a carry-on bag wins, when the message about additional bags appears, and
 * which lowest prices are shown. Each row describes a situation by its differences from a default:
 * two passengers on one flight with a basic fare. getCards builds the booking and the offers from
 * it and passes them to getBagCards. The first table varies fares, tiers and fees, the second one
 * offers and SSRs.
 */
import {
  makeBooking,
  makeJourney,
  makePassenger,
  makePassengerFee,
  makePassengerSegment,
  makeSegment,
} from '../../../tests/support/bookings';
import type { PassengerSegmentPassengerSsr } from '../records/bookingJourney';
import type { PassengerFee } from '../records/bookingPassenger';
import { type BagCards, getBagCards } from './bagCards';

interface Situation {
  productClass?: string;
  /** The tier of the first passenger. */
  levelCode?: string;
  /** The fees of each passenger. */
  fees?: readonly Partial<PassengerFee>[][];
  /**
   * The SSRs of each passenger, in the same order as the fees. A passenger without an entry has
   * none.
   */
  ssrs?: readonly PassengerSegmentPassengerSsr[][];
  /** What the second passenger pays for each bag that is on offer. */
  prices?: Record<string, number>;
  /** The passengers whose bags are chosen. */
  passengerKeys?: string[];
}

/**
 * BDL is the carry-on bag, so its price is expected as carryOnBagPrice. The cheaper of the other
 * two, 36, is the lowest price of a checked bag.
 */
const PRICES = { BDL: 32, '1BAG': 36, '2BAG': 52 };

/** The cards of two passengers who travel together. Only the second one can buy bags. */
function getCards(situation: Situation): BagCards {
  // The default fare is a basic one, because tiers and bundles make no difference with other
  // fares.
  const { productClass = 'BS', levelCode, fees = [], ssrs = [], prices = PRICES } = situation;
  const booking = makeBooking({
    passengers: ['P-1', 'P-2'].map((passengerKey, index) =>
      makePassenger({
        passengerKey,
        program: index === 0 ? { levelCode } : undefined,
        fees: (fees[index] ?? []).map(fee => makePassengerFee({ flightReference: 'out', ...fee })),
      }),
    ),
    journeys: [
      makeJourney({
        journeyKey: 'J',
        segments: [
          makeSegment({
            flightReference: 'out',
            fares: [{ productClass }],
            passengerSegment: ['P-1', 'P-2'].map((passengerKey, index) =>
              makePassengerSegment({ passengerKey, ssrs: [...(ssrs[index] ?? [])] }),
            ),
          }),
        ],
      }),
    ],
  });
  // The same booking serves as the saved one, so all SSRs count as purchased. Whether a fee is
  // saved depends on its isConfirmed instead.
  return getBagCards({
    booking,
    snapshot: { committedSnapshot: booking },
    journeyKey: 'J',
    passengerKeys: situation.passengerKeys ?? ['P-1', 'P-2'],
    onOffer: Object.entries(prices).map(([ssrCode, price]) => ({
      ssrCode,
      ssrType: 3,
      inventoryControlled: false,
      passengersAvailability: { 'P-2': { ssrKey: ssrCode, price } },
    })),
  });
}

/**
 * The flight is left out, so getCards assigns the fee to the outbound flight. A row can override
 * that, as the one with a bag for another flight does.
 */
const SAVED_BAG = { code: 'BDL', isConfirmed: true };
/**
 * Counts although it is not confirmed, unlike a separate bag that is not saved yet.
 */
const NEW_BUNDLE = { code: 'BB05', isConfirmed: false };

// The order of the checks matters: a standard fare gives "fare" even if a passenger has a tier.
// One passenger's tier is enough for "tier", whereas "bundle" needs a bag for every selected
// passenger. That is why a single saved bag gives "forSale" for two passengers, but "bundle" when
// only its owner is selected.
test.each<[string, Situation, BagCards['carryOnBag'], displayBagMessage: boolean]>([
  ['a standard fare', { productClass: 'FI' }, 'fare', true],
  ['a standard fare and a tier', { productClass: 'FI', levelCode: 'KDO' }, 'fare', true],
  ['a fare that includes all bags', { productClass: 'FR' }, 'fare', false],
  ['a basic fare', {}, 'forSale', true],
  ['the lowest tier', { levelCode: 'BAS' }, 'forSale', true],
  ['a tier without a bag', { levelCode: 'TVN' }, 'forSale', true],
  ['a tier with a bag', { levelCode: 'MRX' }, 'tier', false],
  [
    'a saved bag for one passenger and a new bundle for the other',
    { fees: [[SAVED_BAG], [NEW_BUNDLE]] },
    'bundle',
    true,
  ],
  ['a bag for one of two passengers', { fees: [[SAVED_BAG]] }, 'forSale', true],
  [
    'a bag for the only passenger who checks in',
    { fees: [[SAVED_BAG]], passengerKeys: ['P-1'] },
    'bundle',
    true,
  ],
  [
    'a saved bag for one passenger and an unsaved one for the other',
    { fees: [[SAVED_BAG], [{ ...SAVED_BAG, isConfirmed: false }]] },
    'forSale',
    true,
  ],
  [
    'a saved seat, and a bag for another flight',
    {
      fees: [
        [SAVED_BAG],
        [
          { code: 'SET', isConfirmed: true },
          { ...SAVED_BAG, flightReference: 'back' },
        ],
      ],
    },
    'forSale',
    true,
  ],
])('what includes the carry-on bag with %s', (_what, situation, carryOnBag, displayBagMessage) => {
  expect(getCards(situation)).toMatchObject({ carryOnBag, displayBagMessage });
});

/**
 * Makes the checked bag cost 0, but only if every passenger has one. With one entry the second
 * passenger has no bag, and the price stays at 36.
 */
const IN_BUNDLE = [{ ssrCode: '1BAG', inBundle: true }];
/**
 * Without inBundle the bag counts as bought separately, so the price of a checked bag is still
 * shown.
 */
const BOUGHT = [{ ssrCode: '1BAG' }];

// A price of 0 is a known price and differs from undefined, which means that nothing is on offer.
// In the row for the better cabin the fare decides: the result is 0 although the only offer costs
// 105.
test.each<[string, Situation, checked: number | undefined, carryOn: number | undefined]>([
  ['all bags are on offer', {}, 36, 32],
  ['only the second bag is on offer', { prices: { '2BAG': 52 } }, 52, undefined],
  ['no bag is on offer', { prices: {} }, undefined, undefined],
  [
    'the fare includes a checked bag',
    { productClass: 'FL', prices: { ...PRICES, '1BAG': 0 } },
    0,
    32,
  ],
  [
    'the fare is for the better cabin',
    { productClass: 'NV', prices: { '3BAG': 105 } },
    0,
    undefined,
  ],
  ['a bundle includes a bag for each passenger', { ssrs: [IN_BUNDLE, IN_BUNDLE] }, 0, 32],
  ['each passenger has bought a bag', { ssrs: [BOUGHT, BOUGHT] }, 36, 32],
  ['a bundle includes a bag for one of the passengers', { ssrs: [IN_BUNDLE] }, 36, 32],
])(
  'the lowest prices of checked and carry-on bags when %s',
  (_which, situation, checkedInBagPrice, carryOnBagPrice) => {
    expect(getCards(situation)).toMatchObject({ checkedInBagPrice, carryOnBagPrice });
  },
);
