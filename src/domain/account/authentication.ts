import { Cache, CacheWriteMode } from '@/cache';
import { EMAIL_TOKEN_PLUS } from '@/model/limits';
import type { NavitaireUser } from '@/model/records';
import type { LoyaltyUserResponse } from '@/model/responses';
import type { Credentials } from '@/platform/keychain';
import { getLoyaltyUserByNumberOrEmailQuery } from '@/services/airline';
import { isDefiniteRefusal, throwRestError } from '@/services/request';
import { clearLeftoverCredentials, getCachedUserToken, signInUser } from '@/services/session';
import { endSession, reduxStore } from '@/state';

import { loadInBackground, storeIfPossible } from '../common/loads';
import { prefetchClientToken } from '../common/requests';
import { fetchNavitaireUser, getSessionUser } from './memberSession';

/**
 * Begins a launch: asks for the first token, so that no screen has to wait for it. When nobody is signed in, credentials
 * are left from an earlier installation or from a sign-out that could not clear them, and go first.
 */
export async function openSession(isFirstLaunch: boolean): Promise<void> {
  const isSignedIn = !isFirstLaunch && (await getSessionUser()) !== undefined;
  if (!isSignedIn) await clearLeftoverCredentials();
  loadInBackground(getCachedUserToken());
}

/** Call it when somebody begins to type their name: the loyalty service is then asked one answer sooner. */
export const prefetchLoyaltyToken = () => prefetchClientToken('loyalty');

/** The member's profile; nothing when the airline refuses the credentials. */
export async function authenticateUser(
  numberOrEmail: string,
  password: string,
): Promise<NavitaireUser | undefined> {
  const member = await findMember(numberOrEmail);
  return member && signInMember({ username: member.username, password });
}

/** The same for somebody whose user name is known. */
export async function signInMember(credentials: Credentials): Promise<NavitaireUser | undefined> {
  const restoreTrips = await backUpGuestTrips();
  if (!(await signInUser(credentials))) return undefined;
  try {
    return await fetchNavitaireUser();
  } catch (failure) {
    await reduxStore.dispatch(endSession());
    await restoreTrips();
    throw failure;
  }
}

/** A sign-in clears them before it is over. If it then breaks off, nobody else may know their confirmation numbers. */
async function backUpGuestTrips(): Promise<() => Promise<unknown>> {
  if (await getSessionUser()) return async () => {};
  const bookings = await Cache.objects('CacheBooking');
  const passes = await Cache.objects('CacheBoardingPasses');
  return () =>
    storeIfPossible(
      Cache.beginLoad().write(transaction => {
        const { LOOSE } = CacheWriteMode;
        bookings.forEach(booking => transaction.create('CacheBooking', booking, LOOSE));
        passes.forEach(pass => transaction.create('CacheBoardingPasses', pass, LOOSE));
      }),
    );
}

/** The name and key that the reservation system has for a member, if one can be found. */
export const getLoyaltyUser = (numberOrEmail: string): Promise<LoyaltyUserResponse | undefined> =>
  findMember(numberOrEmail).catch(() => undefined);

export const checkEmailOrPhoneNumberExists = async (value: string): Promise<boolean> =>
  (await getLoyaltyUser(value)) !== undefined;

async function findMember(numberOrEmail: string): Promise<LoyaltyUserResponse | undefined> {
  const member = await requestMember(numberOrEmail);
  if (member || !numberOrEmail.includes('+')) return member;
  // The loyalty service takes a plus for a blank unless it is spelled out.
  return requestMember(numberOrEmail.replaceAll('+', EMAIL_TOKEN_PLUS));
}

async function requestMember(name: string): Promise<LoyaltyUserResponse | undefined> {
  const request = getLoyaltyUserByNumberOrEmailQuery(name, true);
  const { data, error } = await reduxStore.dispatch(request);
  if (error && !isDefiniteRefusal(error)) throwRestError(error);
  return error ? undefined : data;
}

/** Fails when something of the member may still be on the phone, which is signed out all the same. */
export async function signOut(): Promise<void> {
  await reduxStore.dispatch(endSession()).unwrap();
}
