/** @sandbox */
import { act, renderHook, waitFor } from '@testing-library/react';

import { Cache, CacheProvider, CacheWriteMode } from '@/cache';
import {
  BrevanProgramLevel,
  Gender,
  Language,
  NavitairePhoneType,
  TravelDocumentType,
} from '@/model/enumerations';
import { AGENT_NAME_EXISTS } from '@/model/limits';
import type { NavitaireUser } from '@/model/records';
import { phone } from '@/platform/phone.web';
import { CredentialsUnchanged } from '@/services/session';
import { reduxStore, setToken } from '@/state';

import {
  captureLastChange,
  clearFaultsAndRequests,
  fetchRecordedRequests,
  holdResponse,
  injectFault,
  resetSandbox,
  waitUntilRequested,
} from '../../../tests/support/airline';
import { countTrips, endTokenAtAirline, storeTrip } from '../../../tests/support/session';
import { prefetchBoardingPasses } from '../boardingPasses/prefetchBoardingPasses';
import { fetchBookingRetrieve } from '../bookings/retrieveBooking';
import {
  authenticateUser,
  checkEmailOrPhoneNumberExists,
  getLoyaltyUser,
  openSession,
  signOut,
} from './authentication';
import {
  changeNavitaireUserPassword,
  fetchNavitaireUser,
  getSessionUser,
  patchNavitaireUserByUserKey,
  useSession,
} from './memberSession';
import {
  createTravelDocument,
  deleteTravelDocument,
  fetchTravelDocuments,
  updateTravelDocument,
} from './memberTravelDocuments';
import { createNavitaireUser } from './signUp';

const PASSWORD = 'Brevan123';
const MINUTE = 60_000;

const getToken = () => reduxStore.getState().authenticationState.token;

const storeUser = (user: Partial<NavitaireUser>) =>
  Cache.beginLoad().write(transaction => {
    transaction.deleteAll('CacheNavitaireUser');
    const record = { programs: [], addresses: [], ...user };
    transaction.create('CacheNavitaireUser', record, CacheWriteMode.STRICT);
  });

beforeEach(clearFaultsAndRequests);
afterEach(async () => {
  phone.clockAheadMs = 0;
  await signOut();
});

test('a sign-in loads the profile and deletes the trips that were on the phone', async () => {
  await storeTrip();
  expect(await authenticateUser('3333333333', PASSWORD)).toMatchObject({ firstName: 'Kim' });

  expect(await getSessionUser()).toMatchObject({
    firstName: 'Kim',
    preferredLanguage: Language.English,
    programLevel: BrevanProgramLevel.Kaddo,
  });
  expect(await countTrips()).toBe(0);
  expect(phone.credentials).toEqual({ username: 'kim@brevan.test', password: PASSWORD });
});

test.each([
  ['uses the credentials of a signed-in member', { isFirstLaunch: false, hasMember: true }, 'user'],
  [
    'deletes credentials from an interrupted first launch',
    { isFirstLaunch: true, hasMember: true },
    'anonymous',
  ],
  [
    'deletes credentials that a sign-out has left',
    { isFirstLaunch: false, hasMember: false },
    'anonymous',
  ],
])('a launch %s', async (_origin, { isFirstLaunch, hasMember }, tokenType) => {
  await authenticateUser('tom@brevan.test', PASSWORD);
  if (!hasMember) await Cache.write(transaction => transaction.reset());
  await reduxStore.dispatch(setToken(undefined));

  await openSession(isFirstLaunch);
  await waitFor(() => expect(getToken()?.type).toBe(tokenType));
  expect(phone.credentials !== null).toBe(tokenType === 'user');
});

