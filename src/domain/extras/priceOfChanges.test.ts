/** @sandbox */
import { SeatAssignmentMode } from '@/graphql';
import { getCart, getJourneysFeeBreakDown } from '@/model/cart';
import { SeatAvailability, ShoppingCartType } from '@/model/enumerations';
import { type BookingSnapshot, getBalanceDue } from '@/model/bookings';
import type { Booking } from '@/model/records';
import { arraySum } from '@/model/utilities';

import { cancelJourney, moveJourney } from '../../../tests/support/flightChanges';
import { sumSections } from '../../../tests/support/sumSections';
import { retrieveInStateBooking } from '../bookings/bookingInState';
import { withExpectedBooking } from '../bookings/withExpectedBooking';
import { getSettledBooking } from '../bookings/savedBooking';
import { fetchBookingRetrieveAsBooking } from '../bookings/retrieveBooking';
import { deleteAndSellSeats, fetchSeatMapByJourney } from '../seats/seatRequests';
import { getPassengerSsrAvailability } from './bagAvailability';
import { sellBundles } from './bundles';
import { synchronizeWithServerAsync } from './ssrChanges';

/** Changes the session's booking. Extras are for the first passenger on the first journey. */
type Change = (booking: Booking) => Promise<unknown>;

const PASSENGER = 'P-1';
const OUT = 0;
const BACK = 1;

/**
 * Finds a journey by its position, so `OUT` and `BACK` hold only for a booking that still has both
 * journeys. Throws if the journey or its first segment is missing, so that a changed test booking
 * fails here with a clear message.
 */
function getJourney({ journeys }: Booking, place = OUT) {
  const journey = journeys[place];
  const [segment] = journey?.segments ?? [];
  if (!journey || !segment) throw new Error('The story has lost its flight');
  const { origin = '', destination = '', departure = '' } = journey.designator ?? {};
  return { journey, segment, origin, destination, departure };
}

/**
 * Looks only at the first segment of the first journey. The result is undefined if the passenger
 * is not listed there.
 */
const getHoldings = (booking: Booking) =>
  getJourney(booking).segment.passengerSegment.find(it => it.passengerKey === PASSENGER);

const cancel =
  (place: number): Change =>
  booking =>
    cancelJourney(booking, place);

/**
 * With 0 `days` the journey stays on its day, and only the fare or the flight changes. The rows
 * below pass 1 for a move to another day.
 */
const move =
  (place: number, days: number, productClass: string): Change =>
  booking =>
    moveJourney(booking, place, days, productClass);

/**
 * Swaps the passenger's seat on the first segment for the first open one of a price group. Only
 * the first cabin of the seat map is searched.
 */
const exchangeSeat =
  (group: number): Change =>
  async booking => {
    const { journeyKey = '' } = getJourney(booking).journey;
    const [cabin] = await fetchSeatMapByJourney({ journeyKey });
    const wanted = cabin?.seatMap.decks
      .flatMap(({ compartments }) => compartments)
      .flatMap(({ units }) => units)
      .find(unit => unit.group === group && unit.availability === SeatAvailability.Open);
    // The first map names the seat to get, the second the seat that the passenger holds now. Both
    // are keyed by passenger.
    await deleteAndSellSeats(
      { [PASSENGER]: wanted?.unitKey ?? '' },
      { [PASSENGER]: getHoldings(booking)?.seats[0]?.unitKey ?? '' },
      { seatAssignmentMode: SeatAssignmentMode.PreSeatAssignment, journeyKey },
    );
  };

const addBag =
  (code: string): Change =>
  async booking => {
    const { ssrs } = await getPassengerSsrAvailability(booking, getJourney(booking).journey);
    // The same SSR has a separate key for each passenger, so the offer is looked up by code first
    // and by passenger second.
    const offer = ssrs.find(({ ssrCode }) => ssrCode === code)?.passengersAvailability[PASSENGER];
    await synchronizeWithServerAsync({ toAdd: [offer?.ssrKey ?? ''], toRemove: [] });
  };

/**
 * Removes the first SSR that the passenger holds, so the booking must have its bag in that place.
 * A key that is not in the booking is skipped without an error. The check that `due` is not 0
 * would then fail the test.
 */
const giveBagBack: Change = booking => {
  const ssrKey = getHoldings(booking)?.ssrs[0]?.ssrKey ?? '';
  return synchronizeWithServerAsync({ toAdd: [], toRemove: [ssrKey] });
};

const addBundle =
  (code: string): Change =>
  booking =>
    sellBundles(booking, getJourney(booking).journey.journeyKey ?? '', { [PASSENGER]: code });

