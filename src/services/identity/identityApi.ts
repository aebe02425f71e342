import { createApi, fakeBaseQuery } from '@reduxjs/toolkit/query';

import { brevanAccessTokenResponseSchema, checked } from '@/model/responses';
import { clock } from '@/platform/clock';
import { type Settings, settings } from '@/platform/settings';

import type { RequestFailure } from '../request/failures';
import { send } from '../request/send';

export type ClientName = keyof Settings['clients'];

/** Identifies the app itself to the airline's own services, independently of the traveller. */
interface ClientToken {
  token: string;
  /** In milliseconds since 1970. */
  expiresAt: number;
}

const ENDPOINT = 'getAccessToken';
const CACHE_SECONDS = 3600;

const parseToken = checked(brevanAccessTokenResponseSchema, ({ access_token: token }) => ({
  token,
  expiresAt: parseExpiry(token),
}));

export const identityApi = createApi({
  reducerPath: 'identityApi',
  baseQuery: fakeBaseQuery<RequestFailure>(),
  endpoints: build => ({
    [ENDPOINT]: build.query<ClientToken, ClientName>({
      async queryFn(client) {
        const { url, apiKey } = settings.services.identity;
        const outcome = await send({
          url: `${url}/V1/AccessToken`,
          method: 'POST',
          headers: { 'x-api-key': apiKey },
          body: settings.clients[client],
        });
        if (outcome.error) return outcome;
        return { data: parseToken(outcome.data, { endpoint: ENDPOINT }) };
      },
      keepUnusedDataFor: CACHE_SECONDS,
      forceRefetch: ({ endpointState }) => {
        const stored = endpointState?.data as ClientToken | undefined;
        return stored !== undefined && stored.expiresAt < clock.now().getTime();
      },
    }),
  }),
});

export const getIdentityAccessTokenQuery = identityApi.endpoints.getAccessToken.initiate;

/** Reads the expiry time from the token itself. */
function parseExpiry(token: string): number {
  const [, payload = ''] = token.split('.');
  const { exp } = JSON.parse(atob(payload.replaceAll('-', '+').replaceAll('_', '/')));
  if (!exp) throw new Error(`${ENDPOINT} response is malformed`);
  return exp * 1000;
}
