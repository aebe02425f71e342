import { generateDeleteBookingSsrMutation } from '@/graphql';
import type { Booking } from '@/model/records';
import { chunks } from '@/model/utilities';
import { ssrEndpoints } from '@/services/reservations';

import { retrieveInStateBooking } from '../bookings/bookingInState';
import { change, changeGraph } from '../common/requests';

/** SSR keys. An SSR has the same key on offer and in the booking. */
interface SsrChanges {
  toAdd: readonly string[];
  toRemove: readonly string[];
}

/**
 * Adds SSRs to the session's booking, and removes others. Call this in a step of `withExpectedBooking`. It skips what an earlier
 * attempt has already done, even if the response was lost. Resolves to whether anything was left to do.
 */
export async function synchronizeWithServerAsync({
  toAdd,
  toRemove,
}: SsrChanges): Promise<boolean> {
  if (toAdd.length === 0 && toRemove.length === 0) return false;
  const bookedKeys = getBookedSsrKeys(await retrieveInStateBooking());
  const missing = toAdd.filter(key => !bookedKeys.has(key));
  const unwanted = toRemove.filter(key => bookedKeys.has(key));

  if (missing.length > 0) await addSsr(missing);
  await deleteSsr(unwanted);
  return missing.length > 0 || unwanted.length > 0;
}

/** Omits the SSRs of bundles: they are removed with their bundle, and passengers can buy the same SSR in addition to a bundle. */
function getBookedSsrKeys({ journeys }: Booking): Set<string | undefined> {
  const ssrs = journeys
    .flatMap(({ segments }) => segments)
    .flatMap(({ passengerSegment }) => passengerSegment)
    .flatMap(passenger => passenger.ssrs);
  return new Set(ssrs.filter(({ inBundle }) => !inBundle).map(({ ssrKey }) => ssrKey));
}

const addSsr = (ssrKeys: readonly string[]) =>
  change(ssrEndpoints.postBookingSsr, { keys: ssrKeys.map(convertToPostBookingSsrKey) });

const convertToPostBookingSsrKey = (ssrKey: string) => ({ ssrKey, count: 1, note: '' });

const MAX_KEYS_PER_REQUEST = 11;

/** Throws only after all requests have ended, because the caller then reads which SSRs are left. */
async function deleteSsr(ssrKeys: readonly string[]): Promise<void> {
  const deletions = chunks(ssrKeys, MAX_KEYS_PER_REQUEST).map(keys => {
    const { document, variables } = generateDeleteBookingSsrMutation(keys);
    return changeGraph(document, variables);
  });
  await Promise.allSettled(deletions);
  await Promise.all(deletions);
}
