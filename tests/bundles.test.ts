import type { Page } from 'playwright-core';

import { injectFault } from './support/airline';
import { button } from './support/controls';
import { closeBrowser, endJourneys, openApp } from './support/openApp';
import { closeDialog } from './support/presses';
import { requestAsApp } from './support/requestAsApp';

afterEach(endJourneys);
afterAll(closeBrowser);

const card = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(name) });

async function openCheckedBags(page: Page) {
  await card(page, 'Bags').first().click();
  await card(page, 'Checked baggage').click();
  await button(page, 'Confirm').waitFor();
}

async function chooseBundle(page: Page, firstName: string) {
  await card(page, 'Bundle and save').click();
  await card(page, `${firstName} Reed`).click();
  await button(page, 'Select').click();
}

/** Leaves the seat selection, which the app opens after a bundle was added. */
async function leaveSeatSelection(page: Page) {
  await closeDialog(page, 'Bundle(s) added');
  await page.getByRole('heading', { name: 'Seat selection' }).waitFor();
  await page.keyboard.press('Escape');
}

/** Waits until the page shows the balance due of the session's booking, and returns this amount. */
async function waitForAmountDue(page: Page, title = 'Customize your trip'): Promise<number> {
  await page.getByRole('heading', { name: title }).waitFor();
  const { data } = await requestAsApp('GET', 'v1/booking');
  const { balanceDue } = data.breakdown;
  const total = page.getByText('Total (taxes incl.)').last().locator('..');
  const shown = balanceDue > 0 ? total.getByText(balanceDue.toFixed(2)) : card(page, 'Finalize');
  await shown.waitFor();
  return balanceDue;
}

test.each([
  ['', false],
  [', even if a response is lost and a sale refused', true],
])('two passengers owe the shown price of bundles and a bag%s', async (_, isDisturbed) => {
  const { page } = await openApp({ address: '?screen=customizeYourTrip&booking=COUPLE' });
  await openCheckedBags(page);
  await page.keyboard.press('Escape');
  await button(page, 'Done').click();
  expect(await waitForAmountDue(page)).toBe(0);

  await chooseBundle(page, 'Bea');
  await leaveSeatSelection(page);
  const price = await waitForAmountDue(page);
  expect(price).toBeGreaterThan(0);

  if (isDisturbed) {
    await injectFault({ path: 'ancillaries/sellDotrez', kind: 'status', status: 400 });
    await chooseBundle(page, 'Art');
    await closeDialog(page, 'Something went wrong');
    await page.keyboard.press('Escape');
    expect(await waitForAmountDue(page)).toBe(0); // Bea's bundle is removed, too
    await chooseBundle(page, 'Bea');
    await leaveSeatSelection(page);
  }

  await chooseBundle(page, 'Art');
  await leaveSeatSelection(page);
  const priceForBoth = await waitForAmountDue(page);
  expect(priceForBoth).toBeGreaterThan(price);

  await openCheckedBags(page);
  await button(page, 'plus 1 bag').first().click();
  if (isDisturbed) await injectFault({ path: 'v2/booking/ssrs', kind: 'cutAfter' });
  await button(page, 'Confirm').click();
  const priceWithBag = await waitForAmountDue(page, 'Add bags');
  expect(priceWithBag).toBeGreaterThan(priceForBoth);
  await button(page, 'Done').click();
  expect(await waitForAmountDue(page)).toBe(priceWithBag);
});
