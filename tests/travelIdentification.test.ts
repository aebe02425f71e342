import type { Page } from 'playwright-core';

import { getRequests, type Misbehaviour, misbehave, timeOutTokens } from './support/airline';
import { closeDialog, doubleTap } from './support/presses';
import { closeBrowser, endJourneys, openApp } from './support/traveller';

afterEach(endJourneys);
afterAll(closeBrowser);

const DOCUMENTS = 'v1/user/person/traveldocuments';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) =>
  page.getByRole('textbox', { name: new RegExp(`^${name}`) });
const choose = (page: Page, name: string, option: string) =>
  page.getByRole('combobox', { name }).selectOption({ label: option });

const openPapers = (userName: string) =>
  openApp({ address: `?screen=accountTravelIdentification&member=${userName}` });

async function pickExpiryDate(page: Page, day: string) {
  await page.getByRole('button', { name: /^Passport expiry date/ }).click();
  await page.locator('input[type=date]').fill(day);
  await page.getByRole('dialog').getByText('OK').click();
}

test('a member adds a passport, and then one of another country, whatever is lost', async () => {
  const { page } = await openPapers('7777777777');
  await button(page, 'Add').click();
  await field(page, 'Passport number').fill('08AB12345');
  await button(page, 'Add').click();
  await page.getByText('Passport country of issuance missing').waitFor();
  await choose(page, 'Passport country of issuance', 'Canada');
  await page.getByText('Invalid passport number').waitFor();
  await choose(page, 'Passport country of issuance', 'France');
  await pickExpiryDate(page, '2099-05-31');
  await doubleTap(button(page, 'Add'));
  await page.getByLabel('Passport expiry date 2099-05-31').waitFor();

  await button(page, 'Edit').click();
  await choose(page, 'Passport country of issuance', 'Canada');
  await field(page, 'Passport number').fill('GA123456');
  await field(page, 'Redress number').fill('1234567');
  const losses: Omit<Misbehaviour, 'kind'>[] = [
    { path: `${DOCUMENTS}/*`, method: 'DELETE' },
    { path: DOCUMENTS, method: 'POST' },
    { path: DOCUMENTS, method: 'POST' },
  ];
  for (const lost of losses) {
    await misbehave({ ...lost, kind: 'cutAfter' } as Misbehaviour);
    await doubleTap(button(page, 'Save Changes'));
    await closeDialog(page, 'Something went wrong');
  }
  await button(page, 'Save Changes').click();
  await page.getByLabel('Passport country of issuance Canada').waitFor();
  await page.getByLabel('Redress number (optional) 1 2 3 4 5 6 7').waitFor();
  await page.getByLabel('Passport expiry date 2099-05-31').waitFor();
  const changes = (await getRequests()).filter(
    ({ method, path }) => path.includes(DOCUMENTS) && method !== 'GET',
  );
  expect(changes.map(({ method }) => method)).toEqual(['POST', 'DELETE', 'POST', 'POST']);
});

test('nothing of a passport is left to see when the session ends', async () => {
  const { page } = await openPapers('gus@brevan.test');
  await page.getByLabel('Passport number 5 1 2 3 4 5 6 7 8').waitFor();
  await button(page, 'Edit').click();
  await page.getByText('Edit Travel Identification').waitFor();

  const credentials = { username: 'gus@brevan.test', password: 'replaced on the web' };
  await page.evaluate(given => void Object.assign(brevanPhone ?? {}, given), { credentials });
  await timeOutTokens();
  await field(page, 'Redress number').fill('1234567');
  await pickExpiryDate(page, '2099-05-31');
  await button(page, 'Save Changes').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Got it' }).click();

  await page.getByText('512345678').waitFor({ state: 'detached' });
  await page.goBack();
  await page.keyboard.press('Escape');
  expect(await page.content()).not.toContain('512345678');
});
