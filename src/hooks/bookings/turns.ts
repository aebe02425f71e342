import { createQueue } from '@/platform/queue';
import { countTravellers } from '@/services/session';

const queue = createQueue();

/** A step that starts another one inside would wait for it for ever: after this time the inner one fails. */
const PATIENCE_MS = 60_000;

/** Whoever has asked for the job whose turn it is. */
let asker = countTravellers();

/**
 * Does a job on the booking in state when all earlier ones have ended. The whole app shares that booking: two jobs at once
 * would save or drop each other's changes.
 */
export function inTurn<Result>(job: () => Promise<Result>): Promise<Result> {
  const traveller = countTravellers();
  return new Promise((resolve, reject) => {
    let hasGivenUp = false;
    const patience = setTimeout(() => {
      hasGivenUp = true;
      reject(new Error('The booking in state is in use'));
    }, PATIENCE_MS);

    void queue(async () => {
      clearTimeout(patience);
      asker = traveller;
      if (!hasGivenUp) await job().then(resolve, reject);
    });
  });
}

/** Fails if whoever has asked for the job has signed in or out since: whoever uses the phone next must not get their booking. */
export function requireSameTraveller(): void {
  if (countTravellers() === asker) return;
  throw new Error('Whoever asked for the booking has signed in or out');
}
