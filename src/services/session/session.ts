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
  excludeCredentials,
  getStoredCredentials,
  replaceCredentials,
  updateStoredCredentials,
} from './storedCredentials';
import { getTransferRecords } from './transferRecords';
import { changeTraveller, getTravellerId, runInSessionQueue } from './traveller';

/** Functions of higher layers, which the session must not import. The store provides them when it is created. */
interface SessionDependencies {
  getToken(): UserToken | undefined;
  setToken(token: UserToken | undefined): Promise<unknown>;
  /** Removes the responses that were read for the traveller whose session ends. */
  clearReads(): void;
  /** Closes the screens of a member whose credentials were refused, and shows them a message. */
  leaveScreens(): void;
  /** Ends the notifications to this phone for a member who has signed out. */
  unregisterDevice(member: Member): Promise<unknown>;
}

type Member = StoredObject<'CacheNavitaireUser'>;

let dependencies: SessionDependencies | undefined;

export function configureSession(newDependencies: SessionDependencies) {
  dependencies = newDependencies;
}

let findTripsToBoard = async (): Promise<readonly UserTrip[]> => [];

/**
 * Sets the function that finds the trips to keep when a member's credentials are refused. It must not need a token, because it
 * runs while requests for tokens wait.
 */
export function provideTripsToBoard(find: typeof findTripsToBoard) {
  findTripsToBoard = find;
}

function getDependencies(): SessionDependencies {
  if (!dependencies) throw new Error('The session starts with the store: import @/state first');
  return dependencies;
}

/** Resolves to whether the credentials were accepted. If they were not, the current session continues. */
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

/** Whether an earlier change without a clear response may still take effect in this session. A new session is not affected. */
export const isSessionInDoubt = (): boolean =>
  tokenInDoubt !== undefined && travellerTokens.isStored(tokenInDoubt);

/** The traveller's stored token, or a new one if none is stored. */
export async function getCachedUserToken(): Promise<UserToken> {
  const stored = await runInSessionQueue(async () => getDependencies().getToken());
  return stored ?? getNewUserToken();
}

let renewal: { traveller: number; token: Promise<UserToken> } | undefined;

/** Concurrent calls share one new token. */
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

/** Call this after a change of credentials. A renewal that is already running may have started before the change. */
export async function fetchFreshUserToken(): Promise<UserToken> {
  await renewal?.token.catch(noop);
  return getNewUserToken();
}

async function renewToken(traveller: number): Promise<UserToken> {
  const tokenOrError = await requestToken(traveller).catch((failure: Error) => failure);
  // The traveller has signed in or out meanwhile, so this response belongs to an earlier session.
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
      // Remove refused credentials, because the airline locks an account after repeated attempts with the same wrong password.
      const [next] = await updateStoredCredentials(traveller, kept =>
        excludeCredentials(kept, refused),
      );
      if (!next) throw error;
      credentials = next;
    }
  }
}

/** For a phone whose keychain has lost the credentials. The member becomes a guest, and keeps the stored trips. */
async function deleteStoredMember() {
  const members = await Cache.objects('CacheNavitaireUser');
  await Cache.write(transaction => members.forEach(member => transaction.delete(member))).catch(
    report('forgetMember'),
  );
}

/** How long a sign-out waits for the airline. After that, the requests continue in the background. */
const SIGN_OUT_TIMEOUT_MS = 10_000;

/** The requests that end the last session at the airline. */
let notifyingAirline: Promise<void> | undefined;

/** Throws if some of the traveller's data may still be on the phone. The session has ended even then. */
export async function signOutUser(): Promise<void> {
  await clearSession(getTravellerId());
  await Promise.race([
    notifyingAirline,
    sleep(SIGN_OUT_TIMEOUT_MS),
    waitForNetworkMatching(isOnline => isOnline === false),
  ]);
}

/**
 * Clears the phone before it notifies the airline, so that the traveller is signed out even if they close the app at once. Does
 * nothing if the traveller has signed in or out while this call waited in the queue.
 */
function clearSession(traveller: number, clear = clearStoredData): Promise<void> {
  return runInSessionQueue(async () => {
    if (traveller !== getTravellerId()) return;
    changeTraveller();
    const { getToken, setToken, clearReads } = getDependencies();
    const token = getToken();
    const [member] = await Cache.objects('CacheNavitaireUser').catch(() => []);

    const clearing = clear();
    // Do this before `clearing` ends. After that, screens already read for the guest.
    clearReads();
    try {
      await Promise.all([clearing, setToken(undefined)]);
    } finally {
      notifyingAirline = notifyAirline(member, token);
    }
  });
}

/**
 * Clears the phone except for the trips that can still be boarded. A member who has changed their password on the web, or whose
 * account is locked, may be at the gate.
 */
const clearAfterRefusal = async () =>
  clearStoredDataExcept(await findTripsToBoard().catch(() => []));

async function notifyAirline(member: Member | undefined, token: UserToken | undefined) {
  if (member) {
    const unregistering = getDependencies().unregisterDevice(member).catch(report('signOutUser'));
    await Promise.race([unregistering, sleep(DEFAULT_API_TIMEOUT)]);
  }
  await deleteUnneededToken(token);
  // Prefetch a token, so that the next request does not have to wait for one.
  await getCachedUserToken().catch(noop);
}

/**
 * Leaves the session, so that the next request starts a new one. The old session ends at the airline with its unsaved changes and
 * pending work, unless a transfer record contains its token.
 */
export async function dropSession(): Promise<void> {
  const { getToken, setToken } = getDependencies();
  const token = getToken();
  await setToken(undefined);
  void deleteUnneededToken(token);
}

async function deleteUnneededToken(token: UserToken | undefined): Promise<void> {
  const isNeeded = (await getTransferRecords()).some(record => record.token === token?.token);
  // Deleting the token would lose a transfer whose booking is not saved yet.
  if (token && !isNeeded) await deleteAccessToken(token.token);
}

function report(operation: string) {
  return (error: unknown) => logger.log(convertErrorToLoggerEvent(operation, error));
}
