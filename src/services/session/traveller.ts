import { createListeners } from '@/platform/listeners';
import { createQueue } from '@/platform/queue';

import { markReadsOutdated } from '../request/freshReads';

/**
 * Sign-ins and sign-outs have the session to themselves: they run one after the other, and whoever needs a token or the
 * credentials meanwhile waits for them here. They themselves must therefore never ask for a token.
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
