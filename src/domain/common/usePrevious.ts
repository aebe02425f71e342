import { useState } from 'react';

/** What the value was before it last changed. With a test, the last earlier value that passes it. */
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