describe('a sign-in that fails', () => {
  test.each([
    ['the password is wrong', 'kim@brevan.test', 'Brevan124'],
    ['no member has the address', 'nobody@brevan.test', PASSWORD],
  ])('returns no member if %s, and changes nothing', async (_reason, name, password) => {
    await storeTrip();
    expect(await authenticateUser(name, password)).toBeUndefined();
    expect(await countTrips()).toBe(1);
    expect(phone.credentials).toBeNull();
  });

  test.each(['v1/users/kim@brevan.test', 'v2/token', 'v1/user/person'])(
    'throws and keeps the trips if %s cannot be reached',
    async path => {
      await fetchAnonymousToken();
      await storeTrip();
      await injectFault({ path, kind: 'cut' });
      await expect(authenticateUser('kim@brevan.test', PASSWORD)).rejects.toThrow('TypeError');

      expect(await countTrips()).toBe(1);
      expect(phone.credentials).toBeNull();
      expect(getToken()?.type).toBe('anonymous');
    },
  );
});

const fetchAnonymousToken = () => checkEmailOrPhoneNumberExists('kim@brevan.test');

test('a member who changed password and user name stays signed in', async () => {
  const zoe = await authenticateUser('zoe@brevan.test', PASSWORD);
  await changeNavitaireUserPassword(PASSWORD, 'Better456');
  await endTokenAtAirline();
  expect(await fetchNavitaireUser()).toEqual(zoe);

  const { userKey = '' } = (await getLoyaltyUser('zoe@brevan.test')) ?? {};
  await patchNavitaireUserByUserKey({ userKey, body: { username: '5555555555' } });
  await endTokenAtAirline();
  expect(await fetchNavitaireUser()).toEqual(zoe);

  await expect(changeNavitaireUserPassword(PASSWORD, 'Worse789')).rejects.toBeInstanceOf(
    CredentialsUnchanged,
  );
  expect(phone.credentials).toEqual({ username: '5555555555', password: 'Better456' });
});

describe('while the airline is slow to change the user name', () => {
  const NUMBER = '5555555555';
  const NEW = 'Better456';
  let naming: Promise<unknown>;
  let release: () => Promise<unknown>;

  beforeEach(async () => {
    await resetSandbox();
    await authenticateUser('zoe@brevan.test', PASSWORD);
    const { userKey = '' } = (await getLoyaltyUser(NUMBER)) ?? {};
    await clearFaultsAndRequests();
    release = await holdResponse('v1/users/*', { method: 'PATCH' });
    naming = patchNavitaireUserByUserKey({ userKey, body: { username: NUMBER } });
    await waitUntilRequested(userKey);
  });

  test('a new password waits for it, and both changes take effect', async () => {
    const changing = changeNavitaireUserPassword(PASSWORD, NEW);
    expect(await fetchRecordedRequests('password/change')).toEqual([]);
    await release();
    await Promise.all([naming, changing]);
    expect(phone.credentials).toEqual({ username: NUMBER, password: NEW });
    await endTokenAtAirline();
    expect(await fetchNavitaireUser()).toMatchObject({ firstName: 'Zoe' });
  });

  test('a sign-out does not wait for it, and a waiting change is not applied to the next member', async () => {
    let isNamed = false;
    void naming.then(() => (isNamed = true));
    const changing = changeNavitaireUserPassword(PASSWORD, NEW).catch(
      (failure: unknown) => failure,
    );
    await signOut();
    await authenticateUser('tom@brevan.test', PASSWORD);
    await changeNavitaireUserPassword(PASSWORD, 'Newest789');
    expect(isNamed).toBe(false);
    await release();
    expect(await changing).toBeInstanceOf(CredentialsUnchanged);
    expect(await fetchRecordedRequests('password/change')).toHaveLength(1);
  });
});

