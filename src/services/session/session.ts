import { Cache, type StoredObject } from '@/cache';
import { DEFAULT_API_TIMEOUT } from '@/model/limits';
import type { UserTrip } from '@/model/records';
import { noop, sleep } from '@/model/utilities';
import type { Credentials } from '@/platform/keychain';
import { untilNetwork } from '@/platform/untilNetwork';

import { convertErrorToLoggerEvent, logger } from '../logger/logger';
import type { TravellerTokens } from '../request/persist';
import {
  CredentialsRefused,
  deleteAccessToken,
  requestAccessToken,
  type UserToken,
} from './accessTokens';
import { clearPhone, clearPhoneExcept } from './clearPhone';
import {
  clearCredentials,
  keepFor,
  listCredentials,
  replaceCredentials,
  without,
} from './keptCredentials';
import { listSentMoney } from './sentMoney';
import { changeTraveller, countTravellers, inTurn } from './traveller';

/** What the session uses of the rooms above it. They hand it over when the store is built. */
interface SessionSurroundings {
  getToken(): UserToken | undefined;
  setToken(token: UserToken | undefined): Promise<unknown>;
  /** Forgets what was read for the traveller whose session ends. */
  forgetReads(): void;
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

let findTripsToBoard = async (): Promise<readonly UserTrip[]> => [];

/** A member whose credentials are refused keeps these trips. Finding them must not need a token. */
export function keepForBoarding(find: typeof findTripsToBoard) {
  findTripsToBoard = find;
}

function getSurroundings(): SessionSurroundings {
  if (!surroundings) throw new Error('The session starts with the store: import @/state first');
  return surroundings;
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
    await replaceCredentials(credentials);
    try {
      await Cache.write(transaction => transaction.reset());
    } catch (error) {
      await clearCredentials();
      throw error;
    }
    await getSurroundings().setToken(token);
  });
  return true;
}

export const travellerTokens: TravellerTokens = {
  get: async () => (await getCachedUserToken()).token,
  isStored: token => getSurroundings().getToken()?.token === token,
  renew: getNewUserToken,
  doubt(token) {
    if (travellerTokens.isStored(token)) doubtfulToken = token;
  },
};

let doubtfulToken: string | undefined;

/** Whether an earlier change may still be made in the session. Only a new one is safe from it. */
export const isSessionInDoubt = (): boolean =>
  doubtfulToken !== undefined && travellerTokens.isStored(doubtfulToken);

/** The traveller's token; a new one if none is stored. */
export async function getCachedUserToken(): Promise<UserToken> {
  const stored = await inTurn(async () => getSurroundings().getToken());
  return stored ?? getNewUserToken();
}

let renewal: { traveller: number; token: Promise<UserToken> } | undefined;

/** Everybody who needs a new token at the same time gets the same one. */
export async function getNewUserToken(): Promise<UserToken> {
  const traveller = await inTurn(async () => countTravellers());
  if (renewal?.traveller !== traveller) {
    const token = renewToken(traveller).finally(() => {
      if (renewal?.token === token) renewal = undefined;
    });
    renewal = { traveller, token };
  }
  return renewal.token;
}

/** For whoever has just changed something: a renewal that is under way may have begun before. */
export async function getFreshUserToken(): Promise<UserToken> {
  await renewal?.token.catch(noop);
  return getNewUserToken();
}

async function renewToken(traveller: number): Promise<UserToken> {
  const answer = await requestToken(traveller).catch((failure: Error) => failure);
  // Somebody has signed in or out meanwhile, so this answer is about a traveller who is gone.
  if (traveller !== countTravellers()) return getCachedUserToken();
  if (answer instanceof CredentialsRefused) {
    await clearSession(traveller, clearAfterRefusal).finally(getSurroundings().leaveScreens);
  }
  if (answer instanceof Error) throw answer;
  await getSurroundings().setToken(answer);
  if (answer.type === 'anonymous') await forgetMember();
  return answer;
}

async function requestToken(traveller: number): Promise<UserToken> {
  const refused: Credentials[] = [];
  let [credentials = null] = await listCredentials();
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
  await clearSession(countTravellers());
  await Promise.race([farewell, sleep(PATIENCE_MS), untilNetwork(isOnline => isOnline === false)]);
}

/**
 * Clears the phone before the airline is told: whoever closes the app at once is signed out too. Does nothing if
 * somebody else has signed in or out before its turn comes.
 */
function clearSession(traveller: number, clear = clearPhone): Promise<void> {
  return inTurn(async () => {
    if (traveller !== countTravellers()) return;
    changeTraveller();
    const { getToken, setToken, forgetReads } = getSurroundings();
    const token = getToken();
    const [member] = await Cache.objects('CacheNavitaireUser').catch(() => []);

    const clearing = clear();
    // Not after it, when screens have begun to read for a guest.
    forgetReads();
    try {
      await Promise.all([clearing, setToken(undefined)]);
    } finally {
      farewell = tellAirline(member, token);
    }
  });
}

/** Whoever has changed the password on the web, or is locked out, may be at the gate. */
const clearAfterRefusal = async () => clearPhoneExcept(await findTripsToBoard().catch(() => []));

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
