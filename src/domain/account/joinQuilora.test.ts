/** @sandbox */
import { waitFor } from '@testing-library/react';

import { Gender, Language, NavitairePhoneType } from '@/model/enumerations';
import { phone } from '@/platform/phone.web';

import {
  captureLastChange,
  clearFaultsAndRequests,
  fetchRecordedRequests,
  injectFault,
  resetSandbox,
} from '../../../tests/support/airline';
import { endTokenAtAirline } from '../../../tests/support/session';
import { authenticateUser, getLoyaltyUser, signOut } from './authentication';
import { endSignUp, isEmailOfNewAccount, joinQuilora } from './joinQuilora';
import { fetchNavitaireUser } from './memberSession';
import { EmailTaken } from './signUp';

/**
 * Loses requests or responses at different steps of `joinQuilora` and checks that further calls
 * lead to one account with the latest entries. Calls within a test belong to the same sign-up
 * until `endSignUp`, which also runs after each test so that nothing carries over. The recorded
 * requests show how often an account was requested and which passwords were sent, while
 * `phone.credentials` shows what the phone would sign in with next.
 */
const PAT = {
  email: 'pat+quilora@example.org',
  password: 'Welcome789',
  firstName: 'Pat',
  lastName: 'Reed',
  dateOfBirth: '1990-05-02T00:00:00',
  gender: Gender.Female,
  preferredLanguage: Language.English,
  streetAddress: '1 Main Street',
  city: 'Halifax',
  country: 'CA',
  province: 'NS',
  postalCode: 'B3H1A1',
  phoneNumber: '9025550123',
  phoneType: NavitairePhoneType.Mobile,
};
const CREATION = 'api/nsk/v1/user';
const TOKEN = 'v2/token';

/**
 * A guest's token request has no password. It contributes an empty list, which `flatMap` drops, so
 * only the members' passwords remain, in the order they were sent.
 */
const listMemberSignIns = async () =>
  (await fetchRecordedRequests(TOKEN)).flatMap(
    ({ body }) => (body as { credentials: { password?: string } }).credentials.password ?? [],
  );

beforeEach(resetSandbox);
beforeEach(signOut); // so that there already is a guest's token
// Clearing comes last, so that requests made by the reset and the sign-out are not counted.
beforeEach(clearFaultsAndRequests);
afterEach(endSignUp);

// The number is how many calls are needed. The welcome points and the user name have 1, because
// losing their response must not make the sign-up fail.
test.each([
  ['creating the account', { path: CREATION }, 2],
  ['signing in', { path: TOKEN }, 2],
  ['loading the profile', { path: 'v1/user/person' }, 2],
  ['crediting the welcome points', { path: 'v1/bonuscode/*' }, 1],
  ['changing the user name', { path: 'v1/users/*', method: 'PATCH' }, 1],
])(
  'the account is created and gets its welcome points only once, even if the response to %s is lost',
  async (_what, lost, presses) => {
    await injectFault({ ...lost, kind: 'cutAfter' });
    if (presses === 2) {
      await expect(joinQuilora(PAT)).rejects.toThrow();
      // The address belongs to this sign-up even while it is uncertain whether the account exists.
      expect(isEmailOfNewAccount(PAT.email)).toBe(true);
    }
    const { firstName, quiloraNumber, email } = await joinQuilora(PAT);
    expect([firstName, email]).toEqual(['Pat', PAT.email]);
    expect(isEmailOfNewAccount(PAT.email)).toBe(false);

    // The new user name may be stored only after `joinQuilora` has resolved, so this waits for it.
    await waitFor(() => expect(phone.credentials?.username).toBe(quiloraNumber));
    expect(await authenticateUser(quiloraNumber, PAT.password)).toMatchObject({
      customerNumber: quiloraNumber,
      programs: [{ pointBalance: 1000 }],
    });
  },
);

// The last number counts the requests to create an account. A lost answer to the creation leads to
// a second request, but a creation that was confirmed before the sign-in failed is not repeated.
test.each([
  ['creating the account', CREATION, 2],
  ['signing in', TOKEN, 1],
])('changed entries are saved after a lost response to %s', async (_failure, path, creations) => {
  await injectFault({ path, kind: 'cutAfter' });
  await expect(joinQuilora(PAT)).rejects.toThrow();
  const password = 'Better456';
  // The account still has the password of the first call, so this call has to replace it as well
  // as the telephone number and the city.
  await joinQuilora({ ...PAT, password, phoneNumber: '9025550199', city: 'Truro' });
  expect(await authenticateUser(PAT.email, password)).toMatchObject({
    phone: { number: '9025550199' },
    addresses: [{ city: 'Truro' }],
  });
  expect(await fetchRecordedRequests(CREATION)).toHaveLength(creations);
});

test('an address counts as taken if its account refuses the password, which is sent only once', async () => {
  const entered = { ...PAT, email: 'lee+travel@brevan.test' };
  await expect(joinQuilora(entered)).rejects.toBeInstanceOf(EmailTaken);
  // A clear refusal to create the account settles the matter, so the password is not tried on
  // somebody else's account.
  expect(await listMemberSignIns()).toEqual([]);

  // Now the outcome of the creation is unknown, and only a sign-in can tell whose account it is.
  // The refusal is remembered, so the third call sends no password.
  await injectFault({ path: CREATION, kind: 'cut' });
  await expect(joinQuilora(entered)).rejects.not.toBeInstanceOf(EmailTaken);
  await expect(joinQuilora(entered)).rejects.toBeInstanceOf(EmailTaken);
  await expect(joinQuilora(entered)).rejects.toBeInstanceOf(EmailTaken);
  expect(await listMemberSignIns()).toEqual([PAT.password]);
});

