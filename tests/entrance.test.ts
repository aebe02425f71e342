import type { Locator, Page } from 'playwright-core';

import { getRequests, misbehave } from './support/airline';
import { closeBrowser, endJourneys, openApp } from './support/traveller';

afterEach(endJourneys);
afterAll(closeBrowser);

const TOM = { username: 'tom@brevan.test', password: 'Brevan123' };

/** For whom the app has asked a token: a member's name, or nobody's. */
async function getTokenOwners(): Promise<unknown[]> {
  const requests = await getRequests('v2/token');
  return requests.map(
    ({ body }) => (body as { credentials: { username?: string } }).credentials.username,
  );
}

/** Both taps arrive before the app can have drawn anything new. */
const doubleTap = (button: Locator) =>
  button.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });

async function close(page: Page, title: string) {
  const dialog = page.getByRole('dialog', { name: title });
  await dialog.getByRole('button').click();
  await dialog.waitFor({ state: 'detached' });
}

const lockKeychain = (page: Page) =>
  page.evaluate(() => {
    const refuse = () => {
      throw new Error('The keychain is locked');
    };
    const entry = { get: refuse, set: refuse, configurable: true };
    Object.defineProperty(brevanPhone, 'credentials', entry);
  });
const unlockKeychain = (page: Page) =>
  page.evaluate(() => {
    const entry = { value: 'still there', writable: true };
    Object.defineProperty(brevanPhone, 'credentials', entry);
  });

test('a newcomer goes in as a guest, whoever had the app before', async () => {
  const { page } = await openApp({ phone: { credentials: TOM } });
  await doubleTap(page.getByRole('button', { name: 'Continue as guest' }));
  await page.getByRole('tab', { name: /Home/, selected: true }).waitFor();
  expect(await getTokenOwners()).toEqual([undefined]);

  await page.getByRole('button', { name: 'Menu' }).click();
  expect(await page.getByRole('button', { name: 'Sign Out' }).count()).toBe(0);
  await page.getByRole('button', { name: 'Sign In' }).click();
  await page.getByRole('tab', { name: /Quilora/, selected: true }).waitFor();
});

test('a member signs in at the third attempt, and out at the second', async () => {
  const { page } = await openApp({ language: 'fr-CA', phone: { network: 'offline' } });
  const signIn = page.getByRole('button', { name: 'Se connecter' });
  await signIn.click();
  await page.getByRole('textbox', { name: /Courriel/ }).fill(TOM.username);
  await page.getByRole('textbox', { name: /Mot de passe/ }).fill('Brevan124');
  await signIn.click();
  await close(page, 'Pas de connexion');

  await page.evaluate(() => void Object.assign(brevanPhone ?? {}, { network: 'online' }));
  await signIn.click();
  await close(page, 'Oups, quelque chose ne va pas!');

  await misbehave({ path: 'v2/token', kind: 'delay', delayMs: 1000 });
  await page.getByRole('textbox', { name: /Mot de passe/ }).fill(TOM.password);
  await doubleTap(signIn);
  await page.getByRole('tab', { name: /Accueil/, selected: true }).waitFor();
  const attempts = (await getTokenOwners()).filter(owner => owner !== undefined);
  expect(attempts).toEqual([TOM.username, TOM.username]);

  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'Se déconnecter' }).click();
  await lockKeychain(page);
  await page.getByRole('button', { name: 'Oui' }).click();
  await page.getByRole('dialog', { name: 'Des données sont restées' }).waitFor();
  await unlockKeychain(page);
  await page.getByRole('button', { name: 'Réessayer' }).click();

  await page.getByRole('tab', { name: /Quilora/ }).click();
  await signIn.waitFor();
  expect(await page.evaluate(() => brevanPhone?.credentials)).toBeNull();
});
