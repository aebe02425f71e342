import type { MonitoringAgent } from './agent';

// The engine of phones contains this implementation of promises.
const PhonePromise: PromiseConstructor = jest.requireActual('promise/setimmediate');
const { enable } = jest.requireActual('promise/setimmediate/rejection-tracking');

const { monitoring } = jest.requireActual<{ monitoring: MonitoringAgent }>('./index.ts');

test('a release reports a rejected promise without private data, unless the promise is handled later', async () => {
  jest.useFakeTimers();
  const post = jest.fn(async () => ({ status: 200 }));
  Object.assign(globalThis, {
    __DEV__: false,
    fetch: post,
    setImmediate: (run: () => void) => setTimeout(run, 0),
    ErrorUtils: { getGlobalHandler: () => {}, setGlobalHandler: () => {} },
    HermesInternal: { enablePromiseRejectionTracker: enable },
  });
  monitoring.start({ beaconUrl: 'beacons', applicationId: '', needsConsent: false });

  void PhonePromise.reject(new Error('No response for ada.reed@brevan.test'));
  const load = PhonePromise.reject(new TypeError('Network request failed'));
  await jest.advanceTimersByTimeAsync(5000);
  load.catch(() => {});
  await jest.advanceTimersByTimeAsync(60_000);

  expect(post.mock.calls).toEqual([['beacons', expect.anything()]]);
  const [[, { body }]] = post.mock.calls as unknown as [[string, { body: string }]];
  expect(JSON.parse(body).reports).toMatchObject([
    { reason: 'No response for <address>', isCrash: false },
  ]);
});
