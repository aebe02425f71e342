import type { Page } from 'playwright-core';

import { getRequests, misbehave, timeOutTokens, untilQuiet } from './support/airline';
import { button, field } from './support/controls';
import { closeDialog, doubleTap } from './support/presses';
import { closeBrowser, endJourneys, openApp } from './support/traveller';

afterEach(endJourneys);
afterAll(closeBrowser);

const PERSON = 'v1/user/person';
const OLD = 'Brevan123';
const NEW = 'Better456';

const openInformation = () =>
  openApp({ address: '?screen=accountInformation&member=kim@brevan.test' });

const listSignIns = async () =>
  (await getRequests('v2/token')).flatMap(({ body }) => {
    const { credentials } = body as { credentials: { username?: string; password?: string } };
    return credentials.username ? `${credentials.username} ${credentials.password}` : [];
  });

const listChanges = async () =>
  (await getRequests())
    .filter(({ method, path }) => method === 'PATCH' && path.includes('/v1/user'))
    .map(({ path }) => path.match(/users|person(\/\w+)?/)?.[0]);

async function enterNewPassword(page: Page, old: string) {
  await button(page, 'Edit').click();
  await button(page, 'Change password').click();
  await field(page, 'Old password').fill(old);
  await field(page, 'New password').fill(NEW);
  await field(page, 'Re-enter new password').fill(NEW);
}

test('whoever loses the network right after a change of the password hears what came of it', async () => {
  const { page } = await openInformation();
  await enterNewPassword(page, OLD);
  const saveAndLoseNetwork = () =>
    button(page, 'Change Password').evaluate((element: HTMLElement) => {
      element.click();
      Object.assign(brevanPhone ?? {}, { network: 'offline' });
    });
  const findNetwork = () =>
    page.evaluate(() => void Object.assign(brevanPhone ?? {}, { network: 'online' }));

  await misbehave({ path: 'v3/user/password/change', kind: 'cutAfter' });
  await misbehave({ path: 'v2/token', kind: 'cut' });
  await saveAndLoseNetwork();
  await closeDialog(page, 'Something went wrong');
  await page.getByRole('dialog', { name: 'Connection lost' }).waitFor();
  await findNetwork();

  await saveAndLoseNetwork();
  await page.getByText('Loading...').waitFor();
  await findNetwork();
  await closeDialog(page, 'Success!');
});

test('a member with a new password and a new address stays signed in, whatever is lost', async () => {
  const { page } = await openInformation();
  await enterNewPassword(page, 'Brevan124');
  await button(page, 'Change Password').click();
  await closeDialog(page, 'Password not saved');
  await field(page, 'Old password').fill(OLD);
  await misbehave({ path: 'v3/user/password/change', kind: 'cutAfter' });
  await doubleTap(button(page, 'Change Password'));
  await closeDialog(page, 'Success!');

  const save = button(page, 'Save Changes');
  await field(page, 'Email').fill('tom@brevan.test');
  await save.click();
  await closeDialog(page, 'Existing email address');
  await field(page, 'Email').fill('kim+new@brevan.test');
  await field(page, 'Phone number').fill('+1 (902) 555-0123');
  await misbehave({ path: 'v1/users/*', method: 'PATCH', kind: 'cutAfter' });
  for (const list of ['emails', 'phoneNumbers']) {
    await misbehave({ path: `${PERSON}/${list}/*`, kind: 'cutAfter' });
    await doubleTap(save);
    await closeDialog(page, 'Something went wrong');
  }
  await save.click();
  await page.getByLabel('Email kim+new@brevan.test').waitFor();
  await page.getByLabel('Phone number 9025550123').waitFor();
  expect(await listChanges()).toEqual(['users', 'person/emails', 'person/phoneNumbers']);

  await timeOutTokens();
  await button(page, 'Edit').click();
  await field(page, 'Middle name').fill('Ann');
  await save.click();
  await page.getByLabel('Middle name Ann').waitFor();
  expect(await listSignIns()).toEqual([
    `kim@brevan.test ${OLD}`,
    `kim@brevan.test ${OLD}`,
    `kim@brevan.test ${NEW}`,
    `kim@brevan.test ${NEW}`,
    `kim+new@brevan.test ${NEW}`,
    `kim+new@brevan.test ${NEW}`,
  ]);
});

test('the form opens with a fresh profile, or not at all', async () => {
  const { page } = await openInformation();
  await page.getByLabel('Email kim@brevan.test').waitFor();
  await untilQuiet(); // Home, below, asks for the profile too
  await page.evaluate(() => Object.assign(brevanPhone ?? {}, { clockAheadMs: 31 * 60_000 }));
  await misbehave({ path: PERSON, kind: 'cut' });
  await button(page, 'Edit').click();
  await closeDialog(page, 'Something went wrong');
  await button(page, 'Edit').click();
  await button(page, 'Save Changes').waitFor();
});
