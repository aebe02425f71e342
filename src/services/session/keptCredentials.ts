import { Cache } from '@/cache';
import { type Credentials, keychain } from '@/platform/keychain';

import { convertErrorToLoggerEvent, logger } from '../logger/logger';
import { countTravellers, inTurn } from './traveller';

/** A keychain that could not be cleared must not sign its owner in again. */
let areVoid = false;

/** The likeliest first: there are several while nobody knows what became of a change. A guest has none. */
export const listCredentials = (): Promise<Credentials[]> => inTurn(read);

/** Keeps what is chosen, and answers with it. Once that traveller has gone, it does nothing and answers with none. */
export const keepFor = (
  traveller: number,
  choose: (kept: Credentials[]) => Credentials[],
): Promise<Credentials[]> =>
  inTurn(async () => {
    if (traveller !== countTravellers()) return [];
    const pairs = choose(await read());
    await write(pairs).catch(reportUnkept);
    return pairs;
  });

export const reportUnkept = (failure: unknown) =>
  logger.log(convertErrorToLoggerEvent('keepCredentials', failure));

/**
 * For what the keychain still holds though nobody is signed in. It signs nobody in again, even if it cannot be cleared.
 * While the stored data cannot be opened a member only seems to be missing, and is signed in again next time.
 */
export const forgetCredentials = (): Promise<void> =>
  inTurn(async () => {
    areVoid = true;
    if (await Cache.hasFile()) await keychain.clear();
  });

/** Part of a sign-in, which has its turn already. */
export async function replaceCredentials(credentials: Credentials): Promise<void> {
  const known = await read().catch(() => []);
  await clearCredentials();
  // Whoever signs in again may have changed something that has not taken effect yet.
  await write(includes(known, credentials) ? [credentials, ...known] : [credentials]);
  areVoid = false;
}

/** Part of a sign-in or a sign-out. */
export async function clearCredentials(): Promise<void> {
  areVoid = true;
  await keychain.clear();
}

async function read(): Promise<Credentials[]> {
  const kept = areVoid ? null : await keychain.read();
  if (!kept) return [];
  const { others = [], ...first } = kept;
  return [first, ...others];
}

async function write(pairs: readonly Credentials[]): Promise<void> {
  const [first, ...others] = pairs.filter((pair, index) => !includes(pairs.slice(0, index), pair));
  if (first) await keychain.write(others.length > 0 ? { ...first, others } : first);
}

export const includes = (pairs: readonly Credentials[], { username, password }: Credentials) =>
  pairs.some(pair => pair.username === username && pair.password === password);

export const without = (pairs: readonly Credentials[], others: readonly Credentials[]) =>
  pairs.filter(pair => !includes(others, pair));
