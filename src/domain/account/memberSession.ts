import { useMemo } from 'react';

import {
  Cache,
  CacheWriteMode,
  mapCacheNavitaireUserToMemory,
  type StoredObject,
  useCacheQuery,
} from '@/cache';
import { type BrevanProgramLevel, getBrevanProgramLevel } from '@/model/enumerations';
import type { NavitaireUser, NavitaireUserBasicInformation } from '@/model/records';
import { isCredentialsRefusal, type RequestFailure, throwRestError } from '@/services/request';
import {
  accountEndpoints,
  type MemberEmailBody,
  type MemberEntryChange,
  type MemberPhoneNumberBody,
  type PersonChange,
  type UserNameChange,
} from '@/services/reservations';
import { changeCredentials, CredentialsUnchanged } from '@/services/session';

import { change, read } from '../common/requests';

/** The signed-in member. */
export interface SessionUser extends NavitaireUser, NavitaireUserBasicInformation {
  /** The one that tells the tier and the points. */
  program?: NavitaireUser['programs'][number];
  programLevel: BrevanProgramLevel;
}

/** Nobody when the app is used without an account. */
export async function getSessionUser(): Promise<SessionUser | undefined> {
  const [stored] = await Cache.objects('CacheNavitaireUser');
  return stored && buildSessionUser(stored);
}

function buildSessionUser(stored: StoredObject<'CacheNavitaireUser'>): SessionUser {
  const user = mapCacheNavitaireUserToMemory(stored);
  const program = user.programs.find(each => each.default) ?? user.programs[0];
  return {
    ...user,
    ...user.details,
    program,
    programLevel: getBrevanProgramLevel(program?.programLevelCode),
  };
}

/** Loads the member's profile; the screens get it from the store. */
export async function fetchNavitaireUser(): Promise<NavitaireUser> {
  const load = Cache.beginLoad();
  const user = await read(accountEndpoints.getNavitaireUser, undefined);
  await load.write(transaction => {
    transaction.deleteAll('CacheNavitaireUser');
    transaction.create('CacheNavitaireUser', user, CacheWriteMode.STRICT);
  });
  return user;
}

/** The member, whose profile is loaded anew first if it has become old. */
export async function loadSessionUser(): Promise<SessionUser | undefined> {
  const [stored] = await Cache.objects('CacheNavitaireUser');
  if (stored?.isExpired()) await fetchNavitaireUser();
  return getSessionUser();
}

/** Fails with `CredentialsUnchanged` when the old password still holds. */
export const changeNavitaireUserPassword = (currentPassword: string, newPassword: string) =>
  changeCredentials({ password: newPassword }, () =>
    change(
      accountEndpoints.postPasswordChange,
      { currentPassword, newPassword },
      throwCredentialsFailure,
    ),
  );

function throwCredentialsFailure(failure: RequestFailure | Error): never {
  if (isCredentialsRefusal(failure)) throw new CredentialsUnchanged();
  throwRestError(failure);
}

// Whoever changes the profile loads it again afterwards.

export const patchNavitaireUser = (body: PersonChange) =>
  change(accountEndpoints.patchNavitaireUser, body);

export const patchNavitaireUserEmail = (email: MemberEntryChange<MemberEmailBody>) =>
  change(accountEndpoints.patchNavitaireUserEmail, email);

export const patchNavitaireUserPhoneNumber = (phone: MemberEntryChange<MemberPhoneNumberBody>) =>
  change(accountEndpoints.patchNavitaireUserPhoneNumber, phone);

export const createNavitaireUserPhoneNumber = (body: MemberPhoneNumberBody) =>
  change(accountEndpoints.postNavitaireUserPhoneNumber, body);

/** The member signs in with the new name from now on. Fails with `CredentialsUnchanged` when the old one still holds. */
export const patchNavitaireUserByUserKey = (user: UserNameChange) =>
  changeCredentials(user.body, () =>
    change(accountEndpoints.patchNavitaireUserByUserKey, user, throwCredentialsFailure),
  );

export function useSession() {
  const [stored] = useCacheQuery('CacheNavitaireUser');
  const user = useMemo(() => stored && buildSessionUser(stored), [stored]);
  return {
    /** Also from an old profile, until a new one is loaded. */
    user,
    isAnonymousUser: stored === undefined,
    /** Whether the profile is fresh; if it is not, call `fetchNavitaireUser`. */
    hasCachedUser: stored !== undefined && !stored.isExpired(),
  };
}
