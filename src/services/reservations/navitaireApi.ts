import type { UnknownAction } from '@reduxjs/toolkit';
import type { QueryCacheKey } from '@reduxjs/toolkit/query';
import { createApi } from '@reduxjs/toolkit/query/react';

import { baseQuery } from '../request/baseQuery';
import { RESERVATIONS_KEY, RESOURCE_RESENDS, RESOURCES_URL } from './resources';

/** The reservation system's REST resources. The files beside this one add the endpoints. */
export const navitaireApi = createApi({
  reducerPath: 'navitaireApi',
  baseQuery: baseQuery({
    url: RESOURCES_URL,
    apiKey: RESERVATIONS_KEY,
    tokenHeader: 'Authorization',
    changesBookingInState: path => /^v\d+\/booking\b/.test(path),
    resends: RESOURCE_RESENDS,
  }),
  endpoints: () => ({}),
});

/**
 * Forgets all that was read and ends the reads under way. `resetApiState` would end changes too: a payment would go
 * through, and the traveller would be told that it failed.
 */
export function forgetReads({ queries }: ReturnType<typeof navitaireApi.reducer>): UnknownAction[] {
  const keys = Object.keys(queries) as QueryCacheKey[];
  return keys.map(queryCacheKey =>
    navitaireApi.internalActions.removeQueryResult({ queryCacheKey }),
  );
}
