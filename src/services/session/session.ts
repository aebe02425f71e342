import { Cache, type StoredObject } from '@/cache';
import { DEFAULT_API_TIMEOUT } from '@/model/limits';
import type { UserTrip } from '@/model/records';
import { noop, sleep } from '@/model/utilities';
import type { Credentials } from '@/platform/keychain';
import { waitForNetworkMatching } from '@/platform/waitForNetworkMatching';

import { convertErrorToLoggerEvent, logger } from '../logger/logger';
import type { TravellerTokens } from '../request/sendWithRetries';
import {
  CredentialsRefused,
  deleteAccessToken,
  requestAccessToken,
  type UserToken,
} from './accessTokens';
import { clearStoredData, clearStoredDataExcept } from './clearStoredData';
import {
  clearCredentials,
  updateStoredCredentials,
  getStoredCredentials,
  replaceCredentials,
  excludeCredentials,
} from './storedCredentials';
import { getTransferRecords } from './transferRecords';
import { changeTraveller, getTravellerId, runInSessionQueue } from './traveller';

/** What the session uses of the rooms above it. They hand it over when the store is built. */
interface SessionDependencies {
  getToken(): UserToken | undefined;
  setToken(token: UserToken | undefined): Promise<unknown>;
  /** Forgets what was read for the traveller whose session ends. */
  clearReads(): void;
  /** Closes whatever was opened for a member whose credentials are refused, and tells them so. */
  leaveScreens(): void;
  /** Takes this phone off the messages of a member who has signed out. */
  unregisterDevice(member: Member): Promise<unknown>;
}

type Member = StoredObject<'CacheNavitaireUser'>;

let dependencies: SessionDependencies | undefined;

export function configureSession(newDependencies: SessionDependencies) {
  dependencies = newDependencies;
}

let findTripsToBoard = async (): Promise<readonly UserTrip[]> => [];

/** A member whose credentials are refused keeps these trips. Finding them must not need a token. */
export function provideTripsToBoard(find: typeof findTripsToBoard) {
  findTripsToBoard = find;
}

function getDependencies(): SessionDependencies {
  if (!dependencies) throw new Error('The session starts with the store: import @/state first');
  return dependencies;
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
  await runInSessionQueue(async () => {
    changeTraveller();
    await replaceCredentials(credentials);
    try {
      await Cache.write(transaction => transaction.reset());
    } catch (error) {
      await clearCredentials();
      throw error;
    }
    await getDependencies().setToken(token);
  });
  return true;
}

export const travellerTokens: TravellerTokens = {
  get: async () => (await getCachedUserToken()).token,
  isStored: token => getDependencies().getToken()?.token === token,
  renew: getNewUserToken,
  markInDoubt(token) {
    if (travellerTokens.isStored(token)) tokenInDoubt = token;
  },
};

let tokenInDoubt: string | undefined;

/** Whether an earlier change may still be made in the session. Only a new one is safe from it. */
export const isSessionInDoubt = (): boolean =>
  tokenInDoubt !== undefined && travellerTokens.isStored(tokenInDoubt);

/** The traveller's token; a new one if none is stored. */
export async function getCachedUserToken(): Promise<UserToken> {
  const stored = await runInSessionQueue(async () => getDependencies().getToken());
  return stored ?? getNewUserToken();
}

let renewal: { traveller: number; token: Promise<UserToken> } | undefined;

/** Everybody who needs a new token at the same time gets the same one. */
export async function getNewUserToken(): Promise<UserToken> {
  const traveller = await runInSessionQueue(async () => getTravellerId());
  if (renewal?.traveller !== traveller) {
    const token = renewToken(traveller).finally(() => {
      if (renewal?.token === token) renewal = undefined;
    });
    renewal = { traveller, token };
  }
  return renewal.token;
}

/** For whoever has just changed something: a renewal that is under way may have begun before. */
export async function fetchFreshUserToken(): Promise<UserToken> {
  await renewal?.token.catch(noop);
  return getNewUserToken();
}

