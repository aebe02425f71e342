import { generateDeleteBookingSsrMutation } from '@/graphql';
import type { Booking } from '@/model/records';
import { chunks } from '@/model/utilities';
import { ssrEndpoints } from '@/services/reservations';

import { retrieveInStateBooking } from '../bookings/bookingInState';
import { change, changeGraph } from '../common/requests';

/** The keys of SSRs as they are on offer: see `ssrAvailability.ts`. */
interface SsrChanges {
  toAdd: readonly string[];
  toRemove: readonly string[];
}

/**
 * Adds SSRs to the booking in state and takes others off, as part of a step of `withExpectedBooking`. What an earlier attempt
 * has done already is left out, also when its answer was lost. Tells whether anything was left to do.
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

/** What came with a bundle goes with the bundle, and keeps nobody from buying the same once more. */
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

/** Fails only when nothing is under way any more: the caller then reads what is left. */
async function deleteSsr(ssrKeys: readonly string[]): Promise<void> {
  const deletions = chunks(ssrKeys, MAX_KEYS_PER_REQUEST).map(keys => {
    const { document, variables } = generateDeleteBookingSsrMutation(keys);
    return changeGraph(document, variables);
  });
  await Promise.allSettled(deletions);
  await Promise.all(deletions);
}
