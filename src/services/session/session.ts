import { Cache, type StoredObject } from '@/cache';
import { DEFAULT_API_TIMEOUT } from '@/model/limits';
import { noop, sleep } from '@/model/utilities';
import { type Credentials, keychain } from '@/platform/keychain';
import { createQueue } from '@/platform/queue';
import { untilNetwork } from '@/platform/untilNetwork';

import { convertErrorToLoggerEvent, logger } from '../logger/logger';
import { noteChange } from '../request/freshReads';
import type { TravellerTokens } from '../request/persist';
import {
  CredentialsRefused,
  deleteAccessToken,
  requestAccessToken,
  type UserToken,
} from './accessTokens';
import { listSentMoney } from './sentMoney';

/** What the session uses of the rooms above it. They hand it over when the store is built. */
export interface SessionSurroundings {
  getToken(): UserToken | undefined;
  setToken(token: UserToken | undefined): Promise<unknown>;
  /** Forgets what the app holds in memory of the traveller whose session ends. */
  forgetTraveller(): void;
  /** Closes whatever was opened for a member whose credentials are refused, and tells them so. */
  leaveScreens(): void;
  /** Takes this phone off the messages of a member who has signed out. */
  unregisterDevice(member: Member): Promise<unknown>;
}

type Member = StoredObject<'CacheNavitaireUser'>;

let surroundings: SessionSurroundings | undefined;

export function startSession(given: SessionSurroundings) {
  surroundings = given;
}

function getSurroundings(): SessionSurroundings {
  if (!surroundings) throw new Error('The session starts with the store: import @/state first');
  return surroundings;
}

/**
 * Sign-ins and sign-outs have the session to themselves: they run one after the other, and whoever needs a token
 * meanwhile waits for it here. They themselves must therefore never ask for one.
 */
const inTurn = createQueue();

/** Rises with every sign-in and sign-out. */
let travellers = 0;

/** A keychain that could not be cleared must not sign its owner in again. */
let areCredentialsVoid = false;

/** The traveller's token; a new one if none is stored. */
export async function getCachedUserToken(): Promise<UserToken> {
  const stored = await inTurn(async () => getSurroundings().getToken());
  return stored ?? getNewUserToken();
}

let renewal: { traveller: number; token: Promise<UserToken> } | undefined;

/** Everybody who needs a new token at the same time gets the same one. */
export async function getNewUserToken(): Promise<UserToken> {
  const traveller = await inTurn(async () => travellers);
  if (renewal?.traveller !== traveller) {
    const token = renewToken(traveller).finally(() => {
      if (renewal?.token === token) renewal = undefined;
    });
    renewal = { traveller, token };
  }
  return renewal.token;
}

async function renewToken(traveller: number): Promise<UserToken> {
  try {
    const token = await requestToken(traveller);
    if (travellers === traveller) {
      await getSurroundings().setToken(token);
      if (token.type === 'anonymous') await forgetMember();
      return token;
    }
  } catch (error) {
    if (travellers === traveller) {
      if (error instanceof CredentialsRefused) {
        await clearSession(traveller).finally(getSurroundings().leaveScreens);
      }
      throw error;
    }
  }
  // Somebody has signed in or out meanwhile, so this answer is about a traveller who is gone.
  return getCachedUserToken();
}

async function requestToken(traveller: number): Promise<UserToken> {
  const refused: Credentials[] = [];
  let [credentials = null] = await inTurn(readCredentials);
  for (;;) {
    try {
      return await requestAccessToken(credentials);
    } catch (error) {
      if (!credentials || !(error instanceof CredentialsRefused)) throw error;
      refused.push(credentials);
      // The airline locks an account to which the same wrong password is sent again and again.
      const [next] = await keepFor(traveller, kept => without(kept, refused));
      if (!next) throw error;
      credentials = next;
    }
  }
}

/** Tells whether the credentials were accepted. Only then anything changes. */
export async function signInUser(credentials: Credentials): Promise<boolean> {
  let token: UserToken;
  try {
    token = await requestAccessToken(credentials);
  } catch (error) {
    if (error instanceof CredentialsRefused) return false;
    throw error;
  }
  await inTurn(async () => {
    changeTraveller();
    await keepCredentials(credentials);
    try {
      await Cache.write(transaction => transaction.reset());
    } catch (error) {
      areCredentialsVoid = true;
      throw error;
    }
    await getSurroundings().setToken(token);
  });
  return true;
}

