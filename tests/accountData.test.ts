/*
 * Tests changes to a member's password, contact details and name while responses get lost, the
 * network drops or the loaded profile is outdated. Faults are injected before the press that
 * should meet them, and the dialogs show what the member is told. The recorded requests then show
 * whether a double press or a retry sent a change twice, and which credentials were used.
 */
import type { Page } from 'playwright-core';

import {
  fetchRecordedRequests,
  injectFault,
  timeOutTokens,
  waitUntilIdle,
} from './support/airline';
import { button, field } from './support/controls';
import { closeBrowser, endJourneys, openApp } from './support/openApp';
import { closeDialog, pressTwiceAtOnce } from './support/presses';

afterEach(endJourneys);
afterAll(closeBrowser);

const PERSON = 'v1/user/person';
const OLD = 'Brevan123';
const NEW = 'Better456';

const openInformation = () =>
  openApp({ address: '?screen=accountInformation&member=kim@brevan.test' });

/**
 * Lists the sign-ins as "username password", in the order of the recorded requests. Token requests
 * without a username give an empty list, which flatMap drops.
 */
const fetchSignIns = async () =>
  (await fetchRecordedRequests('v2/token')).flatMap(({ body }) => {
    const { credentials } = body as { credentials: { username?: string; password?: string } };
    return credentials.username ? `${credentials.username} ${credentials.password}` : [];
  });

/**
 * Reduces each recorded change to the kind of data it concerns, without the identifier: a path
 * with "/v1/user/person/emails/5" gives "person/emails", and one with "/v1/users/5" gives "users".
 */
const fetchChanges = async () =>
  (await fetchRecordedRequests())
    .filter(({ method, path }) => method === 'PATCH' && path.includes('/v1/user'))
    .map(({ path }) => path.match(/users|person(\/\w+)?/)?.[0]);

/**
 * Needs the account information page, and leaves the form filled in but not sent, so that a test
 * can inject faults before the press.
 */
async function enterNewPassword(page: Page, old: string) {
  await button(page, 'Edit').click();
  await button(page, 'Change password').click();
  await field(page, 'Old password').fill(old);
  await field(page, 'New password').fill(NEW);
  await field(page, 'Re-enter new password').fill(NEW);
}

test('the outcome of a password change is shown even if the network is lost right after the press', async () => {
  const { page } = await openInformation();
  await enterNewPassword(page, OLD);
  // Both steps run in a single call in the page. The press is handled first and the phone goes
  // offline right after it, without a round trip to the test in between.
  const saveAndLoseNetwork = () =>
    button(page, 'Change Password').evaluate((element: HTMLElement) => {
      element.click();
      Object.assign(brevanPhone ?? {}, { network: 'offline' });
    });
  const findNetwork = () =>
    page.evaluate(() => void Object.assign(brevanPhone ?? {}, { network: 'online' }));

  await injectFault({ path: 'v3/user/password/change', kind: 'cutAfter' });
  await injectFault({ path: 'v2/token', kind: 'cut' });
  await saveAndLoseNetwork();
  await closeDialog(page, 'Something went wrong');
  await page.getByRole('dialog', { name: 'Connection lost' }).waitFor();
  await findNetwork();

  // The form is still filled in, so the same change is sent once more, this time without new
  // faults.
  await saveAndLoseNetwork();
  await page.getByText('Loading...').waitFor();
  await findNetwork();
  await closeDialog(page, 'Success!');
});

test('a member who changes their password and e-mail address stays signed in, even if responses are lost', async () => {
  const { page } = await openInformation();
  await enterNewPassword(page, 'Brevan124');
  await button(page, 'Change Password').click();
  await closeDialog(page, 'Password not saved');
  // The new password is still in the form after the refusal, so the old one is all that has to be
  // corrected.
  await field(page, 'Old password').fill(OLD);
  await injectFault({ path: 'v3/user/password/change', kind: 'cutAfter' });
  await pressTwiceAtOnce(button(page, 'Change Password'));
  await closeDialog(page, 'Success!');

  const save = button(page, 'Save Changes');
  await field(page, 'Email').fill('tom@brevan.test');
  await save.click();
  await closeDialog(page, 'Existing email address');
  await field(page, 'Email').fill('kim+new@brevan.test');
  await field(page, 'Phone number').fill('+1 (902) 555-0123');
  await injectFault({ path: 'v1/users/*', method: 'PATCH', kind: 'cutAfter' });
  // A lost response ends each round with an error. The save after the loop meets no new fault and
  // has to finish what is left.
  for (const list of ['emails', 'phoneNumbers']) {
    await injectFault({ path: `${PERSON}/${list}/*`, kind: 'cutAfter' });
    await pressTwiceAtOnce(save);
    await closeDialog(page, 'Something went wrong');
  }
  await save.click();
  await page.getByLabel('Email kim+new@brevan.test').waitFor();
  await page.getByLabel('Phone number 9025550123').waitFor();
  // Three rounds of saving, two of them with a double press, must send each change once. The
  // refused address must not have led to a change either.
  expect(await fetchChanges()).toEqual(['users', 'person/emails', 'person/phoneNumbers']);

  await timeOutTokens();
  await button(page, 'Edit').click();
  await field(page, 'Middle name').fill('Ann');
  await save.click();
  await page.getByLabel('Middle name Ann').waitFor();
  // The old password is used until the change, then the new one with the old address, and finally
  // both new values. A sign-in with outdated credentials would show up in this list.
  expect(await fetchSignIns()).toEqual([
    `kim@brevan.test ${OLD}`,
    `kim@brevan.test ${OLD}`,
    `kim@brevan.test ${NEW}`,
    `kim@brevan.test ${NEW}`,
    `kim+new@brevan.test ${NEW}`,
    `kim+new@brevan.test ${NEW}`,
  ]);
});

test('an outdated profile is loaded again before the form opens', async () => {
  const { page } = await openInformation();
  await page.getByLabel('Email kim@brevan.test').waitFor();
  await waitUntilIdle(); // Home, which is below this page, requests the profile, too
  // Moves the phone's clock ahead by 31 minutes, or 1,860,000 ms, so that the profile counts as
  // outdated.
  await page.evaluate(() => Object.assign(brevanPhone ?? {}, { clockAheadMs: 31 * 60_000 }));
  await injectFault({ path: PERSON, kind: 'cut' });
  await button(page, 'Edit').click();
  await closeDialog(page, 'Something went wrong');
  // The first press failed because the profile could not be loaded. The second tries again, and
  // the form opens.
  await button(page, 'Edit').click();
  await button(page, 'Save Changes').waitFor();
});