test('a member who returns to their first password stays signed in even if the second one takes effect later', async () => {
  await injectFault({ path: TOKEN, kind: 'cut' });
  await expect(joinQuilora(PAT)).rejects.toThrow();
  await injectFault({ path: 'password/change', kind: 'cut' });
  await expect(joinQuilora({ ...PAT, password: 'Better456' })).rejects.toThrow();
  // Holds the lost password change back, to deliver it after the member has returned to the first
  // password.
  const arrive = await captureLastChange();
  await joinQuilora(PAT);
  await arrive();
  // Without a valid token, the profile loads only if the credentials on the phone still work.
  await endTokenAtAirline();
  expect(await fetchNavitaireUser()).toMatchObject({ firstName: 'Pat' });
});

const CHANGED_NUMBER = { ...PAT, phoneNumber: '9025550199' };
const PHONE_NUMBERS = 'phoneNumbers/*';
/**
 * The airline has created the account, but the app has not learned of it.
 */
const LOST_ACCOUNT = { path: CREATION, kind: 'cutAfter' } as const;

/**
 * Also fails if the call succeeds, so each use proves that the fault took effect.
 */
const failToJoin = (entered: Parameters<typeof joinQuilora>[0]) =>
  expect(joinQuilora(entered)).rejects.not.toBeInstanceOf(EmailTaken);

test('a traveller who left the sign-up after a lost response gets the same account with the same password', async () => {
  await injectFault(LOST_ACCOUNT);
  await failToJoin(PAT);
  endSignUp();
  // Capital letters must not make the address look like a different one.
  const email = PAT.email.toUpperCase();
  expect([isEmailOfNewAccount(email), isEmailOfNewAccount('jo@example.org')]).toEqual([
    true,
    false,
  ]);
  const { quiloraNumber } = await joinQuilora({ ...PAT, email });
  expect(await authenticateUser(quiloraNumber, PAT.password)).toMatchObject({
    programs: [{ pointBalance: 1000 }],
  });

  await signOut();
  await injectFault(LOST_ACCOUNT);
  const jo = { ...PAT, email: 'jo@example.org' };
  const joining = failToJoin(jo);
  endSignUp(); // while the request is pending
  // The sign-up ended before this failure arrived, and the address must still be remembered as
  // possibly having a new account.
  await joining;
  await clearFaultsAndRequests();
  // The account exists with the password from `PAT`, so this one is refused. It may be tried once,
  // but not again on the second call.
  const entered = { ...jo, password: 'Forgotten1' };
  await expect(joinQuilora(entered)).rejects.toBeInstanceOf(EmailTaken);
  await expect(joinQuilora(entered)).rejects.toBeInstanceOf(EmailTaken);
  expect(await listMemberSignIns()).toEqual([entered.password]);
});

test('the welcome points and the new user name are saved even if changed entries cannot be saved', async () => {
  await injectFault(LOST_ACCOUNT);
  await failToJoin(PAT);
  for (const password of ['Better456', 'Newest789']) {
    // The telephone number fails after the password and the user name have been saved, as the
    // credentials below show. The second round then starts from "Better456", not from the first
    // password.
    await injectFault({ path: PHONE_NUMBERS, kind: 'cut' });
    await failToJoin({ ...CHANGED_NUMBER, password });
    expect(phone.credentials).toEqual({ username: expect.stringMatching(/^\d+$/), password });
  }
  const { quiloraNumber } = await joinQuilora({ ...CHANGED_NUMBER, password: 'Newest789' });
  // A replaced password is never sent again.
  expect(await listMemberSignIns()).toEqual([PAT.password, 'Better456', 'Newest789']);
  expect(await fetchRecordedRequests(`bonuscode/${quiloraNumber}`)).toHaveLength(1);
  expect(await authenticateUser(quiloraNumber, 'Newest789')).toMatchObject({
    phone: { number: CHANGED_NUMBER.phoneNumber },
    programs: [{ pointBalance: 1000 }],
  });
});

// If the first account exists, it receives the other address, which leaves 1 creation request.
// Otherwise there are 3: the lost one, the one refused for the taken address, and the successful
// one.
test.each([
  ['was created', 'cutAfter', 1],
  ['was not created', 'cut', 3],
] as const)(
  'entering another address creates no second account if the first one %s',
  async (_outcome, kind, creations) => {
    await injectFault({ path: CREATION, kind });
    await failToJoin(PAT);
    await expect(joinQuilora({ ...PAT, email: 'kim@brevan.test' })).rejects.toBeInstanceOf(
      EmailTaken,
    );
    const email = 'pat@example.org';
    expect(await joinQuilora({ ...PAT, email })).toMatchObject({ email });
    // Holds in both cases: the account has either moved to the new address or never existed under
    // the old one.
    expect(await getLoyaltyUser(PAT.email)).toBeUndefined();
    expect(await fetchRecordedRequests(CREATION)).toHaveLength(creations);
  },
);

test('a name that was corrected after the account was created is reported', async () => {
  await injectFault(LOST_ACCOUNT);
  await failToJoin({ ...PAT, lastName: 'Read' });
  // The account keeps the name from the first call, so the result carries "Pat Read" for the
  // caller to report.
  expect(await joinQuilora(PAT)).toMatchObject({ formerName: 'Pat Read' });
});
