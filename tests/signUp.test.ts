import type { Page } from 'playwright-core';

import { fetchRecordedRequests, injectFault } from './support/airline';
import { button, choose, field } from './support/controls';
import { closeBrowser, endJourneys, openApp } from './support/openApp';
import { closeDialog, pressTwiceAtOnce } from './support/presses';

afterEach(endJourneys);
afterAll(closeBrowser);

const EMAIL = 'pat+quilora@example.org';
const PASSWORD = 'Welcome789';

const pressContinue = (page: Page) => button(page, 'Continue').click();
const pressBackKey = (page: Page) => page.keyboard.press('Escape');
const waitForStep = (page: Page, step: number) => page.getByText(`Step ${step} of 4`).waitFor();

async function enterAccount(page: Page, password: string) {
  await field(page, 'Email').fill(EMAIL);
  await field(page, 'Password').fill(password);
  await field(page, 'Re-enter password').fill(password);
}

async function fillInSteps(page: Page) {
  await enterAccount(page, PASSWORD);
  await page.getByRole('checkbox').click();
  await pressContinue(page);

  await field(page, 'First name').fill('Pat');
  await field(page, 'Last name').fill('Reed');
  await button(page, 'Date of birth').click();
  await page.locator('input[type=date]').fill('1990-05-02');
  await button(page, 'OK').click();
  await choose(page, 'Gender', 'Female (F)');
  await choose(page, 'Preferred language', 'English');
  await pressContinue(page);

  await field(page, 'Street Address').fill('1 Main Street');
  await field(page, 'City').fill('Halifax');
  await choose(page, 'Country', 'Canada');
  await choose(page, 'Province', 'Nova Scotia');
  await field(page, 'Postal code').fill('B3H 1A1');
  await pressContinue(page);

  await field(page, 'Phone number').fill('9025550123');
}

/** Goes from the fourth step back to the first, and forward again. Nothing has to be entered twice. */
async function lookThroughSteps(page: Page) {
  for (const step of [3, 2, 1]) {
    await pressBackKey(page);
    await waitForStep(page, step);
  }
  for (const step of [2, 3, 4]) {
    await pressContinue(page);
    await waitForStep(page, step);
  }
}

test('a traveller can join on the first launch, and sign in again with the new member number', async () => {
  const { page } = await openApp({ phone: { isScreenReaderOn: true } });
  await page.getByRole('link', { name: 'Join Quilora' }).click();
  await fillInSteps(page);
  await lookThroughSteps(page);
  await pressTwiceAtOnce(button(page, 'Join Now'));
  await page.getByText('Welcome Pat!').waitFor();
  await page.locator('[role=img]:focus').waitFor(); // the logo, where the page begins
  const number = await page.getByText(/^\d{10}$/).innerText();

  await pressBackKey(page);
  await page.getByRole('button', { name: 'Menu' }).waitFor();
  await pressBackKey(page);
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'Sign Out' }).click();
  await page.getByRole('button', { name: 'Yes' }).click();

  await page.getByRole('button', { name: 'Menu' }).click();
  const signIn = page.getByRole('button', { name: 'Sign In' });
  await signIn.click();
  await field(page, 'Email').fill(number);
  await field(page, 'Password').fill(PASSWORD);
  await signIn.click();
  await page.getByRole('dialog', { name: 'Important!' }).getByRole('button').first().click();
  await page.getByRole('tab', { name: /Quilora/ }).click();
  await page.getByText('1,000', { exact: true }).waitFor();
});

test('only one account and one bonus are created, even if all responses are lost', async () => {
  const { page } = await openApp();
  await page.getByRole('link', { name: 'Join Quilora' }).click();
  await fillInSteps(page);
  for (const path of ['v1/user', 'v1/bonuscode/*', 'v1/users/*']) {
    await injectFault({ path, method: path === 'v1/users/*' ? 'PATCH' : 'POST', kind: 'cutAfter' });
  }
  await button(page, 'Join Now').click();
  await closeDialog(page, 'Something went wrong');
  await lookThroughSteps(page);
  await button(page, 'Join Now').click();
  await pressContinue(page);
  await page.getByRole('tab', { name: /Quilora/ }).click();
  await page.getByText('1,000', { exact: true }).waitFor();
  const bonuses = (await fetchRecordedRequests()).filter(({ path }) => path.includes('bonuscode'));
  expect(bonuses).toHaveLength(1);
});

test('a traveller who loses the connection while joining can join again', async () => {
  const { page } = await openApp();
  await page.getByRole('link', { name: 'Join Quilora' }).click();
  await fillInSteps(page);
  await injectFault({ path: 'v1/user', method: 'POST', kind: 'cutAfter' });
  await button(page, 'Join Now').click();
  await closeDialog(page, 'Something went wrong');
  await page.evaluate(() => Object.assign(brevanPhone ?? {}, { network: 'offline' }));
  await closeDialog(page, 'Connection lost');
  await page.evaluate(() => Object.assign(brevanPhone ?? {}, { network: 'online' }));

  await button(page, 'Menu').click();
  await page.getByText('Join Quilora').click();
  await fillInSteps(page);
  await button(page, 'Join Now').click();
  await page.getByText('Welcome Pat!').waitFor();
  await pressContinue(page);
  await page.getByRole('tab', { name: /Quilora/ }).click();
  await page.getByText('1,000', { exact: true }).waitFor();
});
