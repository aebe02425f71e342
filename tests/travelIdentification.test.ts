/*
 * Runs the travel identification screen in a browser against the sandbox airline, with a different
 * member for each test. The tests break requests or end the session at a chosen moment, then check
 * what the page shows. The first two also read the recorded requests, because the page alone
 * cannot tell whether a change was sent twice or with the wrong content.
 */
import type { Page } from 'playwright-core';

import {
  fetchRecordedRequests,
  type InjectedFault,
  injectFault,
  timeOutTokens,
} from './support/airline';
import { button, choose, field } from './support/controls';
import { closeBrowser, endJourneys, openApp } from './support/openApp';
import { closeDialog, pressTwiceAtOnce } from './support/presses';

afterEach(endJourneys);
afterAll(closeBrowser);

const DOCUMENTS = 'v1/user/person/traveldocuments';

const openTravelDocuments = (userName: string) =>
  openApp({ address: `?screen=accountTravelIdentification&member=${userName}` });

/**
 * The name is matched by its beginning, so the button is found whether or not a date follows. The
 * date counts only once the dialog is confirmed with OK.
 */
async function pickExpiryDate(page: Page, day: string) {
  await page.getByRole('button', { name: /^Passport expiry date/ }).click();
  await page.locator('input[type=date]').fill(day);
  await page.getByRole('dialog').getByText('OK').click();
}

test('a member can add a passport and replace it with one of another country, even if responses are lost', async () => {
  const { page } = await openTravelDocuments('7777777777');
  await button(page, 'Add').click();
  await field(page, 'Passport number').fill('08AB12345');
  await button(page, 'Add').click();
  await page.getByText('Passport country of issuance missing').waitFor();
  await choose(page, 'Passport country of issuance', 'Canada');
  // The same number is refused for Canada and accepted for France, so the check has to run again
  // when the country changes.
  await page.getByText('Invalid passport number').waitFor();
  await choose(page, 'Passport country of issuance', 'France');
  await pickExpiryDate(page, '2099-05-31');
  await pressTwiceAtOnce(button(page, 'Add'));
  await page.getByLabel('Passport expiry date 2099-05-31').waitFor();

  await button(page, 'Edit').click();
  await choose(page, 'Passport country of issuance', 'Canada');
  await field(page, 'Passport number').fill('GA123456');
  await field(page, 'Redress number').fill('1234567');
  // The order matters: it is the order in which the presses below get to these requests. The old
  // passport is deleted before anything new is posted.
  const losses: Omit<InjectedFault, 'kind'>[] = [
    { path: `${DOCUMENTS}/*`, method: 'DELETE' },
    { path: DOCUMENTS, method: 'POST' },
    { path: DOCUMENTS, method: 'POST' },
  ];
  // Only one fault is set per press, and the error dialog must be closed before the next, so each
  // press loses exactly the response meant for it.
  for (const lost of losses) {
    await injectFault({ ...lost, kind: 'cutAfter' } as InjectedFault);
    await pressTwiceAtOnce(button(page, 'Save Changes'));
    await closeDialog(page, 'Something went wrong');
  }
  await button(page, 'Save Changes').click();
  await page.getByLabel('Passport country of issuance Canada').waitFor();
  await page.getByLabel('Redress number (optional) 1 2 3 4 5 6 7').waitFor();
  await page.getByLabel('Passport expiry date 2099-05-31').waitFor();
  const changes = (await fetchRecordedRequests()).filter(
    ({ method, path }) => path.includes(DOCUMENTS) && method !== 'GET',
  );
  // The first POST adds the French passport. The other three are the requests whose responses were
  // lost, one for each failed save. A repeated DELETE, a second request from a double press or
  // another change by the last save would make the list longer.
  expect(changes.map(({ method }) => method)).toEqual(['POST', 'DELETE', 'POST', 'POST']);
});

test('a new nationality is saved in the passport, too, even if at first only the profile could be changed', async () => {
  const { page } = await openTravelDocuments('kim@brevan.test');
  await page.getByLabel('Passport number G A 3 3 3 3 3 3').waitFor();
  await button(page, 'Edit').click();
  await choose(page, 'Nationality', 'France');
  // This change goes to v2, so `DOCUMENTS`, which is a v1 path, would not match it.
  const path = 'v2/user/person/traveldocuments/*';
  // Two faults for two presses: both saves fail at the passport, and the third gets through.
  await injectFault({ path, kind: 'cut', times: 2 });
  for (let press = 1; press <= 2; press++) {
    await button(page, 'Save Changes').click();
    await closeDialog(page, 'Something went wrong');
  }
  await button(page, 'Save Changes').click();
  await page.getByLabel('Nationality France').waitFor();
  const changes = (await fetchRecordedRequests()).filter(({ method }) => method === 'PATCH');
  // The last PATCH of all has to be the passport's. Had the third save taken the new nationality
  // as done because the profile already had it, this body would be missing.
  expect(changes.at(-1)?.body).toEqual({ Default: true, Nationality: 'FR' });
});

test('no passport details are left on the page when the session has ended', async () => {
  const { page } = await openTravelDocuments('gus@brevan.test');
  await page.getByLabel('Passport number 5 1 2 3 4 5 6 7 8').waitFor();
  await button(page, 'Edit').click();
  await page.getByRole('heading', { name: 'Edit Travel Identification' }).waitFor();

  // Without credentials the app cannot sign in again by itself once the tokens have timed out, so
  // it has to ask for the password. `void` keeps Playwright from sending the whole phone object
  // back.
  await page.evaluate(() => void Object.assign(brevanPhone ?? {}, { credentials: null }));
  await timeOutTokens();
  await page.keyboard.press('Escape');
  await field(page, 'Password').waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('tab', { name: /Home/ }).waitFor();
  // The content is the markup of the whole page, so the number would also be found in a screen
  // that is merely hidden.
  expect(await page.content()).not.toContain('512345678');
});
