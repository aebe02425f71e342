import { useRef } from 'react';

/** Calls the callback at the first press. Ignores the next ones until there was no press for `pauseMs`. */
export function useDebounceCallback(callback: () => void, pauseMs: number) {
  const lastPress = useRef(-Infinity);
  return () => {
    const now = performance.now();
    const isFirst = now - lastPress.current >= pauseMs;
    lastPress.current = now;
    if (isFirst) callback();
  };
}
