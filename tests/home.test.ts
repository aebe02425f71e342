import type { Page } from 'playwright-core';

import { calmDown, getRequests, misbehave, timeOutTokens } from './support/airline';
import { cancelElsewhere } from './support/otherPhone';
import { closeBrowser, endJourneys, openApp } from './support/traveller';

afterEach(endJourneys);
afterAll(closeBrowser);

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Goes in as a guest, adds a booking and comes back to Home. */
async function addTrip(page: Page, recordLocator: string) {
  await button(page, 'Continue as guest').click();
  await button(page, 'Add trips').click();
  await page.getByRole('textbox', { name: 'Last name' }).fill('Reed');
  await page.getByRole('textbox', { name: 'Confirmation number' }).fill(recordLocator);
  await button(page, 'Retrieve booking').click();
  await page.getByText('Booking added').first().waitFor();
  await page.getByRole('tab', { name: /Home/ }).click();
}

test('a stored trip is there without a network, and stays when it cannot be refreshed', async () => {
  const { page } = await openApp();
  await addTrip(page, 'ONTIME');
  await button(page, 'Check-in').waitFor();

  await misbehave({ path: '*', kind: 'cut', times: 1000 });
  await page.addInitScript(() => Object.assign(brevanPhoneSetup ?? {}, { network: 'offline' }));
  await page.reload();
  await page.getByText('Montreal').waitFor();
  expect(await button(page, 'Manage Booking').isDisabled()).toBe(true);

  await calmDown();
  await misbehave({ path: 'BusinessRules', kind: 'status', status: 400 });
  await page.evaluate(() => void Object.assign(brevanPhone ?? {}, { network: 'online' }));
  await page.getByRole('button', { name: /Connection restored/ }).click();
  const error = page.getByRole('dialog', { name: 'Something went wrong' });
  await error.getByRole('button').click();
  expect(await button(page, 'Manage Booking').isDisabled()).toBe(true);

  await page.getByRole('tab', { name: /Home/ }).click();
  await button(page, 'Check-in').waitFor();
  expect(await button(page, 'Manage Booking').isEnabled()).toBe(true);

  // Two days later the app is still open in the background.
  await page.evaluate(() => {
    const phone = Object.assign(brevanPhone ?? {}, { appState: 'background' });
    Object.assign(phone, { clockAheadMs: 172_800_000, appState: 'active' });
  });
  await button(page, 'Add trips').waitFor();
});

test('a press on check-in finds out that the flight is no longer booked', async () => {
  const { page } = await openApp();
  await addTrip(page, 'ONTIME');
  await button(page, 'Check-in').waitFor();
  await cancelElsewhere('ONTIME');

  await button(page, 'Check-in').click();
  await page.getByRole('dialog', { name: 'No booking found' }).getByRole('button').click();
  await button(page, 'Add trips').waitFor();
});

test('a member sees the next trips first, tries the one again that failed, and leaves none behind', async () => {
  const { page } = await openApp();
  await misbehave({ path: 'bookingsbypassenger', kind: 'delay', delayMs: 1000, times: 3 });
  await misbehave({ path: 'BusinessRules', kind: 'status', status: 400 });
  await button(page, 'Sign in').click();
  await page.getByRole('textbox', { name: /Email/ }).fill('kim@brevan.test');
  await page.getByRole('textbox', { name: /Password/ }).fill('Brevan123');
  await button(page, 'Sign In').click();

  const cards = page.getByRole('group');
  await cards.first().waitFor();
  expect(await cards.count()).toBe(4);
  await cards.nth(5).waitFor();

  const manage = button(page, 'Manage Booking');
  await manage.nth(4).waitFor();
  await calmDown();
  await button(page, 'Tap to refresh').click();
  await manage.nth(5).waitFor();
  expect(await getRequests('BusinessRules')).toHaveLength(1);

  await page.evaluate(() => void Object.assign(brevanPhone ?? {}, { clockAheadMs: 1_860_000 }));
  await misbehave({ path: 'v1/user/person', kind: 'status', status: 400 });
  await page.getByRole('tab', { name: /Home/ }).click();
  const error = page.getByRole('dialog', { name: 'Something went wrong' }).getByRole('button');
  await error.click();
  expect(await manage.count()).toBe(6);

  const credentials = { username: 'kim@brevan.test', password: 'replaced on the web' };
  await page.evaluate(given => void Object.assign(brevanPhone ?? {}, given), { credentials });
  await timeOutTokens();
  await page.getByRole('tab', { name: /Home/ }).click();
  await error.click();
  await button(page, 'Add trips').waitFor();
  expect(await cards.count()).toBe(0);
});