describe('when the response to a password change is lost', () => {
  const username = 'zoe@brevan.test';
  const NEW = 'Better456';
  const PATH = 'v3/user/password/change';
  const setNew = () => changeNavitaireUserPassword(PASSWORD, NEW);

  /** The passwords of all sign-in requests, in order. */
  const listAttempts = async () =>
    (await fetchRecordedRequests('v2/token')).flatMap(
      ({ body }) => (body as { credentials: { password?: string } }).credentials.password ?? [],
    );

  beforeEach(async () => {
    await resetSandbox();
    await authenticateUser(username, PASSWORD);
    await clearFaultsAndRequests();
  });

  test('requesting a token shows which password is valid, and no wrong one is sent twice', async () => {
    // After a server error, it is also unknown whether the password was changed.
    for (const fault of [{ kind: 'cut' }, { kind: 'status', status: 500 }] as const) {
      await injectFault({ path: PATH, ...fault });
      await expect(setNew()).rejects.toBeInstanceOf(CredentialsUnchanged);
    }
    expect(phone.credentials).toMatchObject({ username, password: PASSWORD });

    await injectFault({ path: PATH, kind: 'cutAfter' });
    await setNew();
    expect(phone.credentials).toEqual({ username, password: NEW });
    await endTokenAtAirline();
    expect(await fetchNavitaireUser()).toMatchObject({ firstName: 'Zoe' });
    expect(await listAttempts()).toEqual([PASSWORD, PASSWORD, PASSWORD, NEW, NEW]);
  });

  test('the phone keeps both passwords until it is known which one is valid', async () => {
    await injectFault({ path: PATH, kind: 'cutAfter' });
    await injectFault({ path: 'v2/token', kind: 'cut' });
    await expect(setNew()).rejects.not.toBeInstanceOf(CredentialsUnchanged);

    await changeNavitaireUserPassword(NEW, 'Newest789');
    expect(phone.credentials).toEqual({ username, password: 'Newest789' });
    expect(await listAttempts()).toEqual([PASSWORD]);
  });
});

describe('a change that takes effect after the app has stopped waiting for it', () => {
  const NUMBER = '5555555555';
  const NEW = 'Better456';
  const setPassword = (old: string) => changeNavitaireUserPassword(old, NEW);
  async function setName(username: string) {
    const { userKey = '' } = (await getLoyaltyUser(NUMBER)) ?? {};
    await patchNavitaireUserByUserKey({ userKey, body: { username } });
  }

  test.each([
    ['password', () => setPassword(PASSWORD), { password: NEW }],
    ['user name', () => setName(NUMBER), { username: NUMBER }],
  ])('a new %s deletes neither trips nor boarding passes', async (_what, save, changed) => {
    await resetSandbox();
    await authenticateUser('zoe@brevan.test', PASSWORD);
    const { userTrips } = await fetchBookingRetrieve('PASSES', 'Reed');
    await prefetchBoardingPasses(userTrips);

    await injectFault({ path: 'v1/users/*', method: 'PATCH', kind: 'cut' });
    await injectFault({ path: 'password/change', kind: 'cut' });
    await expect(save()).rejects.toBeInstanceOf(CredentialsUnchanged);
    const arrive = await captureLastChange();
    await clearFaultsAndRequests();
    await expect(setPassword('Mistyped1')).rejects.toBeInstanceOf(CredentialsUnchanged);
    await arrive();

    await endTokenAtAirline();
    expect(await fetchNavitaireUser()).toMatchObject({ firstName: 'Zoe' });
    await save(); // the change is already in effect
    expect(phone.credentials).toMatchObject(changed);
    expect(await countTrips()).toBe(1);
    expect(await Cache.objects('CacheBoardingPasses')).toHaveLength(1);
  });

  test('a user name deletes no trip even if another one was saved meanwhile', async () => {
    await resetSandbox();
    await authenticateUser('zoe@brevan.test', PASSWORD);
    await storeTrip();
    await injectFault({ path: 'v1/users/*', method: 'PATCH', kind: 'cut' });
    await expect(setName(NUMBER)).rejects.toBeInstanceOf(CredentialsUnchanged);
    const arrive = await captureLastChange();
    await setName('zoe@example.com');
    await setPassword(PASSWORD);
    await setName('zoe@example.org');
    // The phone keeps at most two pairs of user name and password. If another device has changed the password, all pairs fail, and
    // many failures lock the account.
    const pending = { username: NUMBER, password: NEW };
    expect(phone.credentials).toMatchObject({ username: 'zoe@example.org', others: [pending] });
    await arrive();

    await endTokenAtAirline();
    expect(await fetchNavitaireUser()).toMatchObject({ firstName: 'Zoe' });
    expect(await countTrips()).toBe(1);
  });
});

