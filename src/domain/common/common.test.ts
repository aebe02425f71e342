/*
 * Checks the small hooks and helpers that screens share, each through its visible result: what is
 * logged, shown, focused or opened. Hooks run in `renderHook`, and the fake `phone` supplies the
 * device's state and records what was opened. Timing is tested either with fake timers, which a
 * test must hand back before it ends, or with promises that the test resolves itself.
 */
import { act, renderHook, waitFor } from '@testing-library/react';

import { BrowserLink } from '@/model/limits';
import { links } from '@/platform/links';
import { phone } from '@/platform/phone.web';
import { logger } from '@/services/logger';
import { NavigationIdentifier } from '@/state';

import { focusChanges, Screen } from '../../../tests/support/screen';
import { dialCallCentre } from './dialCallCentre';
import { useEffectOnceWhenMet, useEffectSkipFirst } from './effects';
import { openBrowser } from './openBrowser';
import { setSelectedTab, usePageFocusAccessibility } from './tabFocus';
import { useDebounceCallback } from './useDebounceCallback';
import { useError } from './useError';
import { useLatestResult } from './useLatestResult';
import { usePrevious } from './usePrevious';
import { useRefreshing } from './useRefreshing';

test.each([
  ['online', 'No seats left'],
  ['offline', undefined],
  ['unknown', undefined],
] as const)(
  'with the network %s, a failure is logged once, closes the loading page and shows %s',
  async (network, detail) => {
    // The failure is a plain `Error`, not a `TravellerFacingError`, so `useError` shows it only if
    // the network is known to be online. An unknown state counts as offline.
    phone.network = network;
    const log = jest.spyOn(logger, 'log').mockClear();
    const setModal = jest.fn();
    const { result } = renderHook(() => useError('seatSelection', setModal));

    await act(() => result.current.onFetchError(new Error('No seats left')));

    expect(log).toHaveBeenCalledTimes(1);
    expect(log.mock.lastCall).toMatchObject([
      { level: 'error', message: 'No seats left', attributes: { pageName: 'seatSelection' } },
    ]);
    expect(result.current.error?.detail).toBe(detail);
    // The loading page closes even when no error is shown, or the traveller would be stuck behind
    // it.
    expect(setModal).toHaveBeenCalledWith(null);
  },
);

test.each([
  [BrowserLink.iOSAppStore, { location: 'ca' }, /\/ca\/app\/[^?]+\?mt=8$/],
  [BrowserLink.Faq, undefined, /\/faq\?mobileappreferral=1$/],
])('%s opens its page, with a referral only for the airline', async (link, values, address) => {
  jest.spyOn(window, 'open').mockImplementation();
  openBrowser(link, values, false);
  await waitFor(() => expect(phone.openedAddresses.at(-1)?.address).toMatch(address));
});

test('a device that cannot dial the call centre only logs the failure', async () => {
  jest.spyOn(links, 'dial').mockRejectedValue(new Error('No dialler'));
  const log = jest.spyOn(console, 'error').mockImplementation();
  dialCallCentre();
  // `dialCallCentre` is not awaited here, so the log entry has to be waited for.
  await waitFor(() => expect(log).toHaveBeenCalledWith('No dialler'));
});

test('a page shows that it is being refreshed until the latest refresh ends, or the traveller leaves', async () => {
  // Holds the resolver of each load in call order, so the test decides when a refresh ends.
  const loads: (() => void)[] = [];
  const load = () => new Promise<void>(resolve => loads.push(resolve));
  const { result } = renderHook(() => useRefreshing(load), { wrapper: Screen });
  await waitFor(() => expect(result.current).not.toBeNull());
  act(() => void result.current.onRefresh());
  expect(result.current.isRefreshing).toBe(true);
  act(() => focusChanges.notify('blur'));
  expect(result.current.isRefreshing).toBe(false);

  act(() => focusChanges.notify('focus'));
  act(() => void result.current.onRefresh());
  // The first resolver belongs to the refresh that was abandoned on blur. Its end must not clear
  // the newer one, so the page still refreshes until the second resolver runs.
  for (const isStillRefreshing of [true, false]) {
    await act(async () => loads.shift()?.());
    expect(result.current.isRefreshing).toBe(isStillRefreshing);
  }
});

test('one effect runs only when its condition is first met, the other only when its values change', () => {
  const ran: string[] = [];
  const { rerender } = renderHook(
    ({ isMet }) => {
      useEffectOnceWhenMet(() => void ran.push('once'), isMet);
      useEffectSkipFirst(() => void ran.push(`changed to ${isMet}`), [isMet]);
    },
    { initialProps: { isMet: false } },
  );
  // Each render passes new effect functions, so `once` would run again at the second true if it
  // did not remember that it is done. The first false here equals the initial value and adds no
  // entry.
  for (const isMet of [false, true, false, true]) rerender({ isMet });

  expect(ran).toEqual(['once', 'changed to true', 'changed to false', 'changed to true']);
});

test('the previous value is that before the last change, not before the last render', () => {
  const { result, rerender } = renderHook(
    ({ value }) => [usePrevious(value), usePrevious(value, known => known !== undefined)],
    { initialProps: { value: false as boolean | undefined } },
  );
  // The values run false, undefined, true, true. At the first true, the plain hook gives
  // undefined, while the filtered one skips undefined and keeps false. The repeated true changes
  // neither.
  const seen = [undefined, true, true].map(value => {
    rerender({ value });
    return result.current;
  });

  expect(seen).toEqual([
    [false, false],
    [undefined, false],
    [undefined, false],
  ]);
});

test('presses in quick succession count once', () => {
  jest.useFakeTimers();
  const press = jest.fn();
  const { result } = renderHook(() => useDebounceCallback(press, 300));
  // Ignored presses also restart the pause: the third press comes 598 ms after the counted one,
  // but only 299 ms after the second, so it is ignored.
  const counts = [0, 299, 299, 300].map(pauseMs => {
    jest.advanceTimersByTime(pauseMs);
    result.current();
    return press.mock.calls.length;
  });
  jest.useRealTimers();

  expect(counts).toEqual([1, 1, 1, 2]);
});

test('if tabs are switched quickly, the screen reader goes only to the heading of the last one', () => {
  jest.useFakeTimers();
  phone.isScreenReaderOn = true;
  const headings = [NavigationIdentifier.HomeTabScreen, NavigationIdentifier.MyTripsTabScreen].map(
    tab => {
      const heading = document.body.appendChild(document.createElement('h1'));
      renderHook(() => usePageFocusAccessibility(tab)).result.current(heading as never);
      return heading;
    },
  );

  setSelectedTab(NavigationIdentifier.MyTripsTabScreen);
  jest.advanceTimersByTime(2000);
  setSelectedTab(NavigationIdentifier.HomeTabScreen);
  jest.advanceTimersByTime(2000);
  // 4000 ms after the first switch, its 3000 ms delay would have passed. Focus is still on the
  // body because the second switch cancelled it.
  expect(document.activeElement).toBe(document.body);
  jest.advanceTimersByTime(1000);
  expect(document.activeElement).toBe(headings[0]);
  jest.useRealTimers();
});

test('a late result does not replace a newer one', async () => {
  // The first call gets the lower number but finishes last, so its result is dropped.
  const waits: Record<string, number> = { first: 20, second: 0 };
  const load = (name: string) =>
    new Promise<string>(resolve => setTimeout(resolve, waits[name], name));
  const { result } = renderHook(() => useLatestResult(load));
  const [, loadResult] = result.current;
  await act(() => Promise.all([loadResult('first'), loadResult('second')]));
  expect(result.current[0]).toBe('second');
});
