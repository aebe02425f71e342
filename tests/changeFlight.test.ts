import type { Page } from 'playwright-core';

import {
  changeAnyFlight,
  fetchRecordedRequests,
  injectFault,
  waitUntilRequested,
} from './support/airline';
import { button } from './support/controls';
import { fillInCard } from './support/creditCard';
import { closeBrowser, endJourneys, openApp } from './support/openApp';
import { fetchSavedBooking } from './support/otherDevice';
import { closeDialog, pressNotification, pressTwiceAtOnce } from './support/presses';
import { requestAsApp } from './support/requestAsApp';

afterEach(endJourneys);
afterAll(closeBrowser);

const waitForHeading = (page: Page, heading: string) =>
  page.getByRole('heading', { name: heading, level: 1 }).waitFor();

/** The bar below the seat map treats two presses within this time as one. */
const DOUBLE_TAP_MS = 500;

/** In the booking details, chooses to change all flights, and opens the list of new flights. */
async function openOtherFlights(page: Page) {
  await button(page, /^Change or Cancel flights/).click();
  await waitForHeading(page, 'Change or cancel');
  for (const wish of await page.getByRole('switch', { name: 'Change flight' }).all()) {
    await wish.click();
  }
  await pressTwiceAtOnce(button(page, 'Continue'));
}

/** Chooses the first flight after the booked one, in the better cabin. */
async function chooseNextFlight(page: Page, heading: string) {
  await waitForHeading(page, heading);
  await button(page, /^BrevanReserve/)
    .nth(1)
    .click();
  await page.getByRole('radio', { name: /^Corvo Fare/ }).click();
  await pressTwiceAtOnce(button(page, /^(Next flight|OK)$/));
}

interface SavedFlight {
  identifier: { identifier: string };
  passengerSegment: Record<string, { seats: { unitDesignator: string }[] }>;
}

async function fetchSavedFlights(recordLocator: string) {
  const { journeys, breakdown } = await fetchSavedBooking(recordLocator);
  const flights: SavedFlight[] = journeys.flatMap(
    ({ segments }: { segments: SavedFlight[] }) => segments,
  );
  return {
    flights: flights.map(({ identifier }) => identifier.identifier),
    seats: flights.map(({ passengerSegment }) =>
      Object.values(passengerSegment).map(({ seats }) => seats[0]?.unitDesignator),
    ),
    due: breakdown.balanceDue,
  };
}

/** Checks that the app shows the balance due of the session's booking. */
async function expectBalance(page: Page) {
  const { data } = await requestAsApp('GET', 'v1/booking');
  const { balanceDue } = data.breakdown;
  expect(balanceDue).toBeGreaterThan(0);
  await page
    .getByText(`${balanceDue.toFixed(2)} CAD`, { exact: true })
    .last()
    .waitFor();
}

test('after the outbound flight, the return flight can still be changed, with a new seat, and paid', async () => {
  const { page } = await openApp({ address: '?screen=bookingDetails&booking=MIDWAY' });
  const { flights } = await fetchSavedFlights('MIDWAY');
  await openOtherFlights(page);
  await chooseNextFlight(page, 'Select return flight');
  await waitForHeading(page, 'Selected flights');
  expect(await fetchRecordedRequests('FlightChange')).toHaveLength(1);
  await expectBalance(page);

  await page.getByRole('switch', { name: 'Return' }).click();
  await button(page, /^Change or select seats/).click();
  await button(page, /^Seat 3A,/).click();
  await page.waitForTimeout(DOUBLE_TAP_MS);
  await button(page, 'Done').click();
  await waitForHeading(page, 'Selected flights');
  await button(page, 'Review').click();
  await waitForHeading(page, 'Review and finalize');
  await expectBalance(page);
  expect(await fetchSavedFlights('MIDWAY')).toMatchObject({ flights, due: 0 });

  await page.getByRole('checkbox').click();
  await button(page, 'Pay').click();
  await fillInCard(page, 'Sue Reed');
  await button(page, 'Complete Payment').click();
  await page.getByText('Approved').waitFor();
  await button(page, 'Continue').click();
  await waitForHeading(page, 'Booking details');
  const saved = await fetchSavedFlights('MIDWAY');
  expect(saved).toMatchObject({ seats: [expect.anything(), ['3A']], due: 0 });
  expect(saved.flights[0]).toBe(flights[0]);
  expect(saved.flights[1]).not.toBe(flights[1]);
  await page
    .getByRole('group')
    .filter({ hasText: `QB${saved.flights[1]}` })
    .waitFor();
});

