import { Cache } from '@/cache';
import { type Credentials, keychain } from '@/platform/keychain';

import { convertErrorToLoggerEvent, logger } from '../logger/logger';
import { getTravellerId, runInSessionQueue } from './traveller';

/** Whether the credentials in the keychain must not be used. They stay there if the keychain could not be cleared. */
let areCredentialsVoid = false;

/** The most likely ones come first. There are several while the outcome of a change is unknown, and none for a guest. */
export const getStoredCredentials = (): Promise<Credentials[]> =>
  runInSessionQueue(readCredentials);

/**
 * Stores the credentials that `choose` returns, and resolves to them. If it returns none, the stored ones stay. If the traveller
 * has signed in or out since, does nothing and resolves to an empty list.
 */
export const updateStoredCredentials = (
  traveller: number,
  choose: (kept: Credentials[]) => Credentials[],
): Promise<Credentials[]> =>
  runInSessionQueue(async () => {
    if (traveller !== getTravellerId()) return [];
    const pairs = choose(await readCredentials());
    await writeCredentials(pairs).catch(logStorageFailure);
    return pairs;
  });

export const logStorageFailure = (failure: unknown) =>
  logger.log(convertErrorToLoggerEvent('keepCredentials', failure));

/**
 * Call this at launch if no member is signed in. Credentials that are left in the keychain are no longer used, even if it cannot be
 * cleared. If the stored data cannot be opened, a member may be signed in after all. So the credentials then stay in the keychain
 * for the next launch.
 */
export const clearLeftoverCredentials = (): Promise<void> =>
  runInSessionQueue(async () => {
    areCredentialsVoid = true;
    if (await Cache.hasFile()) await keychain.clear();
  });

/** Call this only as part of a sign-in, within `runInSessionQueue`. */
export async function replaceCredentials(credentials: Credentials): Promise<void> {
  const known = await readCredentials().catch(() => []);
  await clearCredentials();
  // If these credentials were already known, an earlier change of them may still take effect. So keep the other known ones, too.
  await writeCredentials(
    includesCredentials(known, credentials) ? [credentials, ...known] : [credentials],
  );
  areCredentialsVoid = false;
}

/** Call this only as part of a sign-in or sign-out, within `runInSessionQueue`. */
export async function clearCredentials(): Promise<void> {
  areCredentialsVoid = true;
  await keychain.clear();
}

async function readCredentials(): Promise<Credentials[]> {
  const kept = areCredentialsVoid ? null : await keychain.read();
  if (!kept) return [];
  const { others = [], ...first } = kept;
  return [first, ...others];
}

async function writeCredentials(pairs: readonly Credentials[]): Promise<void> {
  const [first, ...others] = pairs.filter(
    (pair, index) => !includesCredentials(pairs.slice(0, index), pair),
  );
  if (first) await keychain.write(others.length > 0 ? { ...first, others } : first);
}

export const includesCredentials = (
  pairs: readonly Credentials[],
  { username, password }: Credentials,
) => pairs.some(pair => pair.username === username && pair.password === password);

export const excludeCredentials = (pairs: readonly Credentials[], others: readonly Credentials[]) =>
  pairs.filter(pair => !includesCredentials(others, pair));