/** The airline has not changed the password or the user name: the old ones hold. */
export class CredentialsUnchanged extends Error {
  override name = 'CredentialsUnchanged';
}

/** The last change of credentials that was asked for. The next one begins when it has ended. */
let lastChange: Promise<unknown> = Promise.resolve();

/** Longer than a request takes. A change that starts another one inside would keep it waiting for ever. */
const CHANGE_PATIENCE_MS = 60_000;

/**
 * For whatever changes the member's password or user name. Until the airline has clearly answered, the phone keeps the old
 * and the new ones, so the member stays signed in whatever becomes of the change, and whenever. Fails with
 * `CredentialsUnchanged` when the old ones still hold, as `send` does when the airline refuses; otherwise when nobody knows.
 */
export function changeCredentials(
  change: Partial<Credentials>,
  send: () => Promise<unknown>,
): Promise<void> {
  const traveller = travellers;
  const earlier = lastChange;
  const current = waitForTurn(earlier).then(() => changeInTurn(traveller, change, send));
  lastChange = Promise.allSettled([earlier, current]);
  return current;
}

const waitForTurn = (earlier: Promise<unknown>) =>
  Promise.race([
    earlier,
    sleep(CHANGE_PATIENCE_MS).then(() => {
      throw new CredentialsUnchanged();
    }),
  ]);

async function changeInTurn(
  traveller: number,
  change: Partial<Credentials>,
  send: () => Promise<unknown>,
): Promise<void> {
  const known = await inTurn(readCredentials);
  const changed = known.map(old => ({ ...old, ...change }));
  const added = without(changed, known);
  await keepFor(traveller, kept => [...kept, ...added]);
  // Whoever has signed in meanwhile would get the change.
  if (traveller !== travellers) throw new CredentialsUnchanged();
  try {
    await send();
  } catch (failure) {
    const isRefused = failure instanceof CredentialsUnchanged;
    if (isRefused) await keepFor(traveller, kept => without(kept, added));
    await confirmChange(changed, failure);
    return;
  }
  // An earlier user name whose answer was lost may take effect even now. An earlier password cannot: it names the old one.
  const isPending = ({ username }: Credentials) => username !== known[0]?.username;
  const pending = change.username ? known.filter(isPending) : [];
  // A phone that cannot keep it asks the member to sign in again one day, which is no reason to call the change failed.
  await keepFor(traveller, () => [...changed, ...pending]).catch(report('keepCredentials'));
}

/**
 * A new token tells whether the change holds. It may do so though the airline has refused it, when an earlier attempt had
 * taken effect without an answer.
 */
async function confirmChange(changed: Credentials[], failure: unknown): Promise<void> {
  const kept = await inTurn(readCredentials);
  if (without(kept, changed).length === kept.length) throw failure;
  // Often the answer was lost with the network, which is back a moment later.
  await Promise.race([untilNetwork(isOnline => isOnline !== false), sleep(PATIENCE_MS)]);
  await renewal?.token.catch(noop); // it may have begun before the change
  await getNewUserToken();
  const [holding] = await inTurn(readCredentials);
  if (!holding || without([holding], changed).length > 0) throw new CredentialsUnchanged();
}

const without = (pairs: readonly Credentials[], others: readonly Credentials[]) =>
  pairs.filter(pair => !others.some(other => isSame(pair, other)));

const isSame = (one: Credentials, other: Credentials) =>
  one.username === other.username && one.password === other.password;

/** Answers with what is kept from then on, for nobody else than that traveller. */
const keepFor = (
  traveller: number,
  choose: (kept: Credentials[]) => Credentials[],
): Promise<Credentials[]> =>
  inTurn(async () => {
    if (traveller !== travellers) return [];
    const pairs = choose(await readCredentials());
    await writeCredentials(pairs).catch(report('keepCredentials'));
    return pairs;
  });

/**
 * For what the keychain still holds though nobody is signed in. It signs nobody in again, even if it cannot be cleared.
 * While the stored data cannot be opened a member only seems to be missing, and is signed in again next time.
 */
