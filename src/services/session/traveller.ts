import { createListeners } from '@/platform/listeners';
import { createQueue } from '@/platform/queue';

import { markReadsOutdated } from '../request/freshReads';

/**
 * Runs sign-ins, sign-outs and each use of the stored credentials one after the other. A request that needs a token waits in this
 * queue, too. So a job in the queue must not wait for a token, because the token would wait for the job.
 */
export const runInSessionQueue = createQueue();

let travellerId = 0;

/** Rises with every sign-in and sign-out. */
export const getTravellerId = (): number => travellerId;

export const travellerChanges = createListeners<void>();

export function changeTraveller() {
  travellerId += 1;
  markReadsOutdated();
  travellerChanges.notify();
}
