/** @sandbox */
import {
  calmDown,
  getRequests,
  holdAnswer,
  misbehave,
  untilAsked,
  untilQuiet,
} from '../../../tests/support/airline';
import type { NetworkState } from '.';

/** What Android itself says of the network. */
const mockAndroid = { state: {}, tell: (_state: object) => {} };
jest.mock('@react-native-community/netinfo/lib/commonjs/internal/nativeModule', () => ({
  configure: () => {},
  getCurrentState: async () => mockAndroid.state,
  addListener: (_event: string, listener: (state: object) => void) => {
    mockAndroid.tell = listener;
  },
}));

const REACHABLE = { type: 'wifi', isConnected: true, isInternetReachable: true };
const DOUBTFUL = { type: 'wifi', isConnected: true, isInternetReachable: false };
const LOST = { type: 'none', isConnected: false, isInternetReachable: false };

let networkState: NetworkState;
let heard: (boolean | undefined)[];

function startApp(state: object) {
  mockAndroid.state = state;
  jest.isolateModules(() => {
    ({ networkState } = jest.requireActual<{ networkState: NetworkState }>('./index.ts'));
  });
  heard = [];
  networkState.subscribe(isOnline => {
    if (heard.length === 0 || heard.at(-1) !== isOnline) heard.push(isOnline);
  });
}

function androidSays(state: object) {
  mockAndroid.state = state;
  mockAndroid.tell(state);
}

/** Skips what the app itself waits. */
const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

const countTries = async () => (await getRequests()).length;

async function untilOnline() {
  while (!(await networkState.isOnline())) await getRequests();
}

beforeEach(() => {
  jest.useFakeTimers({ advanceTimers: true, doNotFake: ['nextTick', 'queueMicrotask'] });
});

afterEach(async () => {
  androidSays(LOST);
  await calmDown();
});

test('a network that stops only the check of Android works, and one try serves everybody', async () => {
  startApp(DOUBTFUL);
  const asked = [networkState.isOnline(), networkState.isOnline()];
  expect(await Promise.all(asked)).toEqual([true, true]);
  expect(heard).toEqual([undefined, true]);
  expect(await countTries()).toBe(1);
});

test('where every request is swallowed, nobody waits longer than a second', async () => {
  const letGo = await holdAnswer('*');
  startApp(DOUBTFUL);
  const asked = networkState.isOnline();
  await pass(1000);
  expect(await asked).toBe(false);
  expect(heard).toEqual([undefined, false]);

  // The answer counts nevertheless.
  await letGo();
  await untilOnline();
  expect(heard).toEqual([undefined, false, true]);
  expect(await countTries()).toBe(1);
});

test('an open page is not covered because a phone has just woken and lost its first request', async () => {
  startApp(REACHABLE);
  await networkState.isOnline();
  await misbehave({ path: '*', kind: 'cut' });
  androidSays(DOUBTFUL);
  while ((await countTries()) < 2);
  await untilQuiet();
  expect(heard).toEqual([undefined, true]);
});

test('an open page is covered once a try has failed, and no longer than until the next one', async () => {
  startApp(REACHABLE);
  await networkState.isOnline();
  await holdAnswer('*');
  androidSays(DOUBTFUL);
  await untilAsked('');
  await pass(4000);
  // It may only be slow. Whoever went without it now would hear of no change once the try has succeeded.
  expect(await networkState.isOnline()).toBe(true);
  expect(heard).toEqual([undefined, true]);

  await pass(3000);
  expect(await networkState.isOnline()).toBe(false);
  expect(heard).toEqual([undefined, true, false]);
  await pass(5000);
  await untilOnline();
  expect(heard).toEqual([undefined, true, false, true]);
});

test('a lost network is told at once, and nobody tries it any longer', async () => {
  startApp(DOUBTFUL);
  await untilOnline();
  androidSays(LOST);
  expect(heard).toEqual([undefined, true, false]);
  await pass(60_000);
  await untilQuiet();
  expect(await networkState.isOnline()).toBe(false);
  expect(await countTries()).toBe(1);
});

test('nothing counts as lost when Android takes back its no before a try has ended', async () => {
  await holdAnswer('*', { times: 9 });
  startApp(DOUBTFUL);
  await untilAsked('');
  androidSays({ type: 'wifi', isConnected: true, isInternetReachable: null });
  await pass(1000);
  expect(heard).toEqual([undefined]);
});
