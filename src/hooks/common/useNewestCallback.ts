import { useCallback, useLayoutEffect, useRef } from 'react';

/** Stays the same from drawing to drawing, and calls the callback of the newest one: for parts that seldom redraw. */
export function useNewestCallback<Arguments extends unknown[], Result>(
  callback: (...given: Arguments) => Result,
): (...given: Arguments) => Result {
  const newest = useRef(callback);
  useLayoutEffect(() => {
    newest.current = callback;
  });
  return useCallback((...given) => newest.current(...given), []);
}
