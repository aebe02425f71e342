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
 * Call this at launch. It requests the first token, so that no screen has to wait for it. If no member is signed in, and always at
 * the first launch, it first deletes credentials that an earlier installation or a failed sign-out has left in the keychain.
 */
export async function openSession(isFirstLaunch: boolean): Promise<void> {
  const isSignedIn = !isFirstLaunch && (await getSessionUser()) !== undefined;
  if (!isSignedIn) await clearLeftoverCredentials();
  loadInBackground(getCachedUserToken());
}

/**
 * Requests the token with which a sign-in looks up the member. Call this when the traveller begins to type their user name, so that
 * the sign-in does not have to wait for the token.
 */
export const prefetchLoyaltyToken = () => prefetchClientToken('loyalty');

/** Signs the member in and resolves to their profile. Undefined if the member number, address or password is wrong. */
export async function authenticateUser(
  numberOrEmail: string,
  password: string,
): Promise<NavitaireUser | undefined> {
  const member = await findMember(numberOrEmail);
  return member && signInMember({ username: member.username, password });
}

/** Like `authenticateUser`, but with a known user name, which saves a request. */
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

/**
 * A sign-in deletes the guest's trips as soon as the airline accepts the password. If the sign-in fails after that, call the
 * returned function to restore the trips: the guest may not have their confirmation numbers anywhere else.
 */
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

/** The member's user name and key in the reservation system. Undefined if there is no such member, or if the request fails. */
export const getLoyaltyUser = (numberOrEmail: string): Promise<LoyaltyUserResponse | undefined> =>
  findMember(numberOrEmail).catch(() => undefined);

export const checkEmailOrPhoneNumberExists = async (value: string): Promise<boolean> =>
  (await getLoyaltyUser(value)) !== undefined;

async function findMember(numberOrEmail: string): Promise<LoyaltyUserResponse | undefined> {
  const member = await requestMember(numberOrEmail);
  if (member || !numberOrEmail.includes('+')) return member;
  // The loyalty service reads a plus sign as a blank. It expects this code instead.
  return requestMember(numberOrEmail.replaceAll('+', EMAIL_TOKEN_PLUS));
}

async function requestMember(name: string): Promise<LoyaltyUserResponse | undefined> {
  const request = getLoyaltyUserByNumberOrEmailQuery(name, true);
  const { data, error } = await reduxStore.dispatch(request);
  if (error && !isDefiniteRefusal(error)) throwRestError(error);
  return error ? undefined : data;
}

/** Throws if some of the member's data may still be on the phone. The member is signed out even then. */
export async function signOut(): Promise<void> {
  await reduxStore.dispatch(endSession()).unwrap();
}
