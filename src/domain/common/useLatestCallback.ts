import { useCallback, useLayoutEffect, useRef } from 'react';

/** Stays the same from drawing to drawing, and calls the callback of the newest one: for parts that seldom redraw. */
export function useLatestCallback<Arguments extends unknown[], Result>(
  callback: (...args: Arguments) => Result,
): (...args: Arguments) => Result {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  return useCallback((...args) => latest.current(...args), []);
}
