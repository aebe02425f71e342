import { sleep } from '@/model/utilities';
import type { Credentials } from '@/platform/keychain';
import { waitForNetworkMatching } from '@/platform/waitForNetworkMatching';

import { fetchFreshUserToken } from './session';
import {
  excludeCredentials,
  getStoredCredentials,
  includesCredentials,
  logStorageFailure,
  updateStoredCredentials,
} from './storedCredentials';
import { getTravellerId } from './traveller';

/** The airline has not changed the password or user name. The old one is still valid. */
export class CredentialsUnchanged extends Error {
  override name = 'CredentialsUnchanged';
}

/** The latest change, and the traveller who made it. The same traveller's next change waits until it has ended. */
let lastChange: { traveller: number; end: Promise<unknown> } | undefined;

/**
 * Runs a request that changes the member's password or user name. Until the outcome is certain, the phone keeps both the old and
 * the new credentials, so that the member stays signed in whichever turn out to be valid.
 *
 * `send` has to throw `CredentialsUnchanged` if the airline refuses. `changeCredentials` also throws it if the old credentials are
 * still valid. After any other error, it is unknown which credentials are valid.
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

/**
 * How long a change waits for the one before it. A change that is started within another one's `send` would otherwise wait
 * forever.
 */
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
  // The traveller has signed in or out meanwhile, so `send` could change another member's account.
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
  // An earlier change of the user name that got no response may still take effect, so keep that name. An earlier change of the
  // password cannot: it was sent with the old password, which is no longer valid.
  const isPending = ({ username }: Credentials) => username !== known[0]?.username;
  const pending = change.username ? known.filter(isPending) : [];
  // If the phone cannot store the new credentials, the member will have to sign in again one day. The change itself has not
  // failed.
  await updateStoredCredentials(traveller, () => [...changed, ...pending]).catch(logStorageFailure);
}

const NETWORK_TIMEOUT_MS = 10_000;

/**
 * Requests a new token to find out which credentials are valid. The new ones may be valid even if the airline has refused the
 * change: an earlier attempt may have taken effect without a response.
 */
async function confirmChange(changed: Credentials[], failure: unknown): Promise<void> {
  const kept = await getStoredCredentials();
  if (!kept.some(pair => includesCredentials(changed, pair))) throw failure;
  // A response is often lost because the network was, and the network soon returns.
  await Promise.race([
    waitForNetworkMatching(isOnline => isOnline !== false),
    sleep(NETWORK_TIMEOUT_MS),
  ]);
  await fetchFreshUserToken();
  const [holding] = await getStoredCredentials();
  if (!holding || !includesCredentials(changed, holding)) throw new CredentialsUnchanged();
}
