/** @sandbox */
import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  holdResponse,
  injectFault,
  waitUntilIdle,
  waitUntilRequested,
} from '../../../tests/support/airline';
import type { NetworkState } from '.';

/** The network state that the phone itself reports. */
const mockPhone = { state: {}, notify: (_state: object) => {} };
jest.mock('@react-native-community/netinfo/lib/commonjs/internal/nativeModule', () => ({
  configure: () => {},
  getCurrentState: async () => mockPhone.state,
  addListener: (_event: string, listener: (state: object) => void) => {
    mockPhone.notify = listener;
  },
}));

const REACHABLE = { type: 'wifi', isConnected: true, isInternetReachable: true };
const DOUBTFUL = { type: 'wifi', isConnected: true, isInternetReachable: false };
const LOST = { type: 'none', isConnected: false, isInternetReachable: false };

/** An iPhone does not report whether it reaches the internet, so the network package sends requests to find out. */
const ON_IPHONE = {
  wifi: { type: 'wifi', isConnected: true },
  cellular: { type: 'cellular', isConnected: true },
  lost: { type: 'none', isConnected: false },
};

let networkState: NetworkState;
let received: (boolean | undefined)[];

function startApp(state: object) {
  mockPhone.state = state;
  const isAndroid = 'isInternetReachable' in state;
  globalThis.brevanPhoneSetup = { operatingSystem: isAndroid ? 'android' : 'ios' };
  jest.isolateModules(() => {
    ({ networkState } = jest.requireActual<{ networkState: NetworkState }>('./index.ts'));
  });
  received = [];
  networkState.subscribe(isOnline => {
    if (received.length === 0 || received.at(-1) !== isOnline) received.push(isOnline);
  });
}

function reportState(state: object) {
  mockPhone.state = state;
  mockPhone.notify(state);
}

/** Moves the app's timers ahead by this time. */
const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

const countTries = async () => (await fetchRecordedRequests()).length;

async function untilOnline() {
  while (!(await networkState.isOnline())) await fetchRecordedRequests();
}

async function untilReceived(isOnline: boolean) {
  while (received.at(-1) !== isOnline) await fetchRecordedRequests();
}

async function startOnIPhoneAndLoseOneRequest() {
  startApp(ON_IPHONE.wifi);
  await untilReceived(true);
  await injectFault({ path: '*', kind: 'cut' });
  await pass(60_000);
  while ((await countTries()) < 3);
  await waitUntilIdle();
}

async function countSecondsUntilOffline(): Promise<number> {
  let seconds = 0;
  for (; received.at(-1) && seconds < 60; seconds++) {
    await pass(1000);
    await fetchRecordedRequests(); // gives the requests time to fail
  }
  return seconds;
}

beforeEach(() => {
  jest.useFakeTimers({ advanceTimers: true, doNotFake: ['nextTick', 'queueMicrotask'] });
});

afterEach(async () => {
  reportState(ON_IPHONE.lost); // also ends the requests of the package
  await clearFaultsAndRequests();
});

test('a network that blocks only the check of Android counts as online, after one shared request', async () => {
  startApp(DOUBTFUL);
  const results = [networkState.isOnline(), networkState.isOnline()];
  expect(await Promise.all(results)).toEqual([true, true]);
  expect(received).toEqual([undefined, true]);
  expect(await countTries()).toBe(1);
});

test('in a network that never responds, the app waits for only a second', async () => {
  const release = await holdResponse('*');
  startApp(DOUBTFUL);
  const results = networkState.isOnline();
  await pass(1000);
  expect(await results).toBe(false);
  expect(received).toEqual([undefined, false]);

  // The late response still counts.
  await release();
  await untilOnline();
  expect(received).toEqual([undefined, false, true]);
  expect(await countTries()).toBe(1);
});

test('the app stays online when a phone has just woken and lost its first request', async () => {
  startApp(REACHABLE);
  await networkState.isOnline();
  await injectFault({ path: '*', kind: 'cut' });
  reportState(DOUBTFUL);
  while ((await countTries()) < 2);
  await waitUntilIdle();
  expect(received).toEqual([undefined, true]);
});

test('the app goes offline when a check has failed, and online again when the next one succeeds', async () => {
  startApp(REACHABLE);
  await networkState.isOnline();
  await holdResponse('*');
  reportState(DOUBTFUL);
  await waitUntilRequested('');
  await pass(4000);
  // The network may only be slow. If `isOnline` returned false now, its caller would not be notified when the check succeeds,
  // because the subscribed state has not changed.
  expect(await networkState.isOnline()).toBe(true);
  expect(received).toEqual([undefined, true]);

  await pass(3000);
  expect(await networkState.isOnline()).toBe(false);
  expect(received).toEqual([undefined, true, false]);
  await pass(5000);
  await untilOnline();
  expect(received).toEqual([undefined, true, false, true]);
});

test('a lost network is reported at once, and ends the checks', async () => {
  startApp(DOUBTFUL);
  await untilOnline();
  reportState(LOST);
  expect(received).toEqual([undefined, true, false]);
  await pass(60_000);
  await waitUntilIdle();
  expect(await networkState.isOnline()).toBe(false);
  expect(await countTries()).toBe(1);
});

test('the app does not go offline when the phone withdraws its report before a check has ended', async () => {
  await holdResponse('*', { times: 9 });
  startApp(DOUBTFUL);
  await waitUntilRequested('');
  reportState({ type: 'wifi', isConnected: true, isInternetReachable: null });
  await pass(1000);
  expect(received).toEqual([undefined]);
});

test('an iPhone counts as online while its first request is on its way, and as offline as soon as it loses its network', async () => {
  const release = await holdResponse('*');
  startApp(ON_IPHONE.wifi);
  expect(await networkState.isOnline()).toBe(true);
  expect(received).toEqual([undefined]);

  await release();
  await untilReceived(true);
  reportState(ON_IPHONE.lost);
  expect(received).toEqual([undefined, true, false]);
});

test('an iPhone that returns from another app stays online if it loses one request and then changes its network', async () => {
  await startOnIPhoneAndLoseOneRequest();
  reportState(ON_IPHONE.cellular);
  await waitUntilIdle();
  expect(received).toEqual([undefined, true]);
});

test('an iPhone that has lost one request goes offline within 20 seconds if it then loses all others', async () => {
  await startOnIPhoneAndLoseOneRequest();
  await injectFault({ path: '*', kind: 'cut', times: 99 });
  expect(await countSecondsUntilOffline()).toBeLessThan(20);
});

test('an iPhone goes offline less than 20 seconds after a request without a response, and online again with the next response', async () => {
  startApp(ON_IPHONE.wifi);
  await untilReceived(true);
  await holdResponse('*', { times: 9 });
  await pass(60_000);
  expect(await countSecondsUntilOffline()).toBeLessThan(20);

  await clearFaultsAndRequests();
  await pass(5000);
  await untilReceived(true);
});
