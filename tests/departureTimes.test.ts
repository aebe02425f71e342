import type { Page } from 'playwright-core';

import { addTrip } from './support/addTrip';
import { changeFlight, injectFault, waitUntilIdle } from './support/airline';
import { button } from './support/controls';
import { closeBrowser, endJourneys, openApp } from './support/openApp';
import { closeDialog } from './support/presses';

afterEach(endJourneys);
afterAll(closeBrowser);

const advanceClock = (page: Page, minutes: number) =>
  page.evaluate(ms => {
    if (brevanPhone) brevanPhone.clockAheadMs += ms;
  }, minutes * 60_000);

/** Writes the hour like the app, such as "6:05am". */
function formatHour(stationTime: string): string {
  const [hours = 0, minutes] = stationTime.slice(11, 16).split(':').map(Number);
  return `${hours % 12 || 12}:${`${minutes}`.padStart(2, '0')}${hours < 12 ? 'am' : 'pm'}`;
}

test('if a delayed flight will leave early instead, all pages show the new time, even without the live feed', async () => {
  const { page } = await openApp();
  const late = JSON.parse(await changeFlight('PASSES', { delayMinutes: 180 }));
  await addTrip(page, 'PASSES');
  const card = page.getByRole('group').filter({ hasText: 'Manage Booking' });
  await card.getByText(formatHour(late.estimatedDeparture)).waitFor();
  await waitUntilIdle();

  const early = JSON.parse(await changeFlight('PASSES', { delayMinutes: -30 }));
  const hour = formatHour(early.estimatedDeparture);
  await injectFault({ path: 'flightinformation', kind: 'cut', times: 1000 });
  await advanceClock(page, 2);
  await page.getByRole('tab', { name: /Home/ }).click();
  await card.getByText(hour).waitFor();

  await button(page, 'Boarding Pass').click();
  const pass = page.getByRole('group').filter({ hasText: 'Conf. PASSES' }).first();
  await pass.getByText(hour).waitFor();
  await page.keyboard.press('Escape');

  await button(page, 'Manage Booking').click();
  await page.getByRole('group').filter({ hasText: hour }).first().waitFor();
  expect(await page.getByText(formatHour(late.estimatedDeparture)).count()).toBe(0);
  await button(page, 'Flight details').click();
  await page.getByRole('heading', { name: 'Toronto Island to Montreal' }).waitFor();
  await page.getByText(hour).locator('visible=true').first().waitFor();

  await injectFault({ path: '*', kind: 'cut', times: 1000 });
  await page.evaluate(() => void Object.assign(brevanPhone ?? {}, { network: 'offline' }));
  await page.getByRole('dialog', { name: 'Connection lost' }).getByRole('button').click();
  await card.getByText(hour).waitFor();
  await button(page, 'Boarding Pass').click();
  await pass.getByText(hour).waitFor();
});

test('a flight that is cancelled during its check-in is shown as cancelled on Home', async () => {
  const { page } = await openApp();
  await addTrip(page, 'SILENT');
  await button(page, 'Check-in').click();
  const waitForHeading = (name: string) => page.getByRole('heading', { name }).first().waitFor();
  await waitForHeading('Personal information');
  const goOn = page.getByRole('button', { name: /^(Continue(?! as guest)|Finalize)/ });
  const steps = ['Contact information', 'Dangerous goods', 'Customize your trip'];
  for (const heading of [...steps, 'Skip flight options']) {
    await goOn.click();
    await waitForHeading(heading);
  }
  await changeFlight('SILENT', { isCancelled: true });
  await goOn.click();
  await closeDialog(page, 'Contact Agent');
  const card = page.getByRole('group').filter({ hasText: 'Manage Booking' });
  await card.getByText('Cancelled').waitFor();
});
