/** @sandbox */
import { addUnsavedItem, getCart, removeUnsavedItem } from '@/model/cart';
import { ShoppingCartType } from '@/model/enumerations';
import type { Booking, ShoppingCart } from '@/model/records';

import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  injectFault,
} from '../../../tests/support/airline';
import { sumSections } from '../../../tests/support/sumSections';
import { UnsavedChangesLost } from '../bookings/bookingErrors';
import { retrieveInStateBooking } from '../bookings/bookingInState';
import { fetchBookingRetrieveAsBooking } from '../bookings/retrieveBooking';
import { withExpectedBooking } from '../bookings/withExpectedBooking';
import { getPassengerSsrAvailability } from './bagAvailability';
import { synchronizeWithServerAsync } from './ssrChanges';

const SALE = 'v2/booking/ssrs';
const DELETION = 'graph/DeleteSSRs';

/** The bags that the traveller adds and removes before they press the button. */
interface Choice {
  add?: string[];
  remove?: string[];
}

const open = (recordLocator: string) => fetchBookingRetrieveAsBooking(recordLocator, 'Reed');

/** The screen on which Bea, on a basic fare, chooses her bags. */
async function openBagScreen() {
  const saved = await open('BASICS');
  const [journey] = saved.journeys;
  if (!journey) throw new Error('The story BASICS has lost its flight');
  const { journeyKey = '' } = journey;
  const { ssrs } = await withExpectedBooking(saved, () =>
    getPassengerSsrAvailability(saved, journey),
  );
  const snapshot = { committedSnapshot: saved };

  const getOffer = (code: string) => {
    const offer = ssrs.find(({ ssrCode }) => ssrCode === code)?.passengersAvailability['P-1'];
    if (!offer?.ssrKey || !offer.price) throw new Error(`${code} is not for sale`);
    return { ssrKey: offer.ssrKey, price: offer.price };
  };
  const showCart = (booking: Booking) =>
    getCart({ booking, snapshot, shoppingCartType: ShoppingCartType.BookingManagement });

  return {
    saved,
    showCart,

    choose(booking: Booking, { add = [], remove = [] }: Choice): ShoppingCart {
      const changeOf = (code: string) => {
        const amount = getOffer(code).price;
        return { booking, snapshot, code, amount, journeyKey };
      };
      const withAdded = add.reduce(
        (cart, code) => addUnsavedItem(cart, changeOf(code)),
        showCart(booking),
      );
      return remove.reduce((cart, code) => removeUnsavedItem(cart, changeOf(code)), withAdded);
    },

    /** Resolves to the session's booking afterwards, even if only a part of the change has worked. */
    confirm: (own: Booking, { add = [], remove = [] }: Choice) =>
      withExpectedBooking(own, async () => {
        const toAdd = add.map(code => getOffer(code).ssrKey);
        const toRemove = remove.map(code => getOffer(code).ssrKey);
        await synchronizeWithServerAsync({ toAdd, toRemove }).catch(() => {});
        return retrieveInStateBooking();
      }),
  };
}

beforeEach(clearFaultsAndRequests);

test.each([
  ['', false],
  [', even if the first response to each change is lost', true],
])('bags are sold and removed only once, at the price on the screen%s', async (_how, isLost) => {
  const { saved, showCart, choose, confirm } = await openBagScreen();
  const choices: Choice[] = [
    { add: ['1BAG', 'BDL'] },
    { add: ['2BAG'], remove: ['BDL'] },
    { remove: ['1BAG', '2BAG'] },
  ];
  let own = saved;
  for (const choice of choices) {
    const chosen = choose(own, choice);
    expect(sumSections(chosen.journeys)).toBeCloseTo(chosen.amountDue);
    if (isLost) {
      await injectFault({ path: choice.add ? SALE : DELETION, kind: 'cutAfter' });
      own = await confirm(own, choice);
    }
    own = await confirm(own, choice);
    expect(own.breakdown?.balanceDue).toBeCloseTo(chosen.amountDue);
    expect(sumSections(showCart(own).journeys)).toBeCloseTo(chosen.amountDue);
  }
  expect(showCart(own).journeys).toEqual([]);
  expect(await fetchRecordedRequests(SALE)).toHaveLength(2);
  expect(await fetchRecordedRequests(DELETION)).toHaveLength(2);
});

test('a booking that is opened in between gets none of the bags, and they can be added again', async () => {
  const { saved, choose, confirm } = await openBagScreen();
  const own = await confirm(saved, { add: ['1BAG'] });
  await open('RETURN');
  const failure: unknown = await confirm(own, { add: ['BDL'] }).catch((error: unknown) => error);
  if (!(failure instanceof UnsavedChangesLost)) throw failure;
  expect(await fetchRecordedRequests(SALE)).toHaveLength(1);

  const choice = { add: ['1BAG', 'BDL'] };
  const { breakdown } = await confirm(failure.booking, choice);
  expect(breakdown?.balanceDue).toBeCloseTo(choose(failure.booking, choice).amountDue);
});
