/*
 * Changes a flight at the sandbox airline while the app is open, and checks that the pages agree
 * on the new state. The first test follows one departure hour through Home, the boarding pass and
 * the booking pages, at last without a connection. The second cancels a flight in the middle of a
 * check-in. Each change is made before the step that should reveal it, and each page is awaited
 * before the next press.
 */
import type { Page } from 'playwright-core';

import { addTrip } from './support/addTrip';
import { changeFlight, misbehave, untilQuiet } from './support/airline';
import { button } from './support/controls';
import { closeDialog } from './support/presses';
import { closeBrowser, endJourneys, openApp } from './support/traveller';

afterEach(endJourneys);
afterAll(closeBrowser);

/**
 * Moves the phone's clock ahead instead of sleeping. Calls add up: two waits of 2 minutes put it
 * 240,000 ms ahead.
 */
const wait = (page: Page, minutes: number) =>
  page.evaluate(ms => {
    if (brevanPhone) brevanPhone.clockAheadMs += ms;
  }, minutes * 60_000);

/** "6:05am" */
function writeHour(stationTime: string): string {
  // Reads the digits from the text without a Date, so the machine's time zone cannot shift them.
  // "2030-05-02T14:05:00" gives 14 and 5, then "2:05pm"; hour 0 becomes "12" with "am", and hour
  // 12 stays "12" with "pm".
  const [hours = 0, minutes] = stationTime.slice(11, 16).split(':').map(Number);
  return `${hours % 12 || 12}:${`${minutes}`.padStart(2, '0')}${hours < 12 ? 'am' : 'pm'}`;
}

test('a delay turns into an early departure that the live feed misses, and no page keeps the old hour', async () => {
  const { page } = await openApp();
  const late = JSON.parse(await changeFlight('PASSES', { delayMinutes: 180 }));
  await addTrip(page, 'PASSES');
  const card = page.getByRole('group').filter({ hasText: 'Manage Booking' });
  await card.getByText(writeHour(late.estimatedDeparture)).waitFor();
  await untilQuiet();

  const early = JSON.parse(await changeFlight('PASSES', { delayMinutes: -30 }));
  const hour = writeHour(early.estimatedDeparture);
  // From here on the live feed fails, so the early hour can reach the page only by another way.
  await misbehave({ path: 'flightinformation', kind: 'cut', times: 1000 });
  await wait(page, 2);
  await page.getByRole('tab', { name: /Home/ }).click();
  await card.getByText(hour).waitFor();

  await button(page, 'Boarding Pass').click();
  const pass = page.getByRole('group').filter({ hasText: 'Conf. PASSES' }).first();
  await pass.getByText(hour).waitFor();
  await page.keyboard.press('Escape');

  await button(page, 'Manage Booking').click();
  await page.getByRole('group').filter({ hasText: hour }).first().waitFor();
  // `count` does not wait, so it makes sense only after the new hour has appeared in the line
  // above.
  expect(await page.getByText(writeHour(late.estimatedDeparture)).count()).toBe(0);
  await button(page, 'Flight details').click();
  await page.getByRole('heading', { name: 'Toronto Island to Montreal' }).waitFor();
  // The hour may also be in hidden elements, and `first` alone could wait for one of those.
  await page.getByText(hour).locator('visible=true').first().waitFor();

  // With every request cut and the phone offline, the hours below can come only from what the app
  // already holds.
  await misbehave({ path: '*', kind: 'cut', times: 1000 });
  await page.evaluate(() => void Object.assign(brevanPhone ?? {}, { network: 'offline' }));
  await page.getByRole('dialog', { name: 'Connection lost' }).getByRole('button').click();
  await card.getByText(hour).waitFor();
  await button(page, 'Boarding Pass').click();
  await pass.getByText(hour).waitFor();
});

test('a flight that is cancelled while somebody checks in is cancelled on Home, too', async () => {
  const { page } = await openApp();
  await addTrip(page, 'SILENT');
  await button(page, 'Check-in').click();
  const untilShown = (name: string) => page.getByRole('heading', { name }).first().waitFor();
  await untilShown('Personal information');
  // Leaves out "Continue as guest". The locator is resolved anew at each click, so it serves every
  // step.
  const goOn = page.getByRole('button', { name: /^(Continue(?! as guest)|Finalize)/ });
  const steps = ['Contact information', 'Dangerous goods', 'Customize your trip'];
  for (const heading of [...steps, 'Skip flight options']) {
    await goOn.click();
    // Without this wait, the next click could still hit the button of the previous step.
    await untilShown(heading);
  }
  // The flight is cancelled only after the last heading is shown, so it is the next press that
  // runs into it.
  await changeFlight('SILENT', { isCancelled: true });
  await goOn.click();
  await closeDialog(page, 'Contact Agent');
  const card = page.getByRole('group').filter({ hasText: 'Manage Booking' });
  await card.getByText('Cancelled').waitFor();
});
