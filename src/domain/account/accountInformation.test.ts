/** @sandbox */
import { Language, NavitairePhoneType } from '@/model/enumerations';
import { phone } from '@/platform/phone.web';

import {
  resetSandbox,
  clearFaultsAndRequests,
  fetchRecordedRequests,
  type InjectedFault,
  injectFault,
} from '../../../tests/support/airline';
import { saveAccountInformation } from './accountInformation';
import { authenticateUser, getLoyaltyUser, signOut } from './authentication';
import { getSessionUser } from './memberSession';
import { EmailTaken } from './signUp';

/**
 * Breaks one chosen request per test and checks that calling `saveAccountInformation` again
 * finishes the job without repeating a change that has already arrived. Each test signs in first,
 * injects its fault, saves, and then compares both the loaded profile and the recorded requests.
 * Sandbox, session and request record are shared between the tests, so the hooks renew them around
 * each one.
 */
const PERSON = 'v1/user/person';
const PASSWORD = 'Brevan123';

/**
 * A refused password makes `authenticateUser` resolve to undefined instead of throwing, so a wrong
 * user name here shows only in later expectations.
 */
async function signIn(userName: string) {
  await authenticateUser(userName, PASSWORD);
  await clearFaultsAndRequests();
}

/**
 * Shortens paths so that keys do not matter: "v1/user/person/emails/5" becomes "person/emails",
 * and "v1/users/5" becomes "users". A change to another path would be listed with "undefined" and
 * still fail the comparison.
 */
const listChanges = async () =>
  (await fetchRecordedRequests())
    .filter(({ method, path }) => method !== 'GET' && !path.endsWith('token'))
    .map(({ method, path }) => `${method} ${path.match(/users|person(\/\w+)?/)?.[0]}`);

beforeEach(resetSandbox);
beforeEach(clearFaultsAndRequests);
afterEach(signOut);

describe('all changes are saved only once', () => {
  const CHANGES = {
    middleName: 'Ann',
    email: 'kim+new@brevan.test',
    phoneType: NavitairePhoneType.Home,
    phoneNumber: '9025550123',
    dateOfBirth: '1990-05-02T00:00:00',
    preferredLanguage: Language.French,
  };

  // The number is how often the member has to press: 2 if the lost response makes the first save
  // reject, 1 if the save succeeds despite it.
  test.each<[string, Omit<InjectedFault, 'kind'>, number]>([
    ['loading the profile', { path: PERSON, method: 'GET' }, 2],
    ['looking up the user name', { path: 'v1/users/3333333333' }, 2],
    ['changing the personal details', { path: PERSON, method: 'PATCH' }, 2],
    ['changing the user name', { path: 'v1/users/*', method: 'PATCH' }, 1],
    ['changing the address', { path: `${PERSON}/emails/*` }, 2],
    ['changing the telephone number', { path: `${PERSON}/phoneNumbers/*` }, 2],
  ])('even if the response to %s is lost', async (_what, lost, presses) => {
    await signIn('kim@brevan.test');
    await injectFault({ ...lost, kind: 'cutAfter' } as InjectedFault);
    if (presses === 2) await expect(saveAccountInformation(CHANGES)).rejects.toThrow();
    // The second call compares with a newly loaded profile. If the personal details have already
    // arrived, for example, it goes straight on to the user name.
    await saveAccountInformation(CHANGES);

    expect(await getSessionUser()).toMatchObject({
      middleName: 'Ann',
      email: { address: CHANGES.email },
      phone: { type: NavitairePhoneType.Home, number: '9025550123' },
      dateOfBirth: CHANGES.dateOfBirth,
      preferredLanguage: Language.French,
    });
    expect(phone.credentials).toEqual({ username: CHANGES.email, password: PASSWORD });
    // The user name must come before the profile's address, because the next press recognises
    // unfinished work by the old address in the profile.
    expect(await listChanges()).toEqual([
      'PATCH person',
      'PATCH users',
      'PATCH person/emails',
      'PATCH person/phoneNumbers',
    ]);
  });
});

test('a first telephone number is added once, and an unknown language stays as it is', async () => {
  await signIn('7777777777');
  const changes = { phoneNumber: '9025550123', middleName: 'Ann', email: 'new@brevan.test' };
  await injectFault({ path: `${PERSON}/phoneNumbers`, kind: 'cutAfter' });
  await expect(saveAccountInformation(changes)).rejects.toThrow();
  await saveAccountInformation(changes);
  const user = await getSessionUser();
  // `savePerson` sends the language along even if only the middle name differs, so an unknown one
  // must not turn into a default.
  expect(user?.preferredLanguage).toBeUndefined();
  expect(user).toMatchObject({
    middleName: 'Ann',
    phone: { type: NavitairePhoneType.Mobile, number: '9025550123' },
  });
  // There is no change to "users", because this member signs in with a number, which is not a
  // valid e-mail address.
  expect(await listChanges()).toEqual([
    'PATCH person',
    'PATCH person/emails',
    'POST person/phoneNumbers',
  ]);
  expect(await getLoyaltyUser('new@brevan.test')).toMatchObject({ username: '7777777777' });
});

test("an address does not count as taken if it is already the member's user name", async () => {
  await signIn('kim@brevan.test');
  // The user name is changed by now, but the profile keeps the old address. The next save then
  // finds the new address in use, by the same `userKey`.
  await injectFault({ path: `${PERSON}/emails/*`, kind: 'cut' });
  const changes = { email: 'new@brevan.test' };
  await expect(saveAccountInformation(changes)).rejects.toThrow();
  expect(phone.credentials).toMatchObject({ username: 'new@brevan.test' });
  await saveAccountInformation(changes);
  expect(await getSessionUser()).toMatchObject({ email: { address: 'new@brevan.test' } });
});

test('an address of another member is refused before anything is changed', async () => {
  await signIn('kim@brevan.test');
  const changes = { middleName: 'Ann', email: 'tom@brevan.test' };
  await expect(saveAccountInformation(changes)).rejects.toBeInstanceOf(EmailTaken);
  // The owner of the address is looked up before `savePerson` runs, so not even the middle name is
  // sent.
  expect(await listChanges()).toEqual([]);
});
