import type { Page } from 'playwright-core';

import { field } from './support/controls';
import { fillInCard } from './support/creditCard';
import { closeBrowser, endJourneys, openApp } from './support/openApp';

afterEach(endJourneys);
afterAll(closeBrowser);

const PAYMENT = '?screen=paymentDetails&booking=UNPAID';

const pay = (page: Page) => page.getByRole('button', { name: 'Complete Payment' }).click();

test('after each press that finds mistakes, a screen reader only reads the first wrong field', async () => {
  const { page } = await openApp({ address: PAYMENT, phone: { isScreenReaderOn: true } });
  await fillInCard(page, 'Kay Reed');
  await field(page, 'Street address').fill('');
  await field(page, 'Postal code').fill('123');
  await page.getByRole('combobox', { name: 'Country' }).selectOption({ label: 'United States' });
  await page.evaluate(() => brevanPhone?.announcements.splice(0));

  const focused = page.locator(':focus');
  await pay(page);
  await focused.and(page.getByLabel(/^Street Address, Address is required/)).waitFor();
  await field(page, 'Street address').fill('1 Elm Street');
  await pay(page);
  await focused.and(page.getByLabel(/^Province.*, Province.* is required/)).waitFor();
  expect(await page.evaluate(() => brevanPhone?.announcements)).toEqual([]);
});

test('without a screen reader, the page scrolls to the first wrong field, and the keyboard stays closed', async () => {
  const { page } = await openApp({ address: PAYMENT, height: 600 });
  await fillInCard(page, 'Kay Reed');
  await field(page, 'Credit card number').fill('4111');
  await field(page, 'Postal code').fill('123');
  await pay(page);
  await page.waitForFunction(() => {
    const [error] = document.querySelectorAll('[aria-label*="card number is incorrect"]');
    const top = error?.getBoundingClientRect().top ?? -1;
    return top > 60 && top < 400;
  });
  expect(await page.locator('input:focus').count()).toBe(0);
});

test('when the keyboard opens, the page scrolls until the field with the cursor and its error are visible', async () => {
  const { page } = await openApp({
    address: '?screen=createQuiloraAddress&country=CA',
    height: 640,
  });
  await field(page, 'Postal code').fill('123');
  await field(page, 'City').fill('Ottawa');
  await field(page, 'Postal code').click();
  await page.setViewportSize({ width: 390, height: 340 });
  await page.evaluate(() => Object.assign(brevanPhone ?? {}, { isKeyboardVisible: true }));
  await page.waitForFunction(() => {
    const [input] = document.querySelectorAll('input:focus');
    const error = input?.closest('[tabindex="-1"]')?.nextElementSibling;
    return error?.textContent && error.getBoundingClientRect().bottom <= innerHeight;
  });
});
