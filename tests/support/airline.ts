import type { z } from 'zod';

import type { RecordedRequest } from '../../sandbox/http/createSandboxServer';
import type { faultSchema } from '../../sandbox/http/faults';

declare global {
  /** The address of the sandbox airline. Each unit test file with `@sandbox` has its own, and so does each opened app. */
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

/** Disturbs requests from now on: see `sandbox/http/faults.ts`. */
export const injectFault = (fault: InjectedFault) => control('POST', 'faults', fault);

/**
 * Holds back the response to the next request to this path until the returned function is called. The request itself takes effect
 * at once.
 */
export async function holdResponse(
  path: string,
  options: { method?: string; times?: number } = {},
) {
  await injectFault({ path, ...options, kind: 'hold' });
  return () => control('DELETE', 'held');
}

/** Runs the action while the response to the next request to this path is held back. If the action throws, the test fails. */
export async function runDuringRequest(path: string, action: () => Promise<unknown>) {
  const earlier = await fetchRecordedRequests(path);
  const release = await holdResponse(path);
  // Do not wait for `release`. An error of the action would then be thrown only after the response, when the test may be over.
  void waitUntilRequested(path, earlier.length + 1)
    .then(action)
    .finally(() => void release());
}

/** Delays, cancels or reinstates a booked flight: see "Change something while the app is open" in `sandbox/README.md`. */
export const changeFlight = (recordLocator: string, update: object) =>
  control('POST', `bookings/${recordLocator}/flight`, update);

/** Like `changeFlight`, but for any flight, such as "QB101", on the `date` of its scheduled departure. */
export const changeAnyFlight = (
  flightNumber: string,
  update: { date: string; [name: string]: unknown },
) => control('POST', `flights/${flightNumber}`, update);

/** The requests that the airline has received since the list was last cleared. Includes only paths that end with `path`. */
export async function fetchRecordedRequests(path = ''): Promise<RecordedRequest[]> {
  const requests: RecordedRequest[] = JSON.parse(await control('GET', 'requests'));
  return requests.filter(request => request.path.endsWith(path));
}

/** Returns a function that sends the last change again, as if a request that was cut off took effect late. */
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

/**
 * Waits until the airline has received this many requests to this path since the list was last cleared, even if it has not
 * responded yet.
 */
export async function waitUntilRequested(path: string, count = 1): Promise<void> {
  while ((await fetchRecordedRequests(path)).length < count);
}

/** Waits until the app has sent no request for a second. By then, it has stored the responses. */
export async function waitUntilIdle(): Promise<void> {
  let count: number;
  do {
    count = (await fetchRecordedRequests()).length;
    await new Promise(resolve => setTimeout(resolve, 1000));
  } while ((await fetchRecordedRequests()).length > count);
}

/** Deletes faults and recorded requests. Bookings and tokens stay as they are. */
export async function clearFaultsAndRequests(): Promise<void> {
  await control('DELETE', 'faults');
  await control('DELETE', 'requests');
}

/** Restores the sandbox to its first state, which also ends all sessions. */
export const resetSandbox = () => control('POST', 'reset');

/** Sets the airline's clock half an hour ahead, so that all sessions time out. Flights and the phone's clock stay as they are. */
export const timeOutTokens = () =>
  control('POST', 'clock', { now: new Date(Date.now() + 30 * 60_000) });

/**
 * Saves the booking, as another device would. Sessions that have retrieved it before must then allow concurrent changes to commit
 * it.
 */
export const saveElsewhere = (recordLocator: string) =>
  control('POST', `bookings/${recordLocator}/save`);

/** Removes a passenger, as if an agent had moved them to a booking of their own. */
export const removePassengerElsewhere = (recordLocator: string, passengerKey: string) =>
  control('DELETE', `bookings/${recordLocator}/passengers/${passengerKey}`);
