import type { Page } from 'playwright-core';

import { changeFlight, fetchRecordedRequests, injectFault } from './support/airline';
import { button } from './support/controls';
import { closeBrowser, endJourneys, openApp } from './support/openApp';
import { cancelElsewhere, fetchSavedBooking } from './support/otherDevice';
import { closeDialog, pressTwiceAtOnce } from './support/presses';
import { requestAsApp } from './support/requestAsApp';

afterEach(endJourneys);
afterAll(closeBrowser);

const waitForHeading = (page: Page, heading: string) =>
  page.getByRole('heading', { name: heading, level: 1 }).waitFor();

/** From booking details, selects the flights to cancel and continues. */
async function cancelFlight(page: Page, ...places: number[]) {
  await page.getByRole('button', { name: /^Change or Cancel flights/ }).click();
  for (const place of places.length > 0 ? places : [0]) {
    await page.getByRole('switch', { name: 'Cancel flight' }).nth(place).click();
  }
  await pressTwiceAtOnce(button(page, 'Continue'));
}

/** Checks that the review shows the refund that the airline owes, and finalizes the cancellation. Returns the amount. */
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

/** The origin of each journey that is left in the saved booking. */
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

test('returned vouchers are not included in the total refund', async () => {
  const { page } = await openApp({ address: '?screen=bookingDetails&booking=GIFTED' });
  await cancelFlight(page, 0, 1);
  const owed = await finalize(page);
  await page.getByLabel('Vouchers returned $400 ').waitFor();
  await page.getByLabel(`Total refund $${(owed - 400).toFixed(2)} `).waitFor();
});

test('if the response is lost or the traveller goes back, the flight is kept and can be cancelled again', async () => {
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

test('a flight that was cancelled on another device is not cancelled again', async () => {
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

test('there is no cancellation fee if the airline cancels the flight before the traveller has finished', async () => {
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

test('if only a flight from days ago is left after a cancellation, the traveller returns to Home', async () => {
  const { page } = await openApp({ address: '?screen=bookingDetails&booking=MIDWAY' });
  await cancelFlight(page);
  await finalize(page);
  await button(page, 'Return to Home page').click();
  await page.getByRole('tab', { name: 'Home', selected: true }).waitFor();
});

test('a passenger who is checked in is warned that the check-in will be cancelled with the flight', async () => {
  const { page } = await openApp({ address: '?screen=bookingDetails&booking=ERRAND' });
  await cancelFlight(page, 1);
  const warning = page.getByRole('dialog', { name: 'Cancel Check-in?' });
  await warning.getByRole('button', { name: 'Cancel' }).click();
  await warning.waitFor({ state: 'detached' });
  await button(page, 'Continue').click();
  await warning.getByRole('button', { name: 'OK' }).click();
  await waitForHeading(page, 'Review and finalize');
});