test('both flights are changed in one request, which can be repeated after its response was lost', async () => {
  const { page } = await openApp({ address: '?screen=bookingDetails&booking=RETURN' });
  const { flights } = await fetchSavedFlights('RETURN');
  await injectFault({ path: 'FlightChange', kind: 'cutAfter' });
  await openOtherFlights(page);
  await chooseNextFlight(page, 'Select departing flight');
  await waitForHeading(page, 'Select return flight');
  await page.keyboard.press('Escape'); // Android's back key
  await chooseNextFlight(page, 'Select departing flight');
  await chooseNextFlight(page, 'Select return flight');
  await closeDialog(page, 'Info');
  await waitForHeading(page, 'Booking details');
  expect(await button(page, 'Review').count()).toBe(0);

  await openOtherFlights(page);
  await chooseNextFlight(page, 'Select departing flight');
  await chooseNextFlight(page, 'Select return flight');
  await waitForHeading(page, 'Selected flights');
  expect(await fetchRecordedRequests('FlightChange')).toHaveLength(2);
  await expectBalance(page);
  expect(await fetchSavedFlights('RETURN')).toMatchObject({ flights, due: 0 });
});

test('the card is not charged for a new flight that the airline has cancelled meanwhile', async () => {
  const { page } = await openApp({
    address: '?screen=changeFlightResultsScreen&booking=ONEWAY&member=kim@brevan.test',
  });
  const { flights } = await fetchSavedFlights('ONEWAY');
  await chooseNextFlight(page, 'Select departing flight');
  await waitForHeading(page, 'Selected flights');
  await button(page, 'Review').click();
  await page.getByRole('checkbox').click();
  await button(page, 'Pay').click();
  await fillInCard(page, 'Ada Reed');
  const { data } = await requestAsApp('GET', 'v1/booking');
  const [{ identifier, designator }] = data.journeys[0].segments;
  const date = designator.departure.slice(0, 10);
  await changeAnyFlight(`QB${identifier.identifier}`, { date, isCancelled: true });
  await button(page, 'Complete Payment').click();
  await closeDialog(page, 'Your changes were not saved');
  await page
    .getByRole('group')
    .filter({ hasText: `QB${flights[0]}` })
    .waitFor();
  expect(await fetchRecordedRequests('v4/booking/payments')).toEqual([]);
});

test('on the smallest phone, the price of the first fare is visible without scrolling', async () => {
  const { page } = await openApp({
    width: 320,
    height: 568,
    language: 'fr-CA',
    address: '?screen=changeFlightResultsScreen&booking=ONEWAY&language=fr',
  });
  await button(page, /^BrevanClassique/)
    .nth(1)
    .click();
  const price = page.getByRole('radio').first().getByText('CAD');
  await price.waitFor();
  await page.waitForTimeout(500); // until the sheet has opened
  const bottom = ({ y, height }: { y: number; height: number }) => y + height;
  const [priceBox, buttonBox] = [await price.boundingBox(), await button(page, 'OK').boundingBox()];
  expect(priceBox && bottom(priceBox)).toBeLessThan(buttonBox?.y ?? 0);
});

test("a notification that replaces the session's booking during a flight change does not make the traveller pay for it", async () => {
  const { page } = await openApp({
    address: '?screen=changeFlightResultsScreen&booking=GOHOME&member=kim@brevan.test',
  });
  await injectFault({ path: 'FlightChange', kind: 'delay', delayMs: 1000 });
  await chooseNextFlight(page, 'Select return flight');
  await waitUntilRequested('FlightChange');
  // The app retrieves this booking to find out that its trip is over. This replaces the session's booking.
  await pressNotification(page, 'LANDED');
  await closeDialog(page, 'Flight unavailable');
  await waitForHeading(page, 'Selected flights');
  await button(page, 'Review').click();
  await closeDialog(page, 'Your changes were not saved');
  await waitForHeading(page, 'Booking details');
});
