/*
 * Checks how many bags a passenger can choose, which SSR keys a choice adds or removes, and what
 * the bags cost in the cart. makeBags turns a short list of holdings into a saved booking and a
 * session booking, and the difference between the two is what counts as unsaved. choose then runs
 * the path of a bag screen: list the range, compute the changes, and split them into keys. The
 * same path serves checked and carry-on bags, which differ in the kind that is passed in.
 */
import {
  makeBooking,
  makeJourney,
  makePassenger,
  makePassengerFee,
  makePassengerSegment,
  makeSegment,
} from '../../../tests/support/bookings';
import { BundleType } from '../enumerations/extras';
import type { JourneyBags } from '../records/journeyBags';
import { getBagChanges, getBagKeysToUpdate, getCartWithBags, listChoosableBags } from './bagChoice';
import { CARRY_ON_BAG, getBundleWithCarryOn } from './carryOnBags';
import { CHECKED_BAGS, getCheckedBagPrices } from './checkedBags';

interface Holdings {
  /**
   * Codes of the bags in the saved booking. The session's booking contains them too.
   */
  saved?: string[];
  /** Unsaved bags. Those of a bundle begin with its code: "SB02 1BAG". */
  added?: string[];
  /**
   * Codes of fees on the passenger's only flight. They are the same in the saved booking and in
   * the session's.
   */
  fees?: string[];
  /**
   * Codes to leave out of the offers. A passenger can still hold such a bag.
   */
  notOnOffer?: string[];
}

const PRICES = { '1BAG': 40, '2BAG': 60, '3BAG': 120, BDL: 35 };

/** The bags of one passenger on a basic fare. The key of an SSR is its code. */
function makeBags({ saved = [], added = [], fees = [], notOnOffer = [] }: Holdings): JourneyBags {
  // Called twice: with all holdings for the session, and with the saved ones alone for the
  // snapshot. Keys and flight references must match in both, because bags are compared by journey
  // and passenger.
  const makeBookingWith = (holdings: string[]) =>
    makeBooking({
      passengers: [
        makePassenger({
          passengerKey: 'P',
          fees: fees.map(code => makePassengerFee({ code, flightReference: 'flight' })),
        }),
      ],
      journeys: [
        makeJourney({
          journeyKey: 'J',
          segments: [
            makeSegment({
              flightReference: 'flight',
              fares: [{ productClass: 'BS' }],
              passengerSegment: [
                makePassengerSegment({
                  passengerKey: 'P',
                  ssrs: holdings.map(holding => {
                    // The last word is the SSR code. "SB02 1BAG" gives 1BAG, which differs from
                    // the whole text and so is marked as part of a bundle. A plain "1BAG" equals
                    // its code and is not.
                    const ssrCode = holding.split(' ').at(-1);
                    return { ssrCode, ssrKey: ssrCode, inBundle: holding !== ssrCode };
                  }),
                }),
              ],
            }),
          ],
        }),
      ],
    });
  const onOffer = Object.entries(PRICES)
    .filter(([ssrCode]) => !notOnOffer.includes(ssrCode))
    .map(([ssrCode, price]) => ({
      ssrCode,
      ssrType: 3,
      inventoryControlled: false,
      passengersAvailability: { P: { ssrKey: ssrCode, price } },
    }));
  return {
    booking: makeBookingWith([...saved, ...added]),
    snapshot: { committedSnapshot: makeBookingWith(saved) },
    journeyKey: 'J',
    passengerKeys: ['P'],
    onOffer,
  };
}

function choose(kind: typeof CHECKED_BAGS, holdings: Holdings, wanted: number) {
  const journeyBags = makeBags(holdings);
  const [bags] = listChoosableBags(journeyBags, kind);
  // Fails with a clear message if no passenger was selected, and lets the compiler treat bags as
  // defined below.
  if (!bags) throw new Error('The passenger is missing');
  const { minimum, current, maximum } = bags;
  const { toAdd, toRemove } = getBagKeysToUpdate(getBagChanges(journeyBags, kind, { P: wanted }));
  return { range: [minimum, current, maximum], toAdd, toRemove, bags };
}

type Row = [string, Holdings, range: number[], wanted: number, toAdd: string[], toRemove: string[]];

