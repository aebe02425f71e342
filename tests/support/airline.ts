import type { z } from 'zod';

import type { faultSchema } from '../../sandbox/http/faults';
import type { RecordedRequest } from '../../sandbox/http/createSandboxServer';

declare global {
  /** The address of the sandbox airline that a test file has to itself. */
  var airline: string;
}

export type InjectedFault = z.input<typeof faultSchema>;

async function control(method: string, path: string, body?: unknown): Promise<string> {
  const response = await fetch(`${airline}/control/${path}`, {
    method,
    body: JSON.stringify(body),
  });
  if (!response.ok) throw new Error(await response.text());
  return response.text();
}

/** Disturbs coming requests: see `sandbox/http/faults.ts`. */
export const injectFault = (fault: InjectedFault) => control('POST', 'faults', fault);

/**
 * The airline does what it is asked next at this path, and keeps the answer back until the returned function is called: so
 * whatever happens meanwhile may take its time.
 */
export async function holdResponse(
  path: string,
  options: { method?: string; times?: number } = {},
) {
  await injectFault({ path, ...options, kind: 'hold' });
  return () => control('DELETE', 'held');
}

/** Something happens while the airline is at work on what it is asked next at this path. */
export async function runDuringRequest(path: string, action: () => Promise<unknown>) {
  const release = await holdResponse(path);
  void waitUntilRequested(path).then(action).then(release);
}

/** Delays, cancels or reinstates a booked flight: see "While the app is open" in `sandbox/README.md`. */
export const changeFlight = (recordLocator: string, update: object) =>
  control('POST', `bookings/${recordLocator}/flight`, update);

/** The same for any flight, such as "QB101", on the `date` that the news names. */
export const changeAnyFlight = (
  flightNumber: string,
  update: { date: string; [name: string]: unknown },
) => control('POST', `flights/${flightNumber}`, update);

/** What the airline was asked since it was last forgotten, at paths that end like this. */
export async function fetchRecordedRequests(path = ''): Promise<RecordedRequest[]> {
  const requests: RecordedRequest[] = JSON.parse(await control('GET', 'requests'));
  return requests.filter(request => request.path.endsWith(path));
}

/** For a change that was cut off: the answer sends it once more, as if it had been on its way until then. */
export async function captureLastChange(): Promise<() => Promise<unknown>> {
  const request = (await fetchRecordedRequests()).findLast(
    ({ method, path }) => method !== 'GET' && !path.endsWith('token'),
  );
  if (!request) throw new Error('Nothing was to be changed');
  const { method, path, headers, body } = request;
  const { authorization = '', 'x-api-key': key } = headers;
  return () =>
    fetch(`${airline}${path}`, {
      method,
      headers: { authorization, 'x-api-key': `${key}` },
      body: JSON.stringify(body),
    });
}

/** Waits until the airline has been asked, whether it has answered or not. */
export async function waitUntilRequested(path: string): Promise<void> {
  while ((await fetchRecordedRequests(path)).length === 0);
}

/** Waits until the app has asked for nothing for a second: by then it has stored the answers. */
export async function waitUntilIdle(): Promise<void> {
  let count: number;
  do {
    count = (await fetchRecordedRequests()).length;
    await new Promise(resolve => setTimeout(resolve, 1000));
  } while ((await fetchRecordedRequests()).length > count);
}

/** Ends the misbehaviour and forgets the requests; bookings and tokens stay as they are. */
export async function clearFaultsAndRequests(): Promise<void> {
  await control('DELETE', 'faults');
  await control('DELETE', 'requests');
}

/** All bookings are as the stories tell them, and nobody is signed in. */
export const resetSandbox = () => control('POST', 'reset');

/** Half an hour later, tokens that nobody used have timed out. Flights and phones keep their time. */
export const timeOutTokens = () =>
  control('POST', 'clock', { now: new Date(Date.now() + 30 * 60_000) });

/** Somebody else saves the booking: whoever has it in state can no longer do so. */
export const saveElsewhere = (recordLocator: string) =>
  control('POST', `bookings/${recordLocator}/save`);

/** An agent takes somebody out of a booking, who then travels on one of their own. */
export const removePassengerElsewhere = (recordLocator: string, passengerKey: string) =>
  control('DELETE', `bookings/${recordLocator}/passengers/${passengerKey}`);
