import { settings } from '../settings';

export interface AirlineTries {
  /** Settles when the first one has ended, and after a second at the latest. */
  firstNews: Promise<unknown>;
  stop(): void;
}

/** Some networks swallow every request. Whoever is at the gate then waits no longer for the pass on the phone. */
const PATIENCE_MS = 1000;

/** A slow network still works. */
const TRY_MS = 5000;

/** Phones that have just woken often lose their first request. */
const SECOND_CHANCE_MS = 1000;

/** An iPhone tries as often. */
const PAUSE_MS = { reached: 60_000, notReached: 5000 };

/** Tries again and again whether the airline can be reached, and tells how each try has ended. */
export function keepTryingAirline(tell: (isReached: boolean) => void): AirlineTries {
  let isStopped = false;
  let pause: ReturnType<typeof setTimeout> | undefined;

  async function tryOn() {
    const isReached = await tryAirline();
    if (isStopped) return;
    pause = setTimeout(tryOn, isReached ? PAUSE_MS.reached : PAUSE_MS.notReached);
    tell(isReached);
  }

  return {
    firstNews: Promise.race([tryOn(), sleep(PATIENCE_MS)]),
    stop() {
      isStopped = true;
      clearTimeout(pause);
    },
  };
}

/** Any answer will do. */
function tryAirline(): Promise<boolean> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TRY_MS);
  const ask = () =>
    fetch(settings.services.reservations.url, { method: 'HEAD', signal: controller.signal });
  return ask()
    .catch(() => sleep(SECOND_CHANCE_MS).then(ask))
    .then(
      () => true,
      () => false,
    )
    .finally(() => clearTimeout(timer));
}

const sleep = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));