test('a new member can sign in at once, and no second account can have the same address', async () => {
  const entered = {
    email: 'pat+quilora@example.org',
    password: 'Welcome789',
    firstName: 'Pat',
    lastName: 'Reed',
    dateOfBirth: '1990-05-02T00:00:00',
    gender: Gender.XX,
    preferredLanguage: Language.French,
    streetAddress: '1 Main Street',
    city: 'Halifax',
    country: 'CA',
    province: 'NS',
    postalCode: 'B3H1A1',
    phoneNumber: '9025550123',
    phoneType: NavitairePhoneType.Work,
  };
  expect(await checkEmailOrPhoneNumberExists(entered.email)).toBe(false);
  await createNavitaireUser(entered);
  expect(await checkEmailOrPhoneNumberExists(entered.email)).toBe(true);
  await injectFault({ path: 'v1/users/*', kind: 'cut' });
  expect(await checkEmailOrPhoneNumberExists(entered.email)).toBe(false);
  await expect(createNavitaireUser(entered)).rejects.toMatchObject({ code: AGENT_NAME_EXISTS });

  await authenticateUser(entered.email, entered.password);
  expect(await getSessionUser()).toMatchObject({
    firstName: 'Pat',
    gender: Gender.XX,
    preferredLanguage: Language.French,
    dateOfBirth: entered.dateOfBirth,
    phone: { number: '9025550123', type: NavitairePhoneType.Work },
    addresses: [{ lineOne: '1 Main Street', countryCode: 'CA', provinceState: 'NS' }],
  });
});

const makeProgram = (programLevelCode: string, isDefault = false) => ({
  programLevelCode,
  default: isDefault,
  pointBalance: 0,
  currentYearQualifyingPoints: 0,
});

test.each([
  ['that of the default programme', [makeProgram('TVN'), makeProgram('ZLN', true)], 'ZLN'],
  [
    'that of the first programme if none is the default',
    [makeProgram('TVN'), makeProgram('ZLN')],
    'TVN',
  ],
  ['the basic one if there is no programme', [], 'BAS'],
])('the tier is %s', async (_rule, programs, tier) => {
  await storeUser({ programs });
  expect(await getSessionUser()).toMatchObject({ programLevel: tier });
});

test('screens follow the stored profile, and show an outdated one until it is loaded again', async () => {
  const { result, rerender } = renderHook(useSession, { wrapper: CacheProvider });
  await waitFor(() => expect(result.current).toMatchObject({ isAnonymousUser: true }));

  await act(() => authenticateUser('tom@brevan.test', PASSWORD));
  expect(result.current).toMatchObject({ isAnonymousUser: false, hasCachedUser: true });

  await act(() => storeUser({ customerNumber: 'former', firstName: 'Thomas' }));
  phone.clockAheadMs = 31 * MINUTE;
  rerender();
  const old = { isAnonymousUser: false, hasCachedUser: false, user: { firstName: 'Thomas' } };
  expect(result.current).toMatchObject(old);

  await act(fetchNavitaireUser);
  expect(result.current).toMatchObject({ hasCachedUser: true, user: { firstName: 'Tom' } });
  expect(await Cache.objects('CacheNavitaireUser')).toHaveLength(1);

  await act(signOut);
  expect(result.current).toMatchObject({ isAnonymousUser: true, user: undefined });
});

test('a member adds, changes and removes a document', async () => {
  await authenticateUser('bea@brevan.test', PASSWORD);
  const known = await fetchTravelDocuments();

  await createTravelDocument({
    documentTypeCode: TravelDocumentType.RedressNumber,
    number: '1234567',
  });
  const documents = await fetchTravelDocuments();
  expect(documents).toHaveLength(known.length + 1);
  const documentKey = `${documents.at(-1)?.personTravelDocumentKey}`;

  await updateTravelDocument({ documentKey, number: '7654321' });
  expect((await fetchTravelDocuments()).at(-1)).toMatchObject({ number: '7654321' });

  await deleteTravelDocument({ documentKey });
  await expect(deleteTravelDocument({ documentKey })).rejects.toThrow('NotFound');
  expect(await fetchTravelDocuments()).toHaveLength(known.length);
});
