import { createListeners } from '@/platform/listeners';
import { createQueue } from '@/platform/queue';

import { noteChange } from '../request/freshReads';

/**
 * Sign-ins and sign-outs have the session to themselves: they run one after the other, and whoever needs a token or the
 * credentials meanwhile waits for them here. They themselves must therefore never ask for a token.
 */
export const inTurn = createQueue();

let travellers = 0;

/** Rises with every sign-in and sign-out. */
export const countTravellers = (): number => travellers;

export const travellerChanges = createListeners<void>();

export function changeTraveller() {
  travellers += 1;
  noteChange();
  travellerChanges.tell();
}
