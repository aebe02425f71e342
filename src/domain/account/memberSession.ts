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
  /** The programme whose tier and points are shown. */
  program?: NavitaireUser['programs'][number];
  programLevel: BrevanProgramLevel;
}

/** Undefined for a guest. */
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

/** Loads the member's profile and stores it. Screens follow the stored profile with `useSession`. */
export async function fetchNavitaireUser(): Promise<NavitaireUser> {
  const load = Cache.beginLoad();
  const user = await read(accountEndpoints.getNavitaireUser, undefined);
  await load.write(transaction => {
    transaction.deleteAll('CacheNavitaireUser');
    transaction.create('CacheNavitaireUser', user, CacheWriteMode.STRICT);
  });
  return user;
}

/** The signed-in member. If the stored profile is outdated, it is loaded again first. */
export async function loadSessionUser(): Promise<SessionUser | undefined> {
  const [stored] = await Cache.objects('CacheNavitaireUser');
  if (stored?.isExpired()) await fetchNavitaireUser();
  return getSessionUser();
}

/** Throws `CredentialsUnchanged` if the change has failed and the old password is still valid. */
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

// The changes below do not update the stored profile. Call `fetchNavitaireUser` after the last change.

export const patchNavitaireUser = (body: PersonChange) =>
  change(accountEndpoints.patchNavitaireUser, body);

export const patchNavitaireUserEmail = (email: MemberEntryChange<MemberEmailBody>) =>
  change(accountEndpoints.patchNavitaireUserEmail, email);

export const patchNavitaireUserPhoneNumber = (phone: MemberEntryChange<MemberPhoneNumberBody>) =>
  change(accountEndpoints.patchNavitaireUserPhoneNumber, phone);

export const createNavitaireUserPhoneNumber = (body: MemberPhoneNumberBody) =>
  change(accountEndpoints.postNavitaireUserPhoneNumber, body);

/**
 * Changes the user name that the member signs in with. Throws `CredentialsUnchanged` if the change has failed and the old name is
 * still valid.
 */
export const patchNavitaireUserByUserKey = (user: UserNameChange) =>
  changeCredentials(user.body, () =>
    change(accountEndpoints.patchNavitaireUserByUserKey, user, throwCredentialsFailure),
  );

export function useSession() {
  const [stored] = useCacheQuery('CacheNavitaireUser');
  const user = useMemo(() => stored && buildSessionUser(stored), [stored]);
  return {
    /** Comes from the stored profile, even if that is outdated. */
    user,
    isAnonymousUser: stored === undefined,
    /** False for a guest, and for a member whose stored profile is outdated. */
    hasCachedUser: stored !== undefined && !stored.isExpired(),
  };
}
