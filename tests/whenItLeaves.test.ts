import type { Page } from 'playwright-core';

import { changeFlight, misbehave, untilQuiet } from './support/airline';
import { closeBrowser, endJourneys, openApp } from './support/traveller';

afterEach(endJourneys);
afterAll(closeBrowser);

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

const wait = (page: Page, minutes: number) =>
  page.evaluate(ms => {
    if (brevanPhone) brevanPhone.clockAheadMs += ms;
  }, minutes * 60_000);

/** "6:05am" */
function writeHour(stationTime: string): string {
  const [hours = 0, minutes] = stationTime.slice(11, 16).split(':').map(Number);
  return `${hours % 12 || 12}:${`${minutes}`.padStart(2, '0')}${hours < 12 ? 'am' : 'pm'}`;
}

test('a delay turns into an early departure that the live feed misses, and no page keeps the old hour', async () => {
  const { page } = await openApp();
  const late = JSON.parse(await changeFlight('PASSES', { delayMinutes: 180 }));
  await button(page, 'Continue as guest').click();
  await button(page, 'Add trips').click();
  await page.getByRole('textbox', { name: 'Last name' }).fill('Reed');
  await page.getByRole('textbox', { name: 'Confirmation number' }).fill('PASSES');
  await button(page, 'Retrieve booking').click();
  await page.getByText('Booking added').first().waitFor();
  const home = page.getByRole('tab', { name: /Home/ });
  await home.click();
  const card = page.getByRole('group').filter({ hasText: 'Manage Booking' });
  await card.getByText(writeHour(late.estimatedDeparture)).waitFor();
  await untilQuiet();

  const early = JSON.parse(await changeFlight('PASSES', { delayMinutes: -30 }));
  const hour = writeHour(early.estimatedDeparture);
  await misbehave({ path: 'flightinformation', kind: 'cut', times: 1000 });
  await wait(page, 2);
  await home.click();
  await card.getByText(hour).waitFor();

  await button(page, 'Boarding Pass').click();
  const pass = page.getByRole('group').filter({ hasText: 'Conf. PASSES' }).first();
  await pass.getByText(hour).waitFor();
  await page.keyboard.press('Escape');

  await button(page, 'Manage Booking').click();
  await page.getByRole('group').filter({ hasText: hour }).first().waitFor();
  expect(await page.getByText(writeHour(late.estimatedDeparture)).count()).toBe(0);
  await button(page, 'Flight details').click();
  await page.getByRole('heading', { name: 'Toronto Island to Montreal' }).waitFor();
  await page.getByText(hour).locator('visible=true').first().waitFor();

  await misbehave({ path: '*', kind: 'cut', times: 1000 });
  await page.evaluate(() => void Object.assign(brevanPhone ?? {}, { network: 'offline' }));
  await page.getByRole('dialog', { name: 'Connection lost' }).getByRole('button').click();
  await card.getByText(hour).waitFor();
  await button(page, 'Boarding Pass').click();
  await pass.getByText(hour).waitFor();
});
