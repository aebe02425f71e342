/*
 * Chooses seats for a group and during a check-in, and compares the seat map with the booking in
 * the app's session. A second, separate session can take a seat in between, which forces the app
 * to undo its changes. Totals are read from the screen before a press that leaves it, and then
 * compared with the balance that the airline reports. The order of passengers in the booking gives
 * the order in the expected lists.
 */
import type { Page } from 'playwright-core';

import { connectPhone } from '../sandbox/testPhone';
import { injectFault } from './support/airline';
import { button } from './support/controls';
import { closeBrowser, endJourneys, openApp } from './support/openApp';
import { closeDialog, pressTwiceAtOnce } from './support/presses';
import { requestAsApp } from './support/requestAsApp';

afterEach(endJourneys);
afterAll(closeBrowser);

/**
 * The accessible name goes on after the comma, for instance with "unavailable", so only its start
 * is matched.
 */
const seat = (page: Page, designator: string) => button(page, new RegExp(`^Seat ${designator},`));
const person = (page: Page, name: string) => button(page, new RegExp(`^${name} Reed,`));

/** The bar below the seat map treats two presses within this time as one. */
const DOUBLE_TAP_MS = 500;

/**
 * The last match is taken if several amounts are shown. Parsing stops at the currency, so "42.50
 * CAD" gives 42.5, and a missing text gives NaN, which equals no real balance.
 */
async function readTotal(page: Page): Promise<number> {
  const total = await page
    .getByText(/^[\d,.]+ CAD$/)
    .last()
    .textContent();
  return Number.parseFloat(total ?? '');
}

/** Holds the seat in another session, as if another traveller were choosing it. */
async function takeSeatElsewhere(recordLocator: string, flight: number, designator: string) {
  // Connects to the airline that the app is using. Closing does nothing, so this extra phone
  // cannot end it for the test.
  const phone = await connectPhone({ to: { origin: airline, close: async () => {} } });
  const sendRequest = async (method: string, path: string, body?: object) => {
    const answer = await phone.request('reservations', method, `api/${path}`, body);
    return answer.body.data;
  };
  const name = `recordlocator=${recordLocator}&lastname=Reed`;
  // Retrieving the booking comes first: it puts it into this session and yields the journey key
  // that the seat maps need.
  const { journeys } = await sendRequest('GET', `nsk/v2/booking/retrieve?${name}`);
  const maps = await sendRequest(
    'GET',
    `nsk/v4/booking/seatmaps/journey/${journeys[0].journeyKey}`,
  );
  const units: { designator?: string; unitKey: string }[] =
    maps[flight].seatMap.decks[1].compartments.Y.units;
  const unitKey = units.find(unit => unit.designator === designator)?.unitKey;
  const sold = await sendRequest('POST', 'v2/graph/SellSeats', {
    operationName: 'SellSeats',
    query: `mutation SellSeats { seatAddv2(passengerKey: "P-1", unitKey: "${unitKey}") { unitKey } }`,
  });
  // Makes sure that the seat is really gone. Otherwise the test would go on without the conflict
  // it is about.
  expect(sold.seatAddv2.unitKey).toBe(unitKey);
}

const CHECKED_IN = 1;

/**
 * The record is keyed by passenger, and its order is kept when it is turned into a list.
 */
interface SeatedFlight {
  passengerSegment: Record<string, { seats: { unitDesignator: string }[]; liftStatus: number }>;
}

/** From the session's booking: the seat and check-in of each passenger on each flight, and the balance due. */
async function fetchBookingInState() {
  const { data } = await requestAsApp('GET', 'v1/booking');
  const journeys: { segments: SeatedFlight[] }[] = data.journeys;
  // Journeys are flattened into flights, each a list of passengers. Two flights with three people
  // give two lists of three.
  const flights = journeys
    .flatMap(({ segments }) => segments)
    .map(({ passengerSegment }) => Object.values(passengerSegment));
  return {
    seats: flights.map(people => people.map(({ seats }) => seats[0]?.unitDesignator)),
    isCheckedIn: flights.map(people => people.map(({ liftStatus }) => liftStatus === CHECKED_IN)),
    due: data.breakdown.balanceDue,
  };
}

