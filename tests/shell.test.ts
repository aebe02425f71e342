import type { Page } from 'playwright-core';

import type { BrevanPhone } from '../src/platform/phone.web';
import { closeBrowser, endJourneys, openApp } from './support/traveller';

afterEach(endJourneys);
afterAll(closeBrowser);

const usePhone = <Result>(page: Page, use: (phone: BrevanPhone) => Result) =>
  page.evaluate(`(${String(use)})(brevanPhone)`) as Promise<Result>;

const enterAsGuest = (page: Page) =>
  page.getByRole('button', { name: 'Continue as guest' }).click();

test('without a network the tabs stay where they are, and come back with it', async () => {
  const { page } = await openApp();
  await enterAsGuest(page);
  await page.getByRole('tab', { name: /Home/, selected: true }).waitFor();

  await usePhone(page, phone => void (phone.network = 'offline'));
  await page.getByRole('tab', { name: /My trips/ }).click();
  const dialog = page.getByRole('dialog', { name: 'Connection lost' });
  await dialog.waitFor();

  await usePhone(page, phone => void (phone.network = 'online'));
  await dialog.waitFor({ state: 'detached' });
  await page.getByRole('tab', { name: /Home/, selected: true }).waitFor();
  await page.getByRole('tab', { name: /My trips/ }).click();
  await page.getByRole('tab', { name: /My trips/, selected: true }).waitFor();

  await usePhone(page, phone => void (phone.network = 'offline'));
  await dialog.getByRole('button').click();
  await page.getByRole('tab', { name: /Home/, selected: true }).waitFor();
});

test('a version that the airline no longer accepts is sent to the store, once', async () => {
  const { page } = await openApp({ phone: { version: { name: '1.9.0' } } });
  await page.getByText('Update Required').waitFor();
  await usePhone(page, phone => void (phone.appState = 'background'));
  await usePhone(page, phone => void (phone.appState = 'active'));
  expect(await usePhone(page, phone => phone.alerts.length)).toBe(1);

  await page.getByRole('button', { name: 'Update Now' }).click();
  const [store] = await usePhone(page, phone => phone.openedAddresses);
  expect(store).toMatchObject({
    where: 'outside',
    address: expect.stringContaining('details?id='),
  });
});
