import type { Page } from 'playwright-core';

import { changeFlight, fetchRecordedRequests, injectFault } from './support/airline';
import { requestAsApp } from './support/requestAsApp';
import { button } from './support/controls';
import { cancelElsewhere, fetchSavedBooking } from './support/otherDevice';
import { closeDialog, pressTwiceAtOnce } from './support/presses';
import { closeBrowser, endJourneys, openApp } from './support/openApp';

afterEach(endJourneys);
afterAll(closeBrowser);

const waitForHeading = (page: Page, heading: string) =>
  page.getByRole('heading', { name: heading, level: 1 }).waitFor();

/** From booking details until the airline has been told. */
async function cancelFlight(page: Page, ...places: number[]) {
  await page.getByRole('button', { name: /^Change or Cancel flights/ }).click();
  for (const place of places.length > 0 ? places : [0]) {
    await page.getByRole('switch', { name: 'Cancel flight' }).nth(place).click();
  }
  await pressTwiceAtOnce(button(page, 'Continue'));
}

/** The airline's balance is what the review shows. Answers with what is owed. */
async function finalize(page: Page): Promise<number> {
  await waitForHeading(page, 'Review and finalize');
  const { data } = await requestAsApp('GET', 'v1/booking');
  const owed = -data.breakdown.balanceDue;
  expect(owed).toBeGreaterThan(0);
  await page.getByText(`${owed.toFixed(2)} CAD`, { exact: true }).waitFor();
  await button(page, 'Finalize').click();
  await waitForHeading(page, 'Cancellation Processed');
  return owed;
}

/** By the station that they leave from. */
async function fetchSavedOrigins(recordLocator: string): Promise<string[]> {
  const { journeys } = await fetchSavedBooking(recordLocator);
  return journeys.map((journey: { designator: { origin: string } }) => journey.designator.origin);
}

test('one of two flights is cancelled, then the other', async () => {
  const { page } = await openApp({ address: '?screen=bookingDetails&booking=RETURN' });
  await cancelFlight(page, 1);
  await finalize(page);
  expect(await fetchRecordedRequests('FlightChange')).toHaveLength(1);
  expect(await fetchSavedOrigins('RETURN')).toEqual(['YYZ']);

  await button(page, 'Return to booking details').click();
  await cancelFlight(page);
  await finalize(page);
  expect(await fetchSavedOrigins('RETURN')).toEqual([]);
});

test('what comes back as vouchers is not counted with what goes back to the card', async () => {
  const { page } = await openApp({ address: '?screen=bookingDetails&booking=GIFTED' });
  await cancelFlight(page, 0, 1);
  const owed = await finalize(page);
  await page.getByLabel('Vouchers returned $400 ').waitFor();
  await page.getByLabel(`Total refund $${(owed - 400).toFixed(2)} `).waitFor();
});

test('whoever turns back, or gets no answer, still has the flight and can begin again', async () => {
  const { page } = await openApp({ address: '?screen=bookingDetails&booking=RETURN' });
  await injectFault({ path: 'FlightChange', kind: 'cutAfter' });
  await cancelFlight(page);
  await closeDialog(page, 'Info');

  await cancelFlight(page);
  await waitForHeading(page, 'Review and finalize');
  await page.keyboard.press('Escape');
  await waitForHeading(page, 'Change or cancel');
  await page.getByRole('switch', { name: 'Cancel flight', checked: true }).waitFor();
  await page.keyboard.press('Escape');
  await waitForHeading(page, 'Booking details');

  await cancelFlight(page);
  await finalize(page);
  expect(await fetchSavedOrigins('RETURN')).toEqual(['YVR']);
});

test('a flight that somebody else has cancelled is not cancelled again', async () => {
  const { page } = await openApp({ address: '?screen=changeFlight&booking=RETURN' });
  await waitForHeading(page, 'Change or cancel');
  await cancelElsewhere('RETURN');
  await page.getByRole('switch', { name: 'Cancel flight' }).first().click();
  await button(page, 'Continue').click();
  await closeDialog(page, 'Info');
  await page
    .getByRole('group')
    .filter({ hasText: /Vancouver.*Toronto/ })
    .waitFor();
});

test('nobody pays a fee for a flight that the airline has cancelled by then', async () => {
  const { page } = await openApp({ address: '?screen=bookingDetails&booking=ONEWAY' });
  await cancelFlight(page);
  await waitForHeading(page, 'Review and finalize');
  await page.getByText('Change / Cancellation Fees').waitFor();
  await changeFlight('ONEWAY', { isCancelled: true });
  await button(page, 'Finalize').click();
  await closeDialog(page, 'Your changes were not saved');
  await page.getByText('Flight QB100 to Montreal has been cancelled.').waitFor();
  await page.getByRole('button', { name: /^Change or Cancel flights/ }).click();
  await closeDialog(page, 'Rebooking in progress');
  const { journeys, breakdown } = await fetchSavedBooking('ONEWAY');
  expect([journeys.length, breakdown.balanceDue]).toEqual([1, 0]);
});

test('after the way back is cancelled, a way out flown days ago has no page to return to', async () => {
  const { page } = await openApp({ address: '?screen=bookingDetails&booking=MIDWAY' });
  await cancelFlight(page);
  await finalize(page);
  await button(page, 'Return to Home page').click();
  await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
});

test('who is checked in hears that cancelling the flight ends that', async () => {
  const { page } = await openApp({ address: '?screen=bookingDetails&booking=ERRAND' });
  await cancelFlight(page, 1);
  const warning = page.getByRole('dialog', { name: 'Cancel Check-in?' });
  await warning.getByRole('button', { name: 'Cancel' }).click();
  await warning.waitFor({ state: 'detached' });
  await button(page, 'Continue').click();
  await warning.getByRole('button', { name: 'OK' }).click();
  await waitForHeading(page, 'Review and finalize');
});