test('a group can choose seats on both flights, even if a chosen seat is taken meanwhile and a response is lost', async () => {
  const { page } = await openApp({ address: '?screen=seatSelection&booking=SUNSET' });
  // Nobody has been selected yet, so this seat goes to Lou, who comes first in the booking.
  await seat(page, '5A').click();
  await page.getByLabel('Seat 5A', { exact: true }).waitFor();
  await person(page, 'Abe').click();
  await seat(page, '5B').click();
  // A second press that counted would go beyond the second flight, where the next seats are
  // chosen.
  await pressTwiceAtOnce(button(page, 'Next Flight'));
  await person(page, 'Lou').click();
  await seat(page, '6A').click();
  await person(page, 'Mae').click();
  await seat(page, '6B').click();

  // Flights are counted from zero, so this is the second one, where Mae has just chosen 6B.
  await takeSeatElsewhere('SUNSET', 1, '6B');
  await injectFault({ path: 'graph/DeleteSeats', kind: 'cutAfter' });
  // Without the pause, Done could be taken for a repeated press of Next Flight and be ignored.
  await page.waitForTimeout(DOUBLE_TAP_MS);
  await pressTwiceAtOnce(button(page, 'Done'));
  await closeDialog(page, 'Something went wrong');
  const oldSeats = ['17A', '17B', '17C'];
  // One seat was lost, yet all have to go back: 5A, 5B and 6A were free, but a half-changed
  // booking must not remain.
  expect(await fetchBookingInState()).toMatchObject({ seats: [oldSeats, oldSeats], due: 0 });

  await page.getByLabel('Seat 6B, unavailable').waitFor();
  await seat(page, '7C').click(); // Mae is still selected
  const due = await readTotal(page);
  await pressTwiceAtOnce(button(page, 'Done'));
  await page.getByRole('heading', { name: 'Booking details' }).waitFor();
  // One row per flight, in the order Lou, Abe, Mae. Mae keeps 17C on the first flight and Abe 17B
  // on the second, as no new seat was chosen for them there.
  const seats = [
    ['5A', '5B', '17C'],
    ['6A', '17B', '7C'],
  ];
  expect(await fetchBookingInState()).toMatchObject({ seats, due });
  expect(await readTotal(page)).toBe(due);
});

test('a passenger can check in and change seats with only the keyboard and a screen reader', async () => {
  const { page } = await openApp({
    address: '?screen=checkInPassengerSelection&booking=COUPLE',
    phone: { isScreenReaderOn: true },
  });
  const press = (name: string | RegExp) => button(page, name).press('Enter');
  // Each heading is awaited before the next press, which could otherwise hit the button of the
  // page that is being left. The lookahead skips "Continue as guest".
  const goOn = async (...headings: string[]) => {
    for (const heading of headings) {
      await press(/^(Continue(?! as guest)|Finalize)/);
      await page.getByRole('heading', { name: heading }).first().waitFor();
    }
  };
  // Takes Art out of the check-in, as the result at the end shows: only Bea is checked in.
  await page.getByRole('checkbox', { name: /Art Reed/ }).press('Enter');
  await goOn(
    'Personal information',
    'Contact information',
    'Dangerous goods',
    'Customize your trip',
  );

  await press(/^Seat, .* 27A/);
  // A locator is looked up anew at each use, so this one follows the focus through the whole test.
  const focused = page.locator(':focus');
  const title = focused.and(page.getByRole('heading', { name: 'Seat selection' }));
  await title.waitFor();
  await page.getByLabel('Seat 27B, unavailable').waitFor(); // Art's seat
  // Empties the list in place, so that only what is announced for the new seat is compared below.
  await page.evaluate(() => brevanPhone?.announcements.splice(0));
  await press(/^Seat 26A, \$/);
  await page.keyboard.press('Tab');
  await focused.and(page.getByLabel(/^Seat 26A, Bea Reed, .* Selected/)).waitFor();
  await page.waitForFunction(() => brevanPhone?.announcements.length);
  // Parsing has dropped trailing zeros, and toFixed restores them: 12.5 becomes "12.50".
  expect(await page.evaluate(() => brevanPhone?.announcements)).toEqual([
    `Bea Reed 26A. Total (taxes incl.) ${(await readTotal(page)).toFixed(2)}`,
  ]);
  await press('Done');
  await page.getByText('Review').waitFor(); // the new seat has to be paid

  await press(/^Seat, .* 26A/);
  await title.waitFor(); // otherwise, the title would take the focus from the seat
  // Bea's former seat costs nothing, so going back to it has to clear the balance.
  await press(/^Seat 27A, \$0/);
  await page.getByLabel(/^Seat 27A, Bea Reed, .* Selected/).waitFor();
  await press('Done');
  await button(page, /^Seat, .* 27A/).waitFor();
  await goOn('Skip flight options');
  await press('Continue');
  await page.getByRole('heading', { name: 'Finalizing check-in' }).waitFor();
  // One flight, with Bea before Art. Both sit where they started, and nothing is left to pay.
  expect(await fetchBookingInState()).toEqual({
    seats: [['27A', '27B']],
    isCheckedIn: [[true, false]],
    due: 0,
  });
});
