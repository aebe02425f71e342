import { Cache, CacheWriteMode } from '@/cache';
import { EMAIL_TOKEN_PLUS } from '@/model/limits';
import type { NavitaireUser } from '@/model/records';
import type { LoyaltyUserResponse } from '@/model/responses';
import type { Credentials } from '@/platform/keychain';
import { getLoyaltyUserByNumberOrEmailQuery } from '@/services/airline';
import { getHttpStatus, throwRestError } from '@/services/request';
import { forgetCredentials, getCachedUserToken, signInUser } from '@/services/session';
import { endSession, reduxStore } from '@/state';

import { loadBehind, storeIfPossible } from '../common/loads';
import { fetchNavitaireUser, getSessionUser } from './memberSession';

const NOT_FOUND = 404;

/**
 * Begins a launch: asks for the first token, so that no screen has to wait for it. When nobody is signed in, credentials
 * are left from an earlier installation or from a sign-out that could not clear them, and go first.
 */
export async function openSession(isFirstLaunch: boolean): Promise<void> {
  const isSignedIn = !isFirstLaunch && (await getSessionUser()) !== undefined;
  if (!isSignedIn) await forgetCredentials();
  loadBehind(getCachedUserToken());
}

/** The member's profile; nothing when the airline refuses the credentials. */
export async function authenticateUser(
  numberOrEmail: string,
  password: string,
): Promise<NavitaireUser | undefined> {
  const { isSuccess, data: member, error } = await findMember(numberOrEmail, true);
  if (error && getHttpStatus(error) !== NOT_FOUND) throwRestError(error);
  return isSuccess ? signInMember({ username: member.username, password }) : undefined;
}

/** The same for somebody whose user name is known. */
export async function signInMember(credentials: Credentials): Promise<NavitaireUser | undefined> {
  const putTripsBack = await rememberTripsOfGuest();
  if (!(await signInUser(credentials))) return undefined;
  try {
    return await fetchNavitaireUser();
  } catch (failure) {
    await reduxStore.dispatch(endSession());
    await putTripsBack();
    throw failure;
  }
}

/** A sign-in clears them before it is over. If it then breaks off, nobody else may know their confirmation numbers. */
async function rememberTripsOfGuest(): Promise<() => Promise<unknown>> {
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
export async function getLoyaltyUser(
  numberOrEmail: string,
  forceRefetch?: boolean,
): Promise<LoyaltyUserResponse | undefined> {
  const { isSuccess, data } = await findMember(numberOrEmail, forceRefetch);
  return isSuccess ? data : undefined;
}

export const checkEmailOrPhoneNumberExists = async (value: string, forceRefetch?: boolean) =>
  (await getLoyaltyUser(value, forceRefetch)) !== undefined;

/** The loyalty service takes a plus for a blank unless it is spelled out. */
async function findMember(numberOrEmail: string, forceRefetch?: boolean) {
  const ask = (name: string) =>
    reduxStore.dispatch(getLoyaltyUserByNumberOrEmailQuery(name, forceRefetch));
  const answer = await ask(numberOrEmail);
  const isNobodyFound = answer.error && getHttpStatus(answer.error) === NOT_FOUND;
  if (!isNobodyFound || !numberOrEmail.includes('+')) return answer;
  return ask(numberOrEmail.replaceAll('+', EMAIL_TOKEN_PLUS));
}

/** Fails when something of the member may still be on the phone, which is signed out all the same. */
export async function signOut(): Promise<void> {
  await reduxStore.dispatch(endSession()).unwrap();
}