// Keys are expected in descending order, the third bag before the second. The maximum stops at the
// first bag that is not on offer, counting from those the passenger has. Without an offer for
// 1BAG, a passenger with no bags can have 0, although 2BAG is for sale. One who already holds 1BAG
// can still go up to 3.
test.each<Row>([
  ['three are added', {}, [0, 0, 3], 3, ['3BAG', '2BAG', '1BAG'], []],
  ['one is added to a saved one', { saved: ['1BAG'] }, [1, 1, 3], 2, ['2BAG'], []],
  [
    'the unsaved ones are removed',
    { saved: ['1BAG'], added: ['2BAG', '3BAG'] },
    [1, 3, 3],
    1,
    [],
    ['3BAG', '2BAG'],
  ],
  ['the number stays the same', { added: ['1BAG'] }, [0, 1, 3], 1, [], []],
  [
    'one is added to those of a bundle',
    { added: ['SB02 1BAG', 'SB02 2BAG'] },
    [2, 2, 3],
    3,
    ['3BAG'],
    [],
  ],
  [
    'only the bag of a bundle is kept',
    { added: ['SB01 1BAG', '2BAG'] },
    [1, 2, 3],
    1,
    [],
    ['2BAG'],
  ],
  ['all that are on offer are added', { notOnOffer: ['3BAG'] }, [0, 0, 2], 2, ['2BAG', '1BAG'], []],
  [
    'one is added to a saved one that is no longer sold',
    { saved: ['1BAG'], notOnOffer: ['1BAG'] },
    [1, 1, 3],
    2,
    ['2BAG'],
    [],
  ],
  [
    'none can be added if the first one is not for sale',
    { notOnOffer: ['1BAG'] },
    [0, 0, 0],
    0,
    [],
    [],
  ],
])('checked bags: %s', (_choice, holdings, range, wanted, toAdd, toRemove) => {
  expect(choose(CHECKED_BAGS, holdings, wanted)).toMatchObject({ range, toAdd, toRemove });
});

// The last column is the bundle that getBundleWithCarryOn reports. An unsaved separate bag gives
// None, and a saved one gives Basic and can't be removed any more.
test.each<[...Row, BundleType]>([
  ['one is added', {}, [0, 0, 1], 1, ['BDL'], [], BundleType.None],
  ['an unsaved one is removed', { added: ['BDL'] }, [0, 1, 1], 0, [], ['BDL'], BundleType.None],
  ['none is on offer', { notOnOffer: ['BDL'] }, [0, 0, 0], 0, [], [], BundleType.None],
  ['a saved one cannot be removed', { saved: ['BDL'] }, [1, 1, 1], 1, [], [], BundleType.Basic],
  [
    'one of a bundle cannot be removed',
    { added: ['BB05 CABG'], fees: ['BB05'] },
    [1, 1, 1],
    1,
    [],
    [],
    BundleType.PlusBindle,
  ],
  [
    'one of a starter bundle cannot be removed',
    { saved: ['BB01 CABG'], fees: ['BB01'] },
    [1, 1, 1],
    1,
    [],
    [],
    BundleType.StarterBindle,
  ],
])('carry-on bag: %s', (_state, holdings, range, wanted, toAdd, toRemove, bundle) => {
  // The bags are taken out so that toEqual can compare the rest exactly. They show the state
  // before the choice is applied, which is why adding a bag still gives no bundle.
  const { bags, ...choice } = choose(CARRY_ON_BAG, holdings, wanted);
  expect(choice).toEqual({ range, toAdd, toRemove });
  expect(getBundleWithCarryOn(bags)).toBe(bundle);
});

test('a bag costs 0 once all passengers have it saved, and has no price if it is not for sale', () => {
  // 1BAG is still on offer for 40, but the only passenger has it saved, so it costs 0. 2BAG is not
  // saved yet and keeps its full price of 60.
  const bags = makeBags({ saved: ['1BAG'], added: ['2BAG'], notOnOffer: ['3BAG'] });
  expect(getCheckedBagPrices(bags)).toEqual([0, 60, undefined]);
});

test('the cart lists a free bag until it is removed, and new bags in ascending order', () => {
  // The bag is in the session's booking, but it has neither an offer nor a fee, so it must appear
  // as a free one.
  const bags = makeBags({ added: ['1BAG'], notOnOffer: ['1BAG'] });
  const listItems = (wanted: number) =>
    getCartWithBags(bags, getBagChanges(bags, CHECKED_BAGS, { P: wanted })).unsavedItemsBreakdown;
  expect(listItems(1)).toMatchObject([{ feeCode: '1BAG', amount: 0, count: 1 }]);
  // The changes hold 3BAG before 2BAG. getCartWithBags goes through them from the end, which puts
  // 2BAG first, after the free bag that was already there.
  expect(listItems(3).map(({ feeCode }) => feeCode)).toEqual(['1BAG', '2BAG', '3BAG']);
  expect(listItems(0)).toEqual([]);
});
