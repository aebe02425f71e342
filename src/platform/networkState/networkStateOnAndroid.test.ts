/** @sandbox */
import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  holdResponse,
  injectFault,
  waitUntilRequested,
  waitUntilIdle,
} from '../../../tests/support/airline';
import type { NetworkState } from '.';

/** What Android itself says of the network. */
const mockAndroid = { state: {}, notify: (_state: object) => {} };
jest.mock('@react-native-community/netinfo/lib/commonjs/internal/nativeModule', () => ({
  configure: () => {},
  getCurrentState: async () => mockAndroid.state,
  addListener: (_event: string, listener: (state: object) => void) => {
    mockAndroid.notify = listener;
  },
}));

const REACHABLE = { type: 'wifi', isConnected: true, isInternetReachable: true };
const DOUBTFUL = { type: 'wifi', isConnected: true, isInternetReachable: false };
const LOST = { type: 'none', isConnected: false, isInternetReachable: false };

let networkState: NetworkState;
let received: (boolean | undefined)[];

function startApp(state: object) {
  mockAndroid.state = state;
  jest.isolateModules(() => {
    ({ networkState } = jest.requireActual<{ networkState: NetworkState }>('./index.ts'));
  });
  received = [];
  networkState.subscribe(isOnline => {
    if (received.length === 0 || received.at(-1) !== isOnline) received.push(isOnline);
  });
}

function reportAndroidState(state: object) {
  mockAndroid.state = state;
  mockAndroid.notify(state);
}

/** Skips what the app itself waits. */
const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

const countTries = async () => (await fetchRecordedRequests()).length;

async function untilOnline() {
  while (!(await networkState.isOnline())) await fetchRecordedRequests();
}

beforeEach(() => {
  jest.useFakeTimers({ advanceTimers: true, doNotFake: ['nextTick', 'queueMicrotask'] });
});

afterEach(async () => {
  reportAndroidState(LOST);
  await clearFaultsAndRequests();
});

test('a network that stops only the check of Android works, and one try serves everybody', async () => {
  startApp(DOUBTFUL);
  const results = [networkState.isOnline(), networkState.isOnline()];
  expect(await Promise.all(results)).toEqual([true, true]);
  expect(received).toEqual([undefined, true]);
  expect(await countTries()).toBe(1);
});

test('where every request is swallowed, nobody waits longer than a second', async () => {
  const release = await holdResponse('*');
  startApp(DOUBTFUL);
  const results = networkState.isOnline();
  await pass(1000);
  expect(await results).toBe(false);
  expect(received).toEqual([undefined, false]);

  // The answer counts nevertheless.
  await release();
  await untilOnline();
  expect(received).toEqual([undefined, false, true]);
  expect(await countTries()).toBe(1);
});

test('an open page is not covered because a phone has just woken and lost its first request', async () => {
  startApp(REACHABLE);
  await networkState.isOnline();
  await injectFault({ path: '*', kind: 'cut' });
  reportAndroidState(DOUBTFUL);
  while ((await countTries()) < 2);
  await waitUntilIdle();
  expect(received).toEqual([undefined, true]);
});

test('an open page is covered once a try has failed, and no longer than until the next one', async () => {
  startApp(REACHABLE);
  await networkState.isOnline();
  await holdResponse('*');
  reportAndroidState(DOUBTFUL);
  await waitUntilRequested('');
  await pass(4000);
  // It may only be slow. Whoever went without it now would hear of no change once the try has succeeded.
  expect(await networkState.isOnline()).toBe(true);
  expect(received).toEqual([undefined, true]);

  await pass(3000);
  expect(await networkState.isOnline()).toBe(false);
  expect(received).toEqual([undefined, true, false]);
  await pass(5000);
  await untilOnline();
  expect(received).toEqual([undefined, true, false, true]);
});

test('a lost network is told at once, and nobody tries it any longer', async () => {
  startApp(DOUBTFUL);
  await untilOnline();
  reportAndroidState(LOST);
  expect(received).toEqual([undefined, true, false]);
  await pass(60_000);
  await waitUntilIdle();
  expect(await networkState.isOnline()).toBe(false);
  expect(await countTries()).toBe(1);
});

test('nothing counts as lost when Android takes back its no before a try has ended', async () => {
  await holdResponse('*', { times: 9 });
  startApp(DOUBTFUL);
  await waitUntilRequested('');
  reportAndroidState({ type: 'wifi', isConnected: true, isInternetReachable: null });
  await pass(1000);
  expect(received).toEqual([undefined]);
});
