import { operatingSystem } from '../operatingSystem';
import { settings } from '../settings';

export interface AirlinePolling {
  /** Settles when the first check has ended, but after a second at the latest. */
  firstResult: Promise<unknown>;
  stop(): void;
}

/** Some networks never respond. A traveller at the gate must not wait longer than this for the boarding pass on the phone. */
const FIRST_RESULT_TIMEOUT_MS = 1000;

/** If the airline has not responded after this time, the check has failed. The time is long enough for a slow network. */
const REQUEST_TIMEOUT_MS = 5000;

/** A phone that has just woken up often loses its first request. So after this delay, a failed request is sent again. */
const RETRY_DELAY_MS = 1000;

/**
 * The pause after each check. An Android phone may wrongly report for hours that it is offline, so the app checks less often once
 * it has reached the airline. On iPhones, the wrong report ends with the network package's next successful check.
 */
const POLL_INTERVAL_MS = { reached: operatingSystem === 'ios' ? 5000 : 60_000, notReached: 5000 };

/** Checks repeatedly whether the airline can be reached, and calls `onResult` after each check. */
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

/** If the airline responds, it is reachable, even if the response is an error. */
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
