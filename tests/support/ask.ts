import { renderHook } from '@testing-library/react';

import { StateProvider } from '../../src/state';

type UseCall<Argument, Answer> = () => readonly [
  (argument: Argument) => { unwrap(): Promise<Answer> },
  ...unknown[],
];

// Nobody looks at what the hooks render.
beforeAll(() => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
});

/** Calls the airline as a component does, through the hook of one of its services. */
export function ask<Argument, Answer>(
  useCall: UseCall<Argument, Answer>,
  argument: Argument,
): Promise<Answer> {
  const { result } = renderHook(() => useCall()[0], { wrapper: StateProvider });
  return result.current(argument).unwrap();
}
