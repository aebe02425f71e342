import { useState } from 'react';

/** The value before its last change. With `isRelevant`, the last earlier value for which `isRelevant` returns true. */
export function usePrevious<T>(
  value: T,
  isRelevant: (value: T) => boolean = () => true,
): T | undefined {
  const [state, setState] = useState<{ current: T; previous?: T }>({ current: value });
  if (Object.is(state.current, value)) return state.previous;

  const previous = isRelevant(state.current) ? state.current : state.previous;
  setState({ current: value, previous });
  return previous;
}
