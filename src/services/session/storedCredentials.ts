import { Cache } from '@/cache';
import { type Credentials, keychain } from '@/platform/keychain';

import { convertErrorToLoggerEvent, logger } from '../logger/logger';
import { getTravellerId, runInSessionQueue } from './traveller';

/** A keychain that could not be cleared must not sign its owner in again. */
let areCredentialsVoid = false;

/** The likeliest first: there are several while nobody knows what became of a change. A guest has none. */
export const getStoredCredentials = (): Promise<Credentials[]> =>
  runInSessionQueue(readCredentials);

/** Keeps what is chosen, and answers with it. Once that traveller has gone, it does nothing and answers with none. */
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
 * For what the keychain still holds though nobody is signed in. It signs nobody in again, even if it cannot be cleared.
 * While the stored data cannot be opened a member only seems to be missing, and is signed in again next time.
 */
export const clearLeftoverCredentials = (): Promise<void> =>
  runInSessionQueue(async () => {
    areCredentialsVoid = true;
    if (await Cache.hasFile()) await keychain.clear();
  });

/** Part of a sign-in, which has its turn already. */
export async function replaceCredentials(credentials: Credentials): Promise<void> {
  const known = await readCredentials().catch(() => []);
  await clearCredentials();
  // Whoever signs in again may have changed something that has not taken effect yet.
  await writeCredentials(
    includesCredentials(known, credentials) ? [credentials, ...known] : [credentials],
  );
  areCredentialsVoid = false;
}

/** Part of a sign-in or a sign-out. */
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
