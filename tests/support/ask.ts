import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';

import { reduxStore, type RootState } from '../../src/state';

export interface CalledEndpoint<Argument, Answer> {
  initiate(
    argument: Argument,
    options: { forceRefetch?: boolean; track?: boolean },
  ): ThunkAction<{ unwrap(): Promise<Answer> }, RootState, unknown, UnknownAction>;
}

/** Calls the airline, whatever was answered before. */
export function ask<Argument, Answer>(
  endpoint: CalledEndpoint<Argument, Answer>,
  argument: NoInfer<Argument>,
): Promise<Answer> {
  return reduxStore.dispatch(endpoint.initiate(argument, { forceRefetch: true })).unwrap();
}