async function renewToken(traveller: number): Promise<UserToken> {
  const tokenOrError = await requestToken(traveller).catch((failure: Error) => failure);
  // Somebody has signed in or out meanwhile, so this answer is about a traveller who is gone.
  if (traveller !== getTravellerId()) return getCachedUserToken();
  if (tokenOrError instanceof CredentialsRefused) {
    await clearSession(traveller, clearAfterRefusal).finally(getDependencies().leaveScreens);
  }
  if (tokenOrError instanceof Error) throw tokenOrError;
  await getDependencies().setToken(tokenOrError);
  if (tokenOrError.type === 'anonymous') await deleteStoredMember();
  return tokenOrError;
}

async function requestToken(traveller: number): Promise<UserToken> {
  const refused: Credentials[] = [];
  let [credentials = null] = await getStoredCredentials();
  for (;;) {
    try {
      return await requestAccessToken(credentials);
    } catch (error) {
      if (!credentials || !(error instanceof CredentialsRefused)) throw error;
      refused.push(credentials);
      // The airline locks an account to which the same wrong password is sent again and again.
      const [next] = await updateStoredCredentials(traveller, kept =>
        excludeCredentials(kept, refused),
      );
      if (!next) throw error;
      credentials = next;
    }
  }
}

/** Phones can lose what their keychain held. Then the member is a guest again, and keeps the trips. */
async function deleteStoredMember() {
  const members = await Cache.objects('CacheNavitaireUser');
  await Cache.write(transaction => members.forEach(member => transaction.delete(member))).catch(
    report('forgetMember'),
  );
}

/** The traveller waits no longer than this until the airline knows. What it has not heard by then it hears later. */
const SIGN_OUT_TIMEOUT_MS = 10_000;

/** What the airline is being told of the last session that ended. */
let notifyingAirline: Promise<void> | undefined;

/** Fails when something of the traveller may still be on the phone; the session has ended all the same. */
export async function signOutUser(): Promise<void> {
  await clearSession(getTravellerId());
  await Promise.race([
    notifyingAirline,
    sleep(SIGN_OUT_TIMEOUT_MS),
    waitForNetworkMatching(isOnline => isOnline === false),
  ]);
}

/**
 * Clears the phone before the airline is told: whoever closes the app at once is signed out too. Does nothing if
 * somebody else has signed in or out before its turn comes.
 */
function clearSession(traveller: number, clear = clearStoredData): Promise<void> {
  return runInSessionQueue(async () => {
    if (traveller !== getTravellerId()) return;
    changeTraveller();
    const { getToken, setToken, clearReads } = getDependencies();
    const token = getToken();
    const [member] = await Cache.objects('CacheNavitaireUser').catch(() => []);

    const clearing = clear();
    // Not after it, when screens have begun to read for a guest.
    clearReads();
    try {
      await Promise.all([clearing, setToken(undefined)]);
    } finally {
      notifyingAirline = notifyAirline(member, token);
    }
  });
}

/** Whoever has changed the password on the web, or is locked out, may be at the gate. */
const clearAfterRefusal = async () =>
  clearStoredDataExcept(await findTripsToBoard().catch(() => []));

async function notifyAirline(member: Member | undefined, token: UserToken | undefined) {
  if (member) {
    const unregistering = getDependencies().unregisterDevice(member).catch(report('signOutUser'));
    await Promise.race([unregistering, sleep(DEFAULT_API_TIMEOUT)]);
  }
  await deleteUnneededToken(token);
  // So that the next request need not wait for one.
  await getCachedUserToken().catch(noop);
}

/** The airline forgets what it holds for the session, and whatever it is still at work on there. The next request gets a new one. */
export async function dropSession(): Promise<void> {
  const { getToken, setToken } = getDependencies();
  const token = getToken();
  await setToken(undefined);
  void deleteUnneededToken(token);
}

async function deleteUnneededToken(token: UserToken | undefined): Promise<void> {
  const isNeeded = (await getTransferRecords()).some(record => record.token === token?.token);
  // With it a payment would be gone that is not saved yet.
  if (token && !isNeeded) await deleteAccessToken(token.token);
}

function report(operation: string) {
  return (error: unknown) => logger.log(convertErrorToLoggerEvent(operation, error));
}
