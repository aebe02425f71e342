import type { UnknownAction } from '@reduxjs/toolkit';
import type { QueryCacheKey } from '@reduxjs/toolkit/query';

import { serviceApis } from '../serviceApis';

type ServiceApi = (typeof serviceApis)[number];
type ReadsByService = Record<ServiceApi['reducerPath'], { queries: object }>;

/** What these answer is the same for everybody. */
const IMPERSONAL: ServiceApi['reducerPath'][] = ['identityApi', 'airportsApi'];

/**
 * Forgets all that was read for the traveller and ends the reads under way. `resetApiState` would end changes too: a
 * payment would go through, and the traveller would be told that it failed.
 */
export const getClearReadsActions = (reads: ReadsByService): UnknownAction[] =>
  serviceApis
    .filter(({ reducerPath }) => !IMPERSONAL.includes(reducerPath))
    .flatMap(({ reducerPath, internalActions }) =>
      Object.keys(reads[reducerPath].queries).map(key =>
        internalActions.removeQueryResult({ queryCacheKey: key as QueryCacheKey }),
      ),
    );
