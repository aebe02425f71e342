import { useState } from 'react';

/** What the value was before it last changed. With a test, the last earlier value that passes it. */
export function usePrevious<T>(
  value: T,
  isRemembered: (value: T) => boolean = () => true,
): T | undefined {
  const [held, setHeld] = useState<{ current: T; previous?: T }>({ current: value });
  if (Object.is(held.current, value)) return held.previous;

  const previous = isRemembered(held.current) ? held.current : held.previous;
  setHeld({ current: value, previous });
  return previous;
}