export function forgetCredentials(): Promise<void> {
  return inTurn(async () => {
    areCredentialsVoid = true;
    if (await Cache.hasFile()) await keychain.clear();
  });
}

/** The likeliest first: there are several while nobody knows what became of a change. A guest has none. */
async function readCredentials(): Promise<Credentials[]> {
  const kept = areCredentialsVoid ? null : await keychain.read();
  if (!kept) return [];
  const { others = [], ...first } = kept;
  return [first, ...others];
}

async function writeCredentials(pairs: readonly Credentials[]): Promise<void> {
  const [first, ...others] = pairs.filter(
    (pair, index) => pairs.findIndex(other => isSame(pair, other)) === index,
  );
  if (first) await keychain.write(others.length > 0 ? { ...first, others } : first);
}

async function keepCredentials(credentials: Credentials) {
  const known = await readCredentials().catch(() => []);
  // Whoever signs in again may have changed something that has not taken effect yet.
  const isBack = known.some(pair => isSame(pair, credentials));
  areCredentialsVoid = true;
  await keychain.clear();
  await writeCredentials([credentials, ...(isBack ? known : [])]);
  areCredentialsVoid = false;
}

/** Phones can lose what their keychain held. Then the member is a guest again, and keeps the trips. */
async function forgetMember() {
  const members = await Cache.objects('CacheNavitaireUser');
  await Cache.write(transaction => members.forEach(member => transaction.delete(member))).catch(
    report('forgetMember'),
  );
}

/** The traveller waits no longer than this until the airline knows. What it has not heard by then it hears later. */
const PATIENCE_MS = 10_000;

/** What the airline is being told of the last session that ended. */
let farewell: Promise<void> | undefined;

/** Fails when something of the traveller may still be on the phone; the session has ended all the same. */
export async function signOutUser(): Promise<void> {
  await clearSession(travellers);
  await Promise.race([farewell, sleep(PATIENCE_MS), untilNetwork(isOnline => isOnline === false)]);
}

/**
 * Clears the phone before the airline is told: whoever closes the app at once is signed out too. Does nothing if
 * somebody else has signed in or out before its turn comes.
 */
function clearSession(traveller: number): Promise<void> {
  return inTurn(async () => {
    if (traveller !== travellers) return;
    changeTraveller();
    areCredentialsVoid = true;
    const { getToken, setToken, forgetTraveller } = getSurroundings();
    const token = getToken();
    const [member] = await Cache.objects('CacheNavitaireUser');

    const clearing = clearPhone();
    // Not after it, when screens have begun to read for a guest.
    forgetTraveller();
    try {
      await Promise.all([clearing, setToken(undefined)]);
    } finally {
      farewell = tellAirline(member, token);
    }
  });
}

/** The credentials go last: if the app is closed in between, the next launch finds nobody signed in and clears them. */
async function clearPhone() {
  try {
    await Cache.write(transaction => transaction.reset());
  } finally {
    await keychain.clear();
  }
}

async function tellAirline(member: Member | undefined, token: UserToken | undefined) {
  if (member) {
    const unregistering = getSurroundings().unregisterDevice(member).catch(report('signOutUser'));
    await Promise.race([unregistering, sleep(DEFAULT_API_TIMEOUT)]);
  }
  await endToken(token);
  // So that the next request need not wait for one.
  await getCachedUserToken().catch(noop);
}

/** The airline forgets what it holds for the session, and whatever it is still at work on there. The next request gets a new one. */
export async function dropSession(): Promise<void> {
  const { getToken, setToken } = getSurroundings();
  const token = getToken();
  await setToken(undefined);
  void endToken(token);
}

async function endToken(token: UserToken | undefined): Promise<void> {
  const isWanted = (await listSentMoney()).some(money => money.token === token?.token);
  // With it a payment would be gone that is not saved yet.
  if (token && !isWanted) await deleteAccessToken(token.token);
}

function report(operation: string) {
  return (error: unknown) => logger.log(convertErrorToLoggerEvent(operation, error));
}

function changeTraveller() {
  travellers += 1;
  lastChange = Promise.resolve();
  noteChange();
}

export const travellerTokens: TravellerTokens = {
  get: async () => (await getCachedUserToken()).token,
  isStored: token => getSurroundings().getToken()?.token === token,
  renew: getNewUserToken,
  countTravellers: () => travellers,
};
