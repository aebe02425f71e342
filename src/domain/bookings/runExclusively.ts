import { createQueue } from '@/platform/queue';
import { getTravellerId } from '@/services/session';

const queue = createQueue();

/** A step that starts another one inside would wait for it for ever: after this time the inner one fails. */
const TIMEOUT_MS = 60_000;

/** Whoever has asked for the job whose turn it is. */
let travellerOfJob = getTravellerId();

/**
 * Does a job on the booking in state when all earlier ones have ended. The whole app shares that booking: two jobs at once
 * would save or drop each other's changes.
 */
export function runExclusively<Result>(job: () => Promise<Result>): Promise<Result> {
  const traveller = getTravellerId();
  return new Promise((resolve, reject) => {
    let hasTimedOut = false;
    const timeout = setTimeout(() => {
      hasTimedOut = true;
      reject(new Error('The booking in state is in use'));
    }, TIMEOUT_MS);

    void queue(async () => {
      clearTimeout(timeout);
      travellerOfJob = traveller;
      if (!hasTimedOut) await job().then(resolve, reject);
    });
  });
}

/** Fails if whoever has asked for the job has signed in or out since: whoever uses the phone next must not get their booking. */
export function requireSameTraveller(): void {
  if (getTravellerId() === travellerOfJob) return;
  throw new Error('Whoever asked for the booking has signed in or out');
}