/**
 * Retrieves a booking, changes it in a step of `withExpectedBooking` and reads the result from the
 * session. `saved` stays as it was before the change, so it serves both as the snapshot to compare
 * with and as the starting point for `due`.
 */
async function makeChange(recordLocator: string, make: Change) {
  const saved = await fetchBookingRetrieveAsBooking(recordLocator, 'Reed');
  const booking = await withExpectedBooking(saved, async () => {
    await make(saved);
    return retrieveInStateBooking();
  });
  const snapshot: BookingSnapshot = { committedSnapshot: saved };
  // Subtracts what was already owed, because a saved booking can have an open balance. If 50 was
  // due before and 80 is due after, the change itself costs 30.
  return { booking, snapshot, due: getBalanceDue(booking) - getBalanceDue(saved) };
}

/**
 * Adds up the four lists of the cart, as a second way to reach the amount that the sections by
 * journey give.
 */
function sumLists(booking: Booking, snapshot: BookingSnapshot): number {
  const cart = getCart({ booking, snapshot, shoppingCartType: ShoppingCartType.BookingManagement });
  const items = [
    ...cart.ancillariesBreakdown,
    ...cart.faresBreakdown,
    ...cart.othersBreakdown,
    ...cart.taxesAndFeesBreakdown,
  ];
  // `amount` is the price of one item. Two bags at 40 count as 80.
  return arraySum(items, ({ amount, count }) => amount * count);
}

// Each row has the event for the test's title, the record locator of a test booking and the change
// to make. These changes are to flights, and the whole balance is checked, not just the part that
// the change adds.
test.each<[string, string, Change]>([
  [
    'a discounted fare is changed for a more expensive one, on the same flight',
    'SAVING',
    move(OUT, 0, 'FL'),
  ],
  ['a flight with a discounted fare is cancelled', 'SAVING', cancel(OUT)],
  ['a journey with a paid seat is moved', 'DOLLAR', move(OUT, 1, 'FI')],
  ['a journey with an unpaid bag is moved', 'UNPAID', move(OUT, 1, 'FL')],
  ['only the return flight is left, and is moved', 'MIDWAY', move(BACK, 1, 'FR')],
  ['the outbound flight is cancelled, and the return flight stays', 'DOLLAR', cancel(OUT)],
  ['a family changes to another fare on the same day', 'FAMILY', move(OUT, 0, 'FI')],
  ['a family with a lap infant cancels', 'FAMILY', cancel(OUT)],
  ['a traveller with a cat cancels', 'KITTEN', cancel(OUT)],
  ['a journey with an unpaid bag is cancelled', 'UNPAID', cancel(OUT)],
  ['a journey bought with points is moved', 'POINTS', move(OUT, 1, 'FI')],
  ['a connection is moved free of charge', 'SWITCH', move(OUT, 1, 'NV')],
])('charges and credits add up to what is due when %s', async (_event, recordLocator, make) => {
  const { booking } = await makeChange(recordLocator, make);
  // The comparison is with the settled booking here, not with the one from before the change. That
  // is why the sum must match the full balance due. Without a settled booking, the changed booking
  // is compared with itself.
  const committedSnapshot = getSettledBooking(recordLocator) ?? booking;
  const journeys = getJourneysFeeBreakDown(booking, { committedSnapshot });
  // Sums of decimal amounts can differ in the last digits. `toBeCloseTo` accepts a difference
  // below 0.005, which is less than a cent.
  expect(sumSections(journeys)).toBeCloseTo(getBalanceDue(booking));
});

// These changes are to extras, and the flights stay. The snapshot is the booking from before the
// change, so the sums must match only the difference in the balance, `due`.
test.each<[string, string, Change]>([
  ['a paid seat is exchanged for a more expensive one', 'DOLLAR', exchangeSeat(3)],
  ['a paid seat is exchanged for one that a bundle includes', 'BUNDLE', exchangeSeat(1)],
  ['a bag is added', 'DOLLAR', addBag('1BAG')],
  ['a carry-on bag is added', 'BASICS', addBag('BDL')],
  ['an unpaid bag is removed', 'UNPAID', giveBagBack],
  ['a bundle is added to a paid seat', 'BASICS', addBundle('BB05')],
  ['a bundle is exchanged for a cheaper one', 'DOUBLE', addBundle('SB03')],
])('sections and lists add up to what is due when %s', async (_event, recordLocator, make) => {
  const { booking, snapshot, due } = await makeChange(recordLocator, make);
  // A change that did nothing would make every sum 0, and the next two checks would pass without
  // testing anything.
  expect(due).not.toBeCloseTo(0);
  expect(sumSections(getJourneysFeeBreakDown(booking, snapshot))).toBeCloseTo(due);
  expect(sumLists(booking, snapshot)).toBeCloseTo(due);
});
