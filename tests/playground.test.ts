/*
 * Walks through the app's playground to check that its shortcuts, crash buttons and linked blocks
 * work. Each shortcut is opened, recognised by its heading and left again through one shared
 * helper, so the next one starts from the same tab. The crash test compares what the phone
 * recorded with what the page itself threw.
 */
import type { Page } from 'playwright-core';

import { button } from './support/controls';
import { closeBrowser, endJourneys, openApp, takeUncaughtErrors } from './support/openApp';

afterEach(endJourneys);
afterAll(closeBrowser);

/** Returns to the tabs, by closing dialogs and pages, or with the back key. */
async function leaveForTabs(page: Page) {
  const tab = page.getByRole('tab', { name: /Playground/ });
  // The last button is taken, as a dialog can have several.
  const dialogButton = page.getByRole('dialog').getByRole('button').last();
  const closeButton = page.getByRole('button', { name: 'Close' });
  // isVisible answers at once without waiting, hence the pause at the end of each step. The limit
  // of five keeps a screen that cannot be left from looping forever; the click after the loop then
  // fails instead.
  for (let steps = 0; steps < 5 && !(await tab.isVisible()); steps++) {
    // A dialog comes first because it covers the page, whose own Close button could not be pressed
    // yet. With a dialog on a closable page, the first step closes the dialog and the second the
    // page.
    if (await dialogButton.isVisible()) await dialogButton.click();
    else if (await closeButton.isVisible()) await closeButton.click();
    else await page.evaluate(() => void brevanPhone?.pressBack());
    await page.waitForTimeout(500); // until the page or dialog has closed
  }
  // Closing a page may lead to another tab, so the playground is selected explicitly.
  await tab.click();
}

test('the shortcuts open their screens, from which the traveller can return to the tabs', async () => {
  const { page } = await openApp({ address: '?playground' });
  const shortcuts = [
    ['Payment Success Screen', 'Payment Successful'],
    ['Open Create Account Screen', 'Create Account'],
    ['Open Sign Up Personal Information Screen', 'Personal information'],
    ['Open Create Quilora Phone Number Screen', 'Phone Number'],
    ['Open Account Created Screen', 'Welcome Fay!'],
    ['Cancellation Processed Screen', 'Cancellation Processed'],
  ] as const;
  for (const [shortcut, heading] of shortcuts) {
    await button(page, shortcut).click();
    await page.getByRole('heading', { name: heading }).waitFor();
    await leaveForTabs(page);
  }

  await button(page, 'Open Check In Flow').click();
  // One press of the back key returns to the list of links, so the flow is opened only once for
  // both shortcuts.
  for (const [shortcut, heading] of [
    ['Step 6 : Payment - Review', 'Review and finalize'],
    ['Baggage Guidelines', 'Baggage Guidelines'],
  ] as const) {
    await button(page, shortcut).click();
    await page.getByRole('heading', { name: heading }).waitFor();
    await page.evaluate(() => void brevanPhone?.pressBack());
    await page.getByText('Temporary links:').waitFor();
  }
  await leaveForTabs(page);
});

test('a crash is reported with its message, and the playground still works', async () => {
  const { page } = await openApp({ address: '?playground' });
  await button(page, 'Force Script Crash').click();
  await button(page, 'Force Native Crash').click();
  const reports = await page.evaluate(() => ({
    uncaught: brevanPhone?.monitoring,
    native: brevanPhone?.nativeCrashes,
  }));
  // Other entries may stand next to the uncaught error, but the list of native crashes has to
  // match exactly.
  expect(reports).toEqual({
    uncaught: expect.arrayContaining([
      expect.objectContaining({ kind: 'error', reason: 'Playground crash' }),
    ]),
    native: ['Playground crash'],
  });
  // The page saw one uncaught error, which comes from the script crash; the native crash must not
  // add another.
  expect(takeUncaughtErrors()).toEqual(['Error: Playground crash']);
  await button(page, 'Open Modal').click();
  await page.getByText('Hello world!').waitFor();
});

test('a change in one block is shown in the others', async () => {
  const { page } = await openApp({ address: '?playground' });
  await page.getByText('Regular', { exact: true }).click();
  await page.getByRole('button', { name: 'plus 1 bag' }).first().click();
  // Both choices above, the fare and the extra bag, have to be included in this total.
  await page.getByText('931.38').waitFor();
  const payButton = await button(page, 'Pay').boundingBox();
  const tab = await page.getByRole('tab', { name: /Playground/ }).boundingBox();
  // A smaller y is higher up in the window.
  expect(payButton!.y).toBeLessThan(tab!.y); // the bar is above the tabs, although the page is long

  await page.getByRole('button', { name: /Charlottetown/ }).click();
  await page
    .getByRole('dialog')
    .getByText(/Calgary/)
    .click();
  await page.getByRole('dialog').getByRole('button').last().click();
  // The airport was chosen in one block, and this button in another has to name it.
  await page.getByRole('button', { name: /Calgary to Charlottetown.*4\/4/ }).waitFor();
});
