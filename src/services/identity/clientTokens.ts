import type { BaseQueryApi } from '@reduxjs/toolkit/query';

import { type ClientName, getIdentityAccessTokenQuery, identityApi } from './identityApi';

type Dispatch = BaseQueryApi['dispatch'];

/**
 * If no new token is available, resolves to the last one or to undefined. The caller sends its request even then, and the service
 * decides whether to accept it.
 */
export async function fetchClientToken(
  dispatch: Dispatch,
  client: ClientName,
): Promise<string | undefined> {
  const request = dispatch(getIdentityAccessTokenQuery(client));
  const { data } = await request;
  request.unsubscribe();
  return data?.token;
}

/** Call this when a service has refused the token, so that the next request gets another one. */
export function expireClientToken(dispatch: Dispatch, client: ClientName, refused: string) {
  dispatch(
    identityApi.util.updateQueryData('getAccessToken', client, stored => {
      if (stored.token === refused) stored.expiresAt = 0;
    }),
  );
}
