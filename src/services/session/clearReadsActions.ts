import type { UnknownAction } from '@reduxjs/toolkit';
import type { QueryCacheKey } from '@reduxjs/toolkit/query';

import { serviceApis } from '../serviceApis';

type ServiceApi = (typeof serviceApis)[number];
type ReadsByService = Record<ServiceApi['reducerPath'], { queries: object }>;

/** The responses of these services do not depend on the traveller. */
const IMPERSONAL: ServiceApi['reducerPath'][] = ['identityApi', 'airportsApi'];

/**
 * Removes all responses that were read for the traveller, and ends pending reads. `resetApiState` would end pending changes, too:
 * a payment would go through although the traveller is told that it has failed.
 */
export const getClearReadsActions = (reads: ReadsByService): UnknownAction[] =>
  serviceApis
    .filter(({ reducerPath }) => !IMPERSONAL.includes(reducerPath))
    .flatMap(({ reducerPath, internalActions }) =>
      Object.keys(reads[reducerPath].queries).map(key =>
        internalActions.removeQueryResult({ queryCacheKey: key as QueryCacheKey }),
      ),
    );
