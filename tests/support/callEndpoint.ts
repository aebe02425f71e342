import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';

import { reduxStore, type RootState } from '../../src/state';

export interface CalledEndpoint<Argument, Result> {
  initiate(
    argument: Argument,
    options: { forceRefetch?: boolean; track?: boolean },
  ): ThunkAction<{ unwrap(): Promise<Result> }, RootState, unknown, UnknownAction>;
}

/** Sends a request to the airline, even if a response is cached. */
export function callEndpoint<Argument, Result>(
  endpoint: CalledEndpoint<Argument, Result>,
  argument: NoInfer<Argument>,
): Promise<Result> {
  return reduxStore.dispatch(endpoint.initiate(argument, { forceRefetch: true })).unwrap();
}
