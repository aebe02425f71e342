/*
 * Checks what the hooks and functions of this folder remember across network changes, visits,
 * sign-outs and days. Each test mounts a hook with show, changes the cache or the simulated phone
 * inside act, and then reads the hook again. The cache and the phone are shared objects, so a hook
 * sees what was written outside it.
 */
import { act, renderHook } from '@testing-library/react';

import { Cache, CacheProvider } from '@/cache';
import { phone } from '@/platform/phone.web';

import { useConnectivity } from './connectivity';
import { persistStatusQuery, useFlightStatusQueryCache } from './flightSearches';
import { useSessionBookingInfo, useSessionDefaults } from './shownOnce';

const DAY = 86_400_000;

/** Renders a hook as on a screen, with the store open. */
async function show<Result>(useHook: () => Result) {
  // The result object is returned rather than its current value, because current is replaced on
  // each render and a copy would go stale.
  const { result } = renderHook(useHook, { wrapper: CacheProvider });
  await act(() => Cache._openConnection());
  return result;
}

const signOut = () => Cache.write(transaction => transaction.reset());

afterEach(() => {
  // The offset lives on the shared phone object and would otherwise move the clock for later
  // tests, too.
  phone.clockAheadMs = 0;
});

test.each([
  [['online'], false],
  [['unknown', 'online'], false],
  [['offline', 'online'], true],
  [['offline', 'unknown', 'online'], true],
  [['offline', 'online', 'offline'], false],
] as const)('after %p the connection is restored: %p', async (reports, isRestored) => {
  // The first report is in place before the hook mounts. Each later one gets its own act, so that
  // the hook renders in between. With offline, unknown, online, the unknown state is skipped as a
  // last known value, so false is still remembered when true arrives.
  phone.network = reports[0];
  const hook = await show(useConnectivity);
  for (const report of reports.slice(1)) act(() => void (phone.network = report));
  expect(hook.current.isNetworkRestored).toBe(isRestored);
});

test('the home page counts as seen from the second visit on, even after a sign-out', async () => {
  const first = await show(useSessionDefaults);
  await act(first.current.createSessionDefaults);
  await act(signOut);
  // The hook copies the stored value into its state when it mounts, so the write does not change a
  // screen that is already open. Only the hook mounted next reads true.
  expect(first.current.hasSeenHomepage).toBe(false);
  expect((await show(useSessionDefaults)).current.hasSeenHomepage).toBe(true);
});

test('the downgrade message counts as shown for one journey, until the traveller signs out', async () => {
  const notice = await show(() => useSessionBookingInfo('OUT'));
  const other = await show(() => useSessionBookingInfo('BACK'));
  await act(notice.current.addBookingtoCache);
  expect(notice.current.wasIropDowngradeShown).toBe(true);
  expect(other.current.wasIropDowngradeShown).toBe(false);

  await act(signOut);
  expect(notice.current.wasIropDowngradeShown).toBe(false);
});

test('a search does not fail if the phone is too full to store it', async () => {
  // Only the next write fails. If the rejection got through persistStatusQuery, the await below
  // would throw and fail the test.
  jest.spyOn(Cache, 'write').mockRejectedValueOnce(new Error('The phone is full'));
  jest.spyOn(console, 'warn').mockImplementationOnce(() => {}); // in development, errors are also written to the console
  await persistStatusQuery({ type: 'ByNumber', carrierIdentifier: '101' });
  expect(Cache.write).toHaveBeenCalledTimes(1);
});

test('the last search of each kind is offered again on the same day', async () => {
  const searches = await show(useFlightStatusQueryCache);
  const [toronto, vancouver] = [{ code: 'YYZ', city: 'Toronto' }, { code: 'YVR' }];
  const fromBoston = { type: 'ByRoute', departure: { code: 'BOS' } } as const;
  const fromCalgary = { type: 'ByRoute', departure: { code: 'YYC' } } as const;
  await act(() => persistStatusQuery({ ...fromBoston, arrival: toronto }));
  await act(() => persistStatusQuery({ type: 'ByNumber', carrierIdentifier: '101' }));
  // This replaces the Boston search, which has the same type, and leaves the search by number
  // alone.
  await act(() => persistStatusQuery({ ...fromCalgary, arrival: vancouver }));
  expect(searches.current.byNumberQuery).toMatchObject({ carrierIdentifier: '101' });
  expect(searches.current.byRouteQuery).toMatchObject({
    arrival: { code: 'YVR' },
    departure: { code: 'YYC' },
  });
  // toMatchObject ignores additional properties, so this separate check is needed to show that
  // Toronto, the city of the replaced search, was not merged into the new one.
  expect(searches.current.byRouteQuery?.arrival?.city).toBeUndefined();

  // A full day ahead is another date at whatever hour the test runs.
  phone.clockAheadMs = DAY;
  const tomorrow = await show(useFlightStatusQueryCache);
  expect(tomorrow.current.byRouteQuery).toBeUndefined();
});
