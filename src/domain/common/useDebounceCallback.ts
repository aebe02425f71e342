import { useRef } from 'react';

/** Calls the callback at the first of several presses. The others count only after a pause of the given length. */
export function useDebounceCallback(callback: () => void, pauseMs: number) {
  const lastPress = useRef(-Infinity);
  return () => {
    const now = performance.now();
    const isFirst = now - lastPress.current >= pauseMs;
    lastPress.current = now;
    if (isFirst) callback();
  };
}
