import { settings } from '../settings';

export interface AirlinePolling {
  /** Settles when the first one has ended, and after a second at the latest. */
  firstResult: Promise<unknown>;
  stop(): void;
}

/** Some networks swallow every request. Whoever is at the gate then waits no longer for the pass on the phone. */
const FIRST_RESULT_TIMEOUT_MS = 1000;

/** A slow network still works. */
const REQUEST_TIMEOUT_MS = 5000;

/** Phones that have just woken often lose their first request. */
const RETRY_DELAY_MS = 1000;

/** An iPhone tries as often. */
const POLL_INTERVAL_MS = { reached: 60_000, notReached: 5000 };

/** Tries again and again whether the airline can be reached, and tells how each try has ended. */
export function pollAirline(onResult: (isReached: boolean) => void): AirlinePolling {
  let isStopped = false;
  let pause: ReturnType<typeof setTimeout> | undefined;

  async function checkRepeatedly() {
    const isReached = await isAirlineReachable();
    if (isStopped) return;
    pause = setTimeout(
      checkRepeatedly,
      isReached ? POLL_INTERVAL_MS.reached : POLL_INTERVAL_MS.notReached,
    );
    onResult(isReached);
  }

  return {
    firstResult: Promise.race([checkRepeatedly(), sleep(FIRST_RESULT_TIMEOUT_MS)]),
    stop() {
      isStopped = true;
      clearTimeout(pause);
    },
  };
}

/** Any answer will do. */
function isAirlineReachable(): Promise<boolean> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), REQUEST_TIMEOUT_MS);
  const sendRequest = () =>
    fetch(settings.services.reservations.url, { method: 'HEAD', signal: controller.signal });
  return sendRequest()
    .catch(() => sleep(RETRY_DELAY_MS).then(sendRequest))
    .then(
      () => true,
      () => false,
    )
    .finally(() => clearTimeout(timer));
}

const sleep = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));
