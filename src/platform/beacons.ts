import { appState } from './appState';
import { getAppVersion } from './appVersion';

const MAX_KEPT_REPORTS = 200;
const SEND_AFTER_MS = 10_000;
const LONGEST_PAUSE_MS = 10 * 60_000;

export interface Beacons<T> {
  add(report: T): void;
  /** Sends the gathered reports at once. */
  send(): Promise<void>;
}

/** Gathers reports and posts them together, because a request for each report would wake the phone's radio every time. */
export function createBeacons<T>(address: {
  beaconUrl: string;
  applicationId: string;
}): Beacons<T> {
  const session = Math.random().toString(36).slice(2);
  let gathered: T[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;
  let pauseMs = SEND_AFTER_MS;

  async function send() {
    clearTimeout(timer);
    timer = undefined;
    const reports = gathered;
    gathered = [];
    if (reports.length === 0) return;
    const { applicationId } = address;
    const version = getAppVersion();
    const isAccepted = await post(address.beaconUrl, { applicationId, session, version, reports });
    // An ad blocker may block the server for good. So each failure doubles the pause before the next attempt.
    pauseMs = isAccepted ? SEND_AFTER_MS : Math.min(2 * pauseMs, LONGEST_PAUSE_MS);
    if (!isAccepted) keep([...reports, ...gathered]);
  }

  function keep(reports: T[]) {
    gathered = reports.slice(-MAX_KEPT_REPORTS);
    timer ??= setTimeout(send, pauseMs);
  }

  appState.subscribe(state => {
    if (state === 'background') void send();
  });

  return { add: report => keep([...gathered, report]), send };
}

async function post(url: string, body: object): Promise<boolean> {
  try {
    const headers = { 'content-type': 'application/json' };
    const response = await fetch(url, { method: 'POST', headers, body: JSON.stringify(body) });
    return response.status < 500;
  } catch {
    return false;
  }
}
