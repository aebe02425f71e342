import type { Page } from 'playwright-core';

import { clearFaultsAndRequests, fetchRecordedRequests, injectFault } from './support/airline';
import { closeBrowser, endJourneys, openApp } from './support/openApp';
import { closeDialog, pressTwiceAtOnce, pressTwiceQuickly } from './support/presses';

afterEach(endJourneys);
afterAll(closeBrowser);

const TOM = { username: 'tom@brevan.test', password: 'Brevan123' };

/** The user names for which the app has requested a token. Undefined for a guest. */
async function fetchTokenOwners(): Promise<unknown[]> {
  const requests = await fetchRecordedRequests('v2/token');
  return requests.map(
    ({ body }) => (body as { credentials: { username?: string } }).credentials.username,
  );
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

test('a new installation ignores credentials that an earlier one has left, and a guest can sign in later', async () => {
  const { page } = await openApp({ phone: { credentials: TOM } });
  const goIn = page.getByRole('button', { name: 'Continue as guest' });
  await goIn.hover(); // waits until the button has stopped moving
  await pressTwiceQuickly(page, goIn);
  await page.getByRole('button', { name: 'Add trips' }).waitFor();
  expect(await fetchTokenOwners()).toEqual([undefined]);

  await page.getByRole('button', { name: 'Menu' }).click();
  expect(await page.getByRole('button', { name: 'Sign Out' }).count()).toBe(0);
  const signIn = page.getByRole('button', { name: 'Sign In' });
  await signIn.click();
  await page.getByRole('textbox', { name: /Email/ }).fill('222 222 2222');
  await page.getByRole('textbox', { name: /Password/ }).fill(TOM.password);
  await signIn.click();
  await page.getByRole('dialog', { name: 'Important!' }).getByRole('button').first().click();
  await page.getByText('222 222 2222').waitFor();

  await page.reload();
  await page.getByText('Welcome back, Tom!').waitFor();
  await page.getByText('222 222 2222').waitFor();
});

test('a member can sign in after two failed attempts, and sign out after one', async () => {
  const { page } = await openApp({ language: 'fr-CA', phone: { network: 'offline' } });
  const signIn = page.getByRole('button', { name: 'Se connecter' });
  await signIn.click();
  await page.getByRole('textbox', { name: /Courriel/ }).fill(TOM.username);
  await page.getByRole('textbox', { name: /Mot de passe/ }).fill('Brevan124');
  await signIn.click();
  await closeDialog(page, 'Pas de connexion');

  await page.evaluate(() => void Object.assign(brevanPhone ?? {}, { network: 'online' }));
  await signIn.click();
  await closeDialog(page, 'Oups, quelque chose ne va pas!');

  await injectFault({ path: 'v2/token', kind: 'delay', delayMs: 1000 });
  await page.getByRole('textbox', { name: /Mot de passe/ }).fill(TOM.password);
  await pressTwiceAtOnce(signIn);
  await page.getByRole('button', { name: 'Menu' }).click();
  const attempts = (await fetchTokenOwners()).filter(owner => owner !== undefined);
  expect(attempts).toEqual([TOM.username, TOM.username]);

  await page.getByRole('button', { name: 'Se déconnecter' }).click();
  await lockKeychain(page);
  await page.getByRole('button', { name: 'Oui' }).click();
  await page.getByRole('dialog', { name: 'Des données sont restées' }).waitFor();
  await unlockKeychain(page);
  await page.getByRole('button', { name: 'Réessayer' }).click();
  await page.getByRole('button', { name: 'Ajouter des voyages' }).waitFor();
  expect(await page.evaluate(() => brevanPhone?.credentials)).toBeNull();

  await page.reload();
  await page.getByRole('button', { name: 'Ajouter des voyages' }).waitFor();
});

test('a member who closes the app during the sign-out is signed out, even if the airline has not responded', async () => {
  const { page } = await openApp();
  const signIn = page.getByRole('button', { name: 'Sign In' });
  await signIn.click();
  await page.getByRole('textbox', { name: /Email/ }).fill(TOM.username);
  await page.getByRole('textbox', { name: /Password/ }).fill(TOM.password);
  await signIn.click();

  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'Sign Out' }).click();
  await injectFault({ path: '*', kind: 'delay', delayMs: 60_000, times: 1000 });
  await page.getByRole('button', { name: 'Yes' }).click();
  await page.waitForFunction(() => brevanPhone?.credentials === null);
  await page.getByText('Signing out').waitFor();
  await clearFaultsAndRequests();
  await page.reload();
  await page.getByRole('button', { name: 'Add trips' }).waitFor();
});
