/*
 * Follows new bags from the moment they are added until they are saved, discarded or removed, on
 * bookings with one or two flights. The tests add bags through the same controls as a traveller
 * and read the result from the baggage details of a flight. They wait for a route or heading after
 * moving between pages, since the pages for both flights have the same buttons.
 */
import type { Page } from 'playwright-core';

import { injectFault } from './support/airline';
import { button } from './support/controls';
import { closeBrowser, endJourneys, openApp } from './support/openApp';
import { closeDialog } from './support/presses';
import { readVisits } from './support/visits';

afterEach(endJourneys);
afterAll(closeBrowser);

/**
 * The name is a regular expression, so "^Add bags" matches a label that starts with these words,
 * whatever follows them.
 */
const card = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(name) });

/**
 * Needs the page for adding bags, and confirms one more bag for the flight shown there. Confirming
 * does not save it yet; that takes "Done".
 */
async function addCheckedBag(page: Page) {
  await card(page, 'Checked baggage').click();
  await button(page, 'plus 1 bag').click();
  await button(page, 'Confirm').click();
}

/** Opens the baggage details of the flight on this route, and returns their text. */
async function readBags(page: Page, route: string) {
  // Makes sure that the page of the right flight is in front before its details are opened.
  await page.getByLabel(route).waitFor();
  await button(page, 'Your baggage details').click();
  const details = page.getByRole('dialog');
  const text = await details.textContent();
  await details.getByRole('button').click();
  // Without this wait, the closing dialog could still cover the button that the caller presses
  // next.
  await details.waitFor({ state: 'detached' });
  return text;
}

test('a free bag on the outbound flight is saved when "Done" is pressed on the return flight', async () => {
  const { page } = await openApp({ address: '?screen=bookingDetails&booking=DETOUR' });
  await card(page, '^Add bags').click();
  await addCheckedBag(page);
  expect(await readBags(page, 'Toronto to Vancouver')).toContain('1 checked bag');
  await card(page, '^Total').click();
  await page.getByText('Unconfirmed Bags').waitFor();

  await button(page, 'Next Flight').click();
  expect(await readBags(page, 'Calgary to Toronto')).toContain('No checked bags');
  await button(page, 'Done').click();
  await page.getByText('Baggage added!').waitFor();
  await page.getByRole('heading', { name: 'Booking details' }).waitFor();

  // Loads the app anew with a different query on the same address, so the bag must come from the
  // saved booking and not from the state of the earlier page.
  await page.goto(new URL('?screen=addBags&booking=DETOUR', page.url()).href);
  expect(await readBags(page, 'Toronto to Vancouver')).toContain('1 checked bag');
});

test('leaving without saving removes the new bags of both flights', async () => {
  const { page } = await openApp({ address: '?screen=addBags&booking=DOLLAR' });
  await addCheckedBag(page);
  await button(page, 'Next Flight').click();
  await page.getByLabel('Toronto Island to Boston').waitFor();
  await addCheckedBag(page);
  // The bags page was visited once for each flight. Two different keys show that the second visit
  // did not reuse the first flight; a missing list gives a size of 0 and fails as well.
  const journeys = (await readVisits(page, 'checkedBaggage'))?.map(({ JourneyKey }) => JourneyKey);
  expect(new Set(journeys).size).toBe(2);

  await page.getByLabel('Toronto Island to Boston').waitFor();
  await button(page, 'Back').click();
  await page.getByLabel('Boston to Toronto Island').waitFor();
  // The first Back returns to the outbound flight, and this one leaves the page. The loss of the
  // bags has to be confirmed with OK.
  await button(page, 'Back').click();
  await button(page, 'OK').click();
  await page.getByRole('heading', { name: 'Booking details' }).waitFor();

  await card(page, '^Add bags').click();
  expect(await readBags(page, 'Boston to Toronto Island')).toContain('No checked bags');
  await button(page, 'Next Flight').click();
  expect(await readBags(page, 'Toronto Island to Boston')).toContain('No checked bags');
});

test('the traveller is warned before a new bag is lost, even if its price could not be loaded', async () => {
  const { page } = await openApp({ address: '?screen=bookingDetails&booking=ONEWAY' });
  await card(page, '^Add bags').click();
  await addCheckedBag(page);
  await button(page, 'Done').click();
  await page.getByText('Baggage added!').waitFor();
  // Injected after the message that the bag was added, so that the fault hits the loading of the
  // booking that follows and not the saving of the bag.
  await injectFault({ path: 'v1/booking', kind: 'cut', times: 2 });
  await closeDialog(page, 'Something went wrong');
  await button(page, 'Back').click();
  // The failed loading must not make the app forget that there is something to lose.
  await page.getByText('leave without saving your changes').waitFor();
});

test('after an unpaid bag is removed, booking details no longer offer to pay', async () => {
  const { page } = await openApp({ address: '?screen=bookingDetails&booking=ONEWAY' });
  await card(page, '^Add bags').click();
  await addCheckedBag(page);
  await button(page, 'Done').click();
  // Shows that the unpaid bag did lead to an offer to pay. Without this, the last line could pass
  // on a page that never had the button.
  await button(page, 'Review and pay').waitFor();

  await card(page, '^Add bags').click();
  await card(page, 'Checked baggage').click();
  await button(page, 'minus 1 bag').click();
  await button(page, 'Confirm').click();
  await page.getByText('Bringing additional bags?').waitFor();
  await button(page, 'Back').click();
  await page.getByRole('heading', { name: 'Booking details' }).waitFor();
  // The heading can appear before the booking is up to date, so this waits for the button to go
  // away. It also passes at once if the button is not there.
  await button(page, 'Review and pay').waitFor({ state: 'detached' });
});
