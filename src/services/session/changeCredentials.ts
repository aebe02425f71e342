import { sleep } from '@/model/utilities';
import type { Credentials } from '@/platform/keychain';
import { waitForNetworkMatching } from '@/platform/waitForNetworkMatching';

import {
  includesCredentials,
  updateStoredCredentials,
  getStoredCredentials,
  logStorageFailure,
  excludeCredentials,
} from './storedCredentials';
import { fetchFreshUserToken } from './session';
import { getTravellerId } from './traveller';

/** The airline has not changed the password or the user name: the old ones hold. */
export class CredentialsUnchanged extends Error {
  override name = 'CredentialsUnchanged';
}

/** The last change that this traveller has asked for. The next one begins when it has ended. */
let lastChange: { traveller: number; end: Promise<unknown> } | undefined;

/**
 * For whatever changes the member's password or user name. Until the airline has clearly answered, the phone keeps the old
 * and the new ones, so the member stays signed in whatever becomes of the change, and whenever.
 *
 * `send` throws `CredentialsUnchanged` when the airline refuses. So does this when the old ones still hold; after any other
 * failure nobody knows which ones do.
 */
export function changeCredentials(
  change: Partial<Credentials>,
  send: () => Promise<unknown>,
): Promise<void> {
  const traveller = getTravellerId();
  const earlier = lastChange?.traveller === traveller ? lastChange.end : undefined;
  const current = waitFor(earlier).then(() => changeNow(traveller, change, send));
  lastChange = { traveller, end: Promise.allSettled([earlier, current]) };
  return current;
}

/** A change that starts another one inside would wait for ever; after this time it fails instead. */
const QUEUE_TIMEOUT_MS = 60_000;

const waitFor = (earlier: Promise<unknown> | undefined) =>
  Promise.race([
    earlier,
    sleep(QUEUE_TIMEOUT_MS).then(() => {
      throw new CredentialsUnchanged();
    }),
  ]);

async function changeNow(
  traveller: number,
  change: Partial<Credentials>,
  send: () => Promise<unknown>,
): Promise<void> {
  const known = await getStoredCredentials();
  const changed = known.map(old => ({ ...old, ...change }));
  const added = excludeCredentials(changed, known);
  await updateStoredCredentials(traveller, kept => [...kept, ...added]);
  // Whoever has signed in meanwhile would get the change.
  if (traveller !== getTravellerId()) throw new CredentialsUnchanged();
  try {
    await send();
  } catch (failure) {
    const isRefused = failure instanceof CredentialsUnchanged;
    if (isRefused)
      await updateStoredCredentials(traveller, kept => excludeCredentials(kept, added));
    await confirmChange(changed, failure);
    return;
  }
  // An earlier user name whose answer was lost may take effect even now. An earlier password cannot: the airline wants the
  // old one with it, which no longer holds.
  const isPending = ({ username }: Credentials) => username !== known[0]?.username;
  const pending = change.username ? known.filter(isPending) : [];
  // A phone that cannot keep it asks the member to sign in again one day, which is no reason to call the change failed.
  await updateStoredCredentials(traveller, () => [...changed, ...pending]).catch(logStorageFailure);
}

const NETWORK_TIMEOUT_MS = 10_000;

/**
 * A new token tells whether the change holds. It may do so though the airline has refused it, when an earlier attempt had
 * taken effect without an answer.
 */
async function confirmChange(changed: Credentials[], failure: unknown): Promise<void> {
  const kept = await getStoredCredentials();
  if (!kept.some(pair => includesCredentials(changed, pair))) throw failure;
  // Often the answer was lost with the network, which is back a moment later.
  await Promise.race([
    waitForNetworkMatching(isOnline => isOnline !== false),
    sleep(NETWORK_TIMEOUT_MS),
  ]);
  await fetchFreshUserToken();
  const [holding] = await getStoredCredentials();
  if (!holding || !includesCredentials(changed, holding)) throw new CredentialsUnchanged();
}
