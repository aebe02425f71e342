import type { BaseQueryApi, BaseQueryFn } from '@reduxjs/toolkit/query';

import { expireClientToken, fetchClientToken } from '../identity/clientTokens';
import type { ClientName } from '../identity/identityApi';
import { travellerTokens } from '../session/session';
import { getHttpStatus, type RequestFailure } from './failures';
import { fetchFresh, markReadsOutdated } from './freshReads';
import { CLIENT_TOKEN_REFUSED, type Effect, type Resends } from './retryDecision';
import { type HttpRequest, type Outcome, send } from './send';
import { sendWithRetries } from './sendWithRetries';

export interface Service {
  url: string;
  apiKey: string;
  /** The client whose token identifies the app itself. Some services need different clients for different endpoints. */
  client?: ClientName | ((endpoint: string) => ClientName);
  /** The header for the traveller's token, if the service needs one. */
  tokenHeader?: 'Authorization' | 'authentication' | 'DotrezToken';
  /** Whether a change at this path affects the session's booking. Left out if none does. */
  changesBookingInState?: (path: string) => boolean;
  resends: Resends;
}

/** The request that an endpoint builds from its argument. */
export interface ServiceRequest extends Omit<HttpRequest, 'headers'> {
  /** Values that are undefined are left out. */
  params?: Record<string, string | number | boolean | undefined>;
}

/** The `baseQuery` of a service definition. Returns failures instead of throwing them. */
export function baseQuery(
  service: Service,
): BaseQueryFn<ServiceRequest, unknown, RequestFailure, object, { endpoint: string }> {
  const tokens = service.tokenHeader && travellerTokens;

  return async (request, api) => {
    const meta = { endpoint: api.endpoint };
    const sendAs = (effect: Effect) =>
      sendWithRetries({ effect, resends: service.resends, tokens }, token =>
        sendOnce(service, request, api, token),
      );
    if (api.type === 'query') {
      return { ...(await fetchFresh(api.queryCacheKey ?? '', () => sendAs('read'))), meta };
    }
    const isOnBooking = service.changesBookingInState?.(request.url);
    const effect = isOnBooking ? 'changeOfBookingInState' : 'change';
    // Some reads are mutations only so that their responses are never shared. They have no `method`.
    const outcome = await sendAs(request.method ? effect : 'read');
    markReadsOutdated();
    return { ...outcome, meta };
  };
}

async function sendOnce(
  { url, apiKey, client, tokenHeader }: Service,
  { params, ...request }: ServiceRequest,
  { dispatch, endpoint }: BaseQueryApi,
  token: string | undefined,
): Promise<Outcome> {
  const headers: Record<string, string> = { 'x-api-key': apiKey };
  if (tokenHeader && token) {
    headers[tokenHeader] = tokenHeader === 'Authorization' ? `Bearer ${token}` : token;
  }
  const address = buildUrl(url, request.url, params);
  const clientName = typeof client === 'function' ? client(endpoint) : client;
  if (!clientName) return send({ ...request, url: address, headers });

  const clientToken = await fetchClientToken(dispatch, clientName);
  if (clientToken) headers.Authorization = `Bearer ${clientToken}`;
  const outcome = await send({ ...request, url: address, headers });
  const isRefused = outcome.error && getHttpStatus(outcome.error) === CLIENT_TOKEN_REFUSED;
  if (clientToken && isRefused) expireClientToken(dispatch, clientName, clientToken);
  return outcome;
}

function buildUrl(base: string, path: string, params: ServiceRequest['params'] = {}): string {
  const query = new URLSearchParams();
  for (const [name, value] of Object.entries(params)) {
    if (value !== undefined) query.set(name, String(value));
  }
  return [`${base}/${path.replace(/^\//, '')}`, String(query)].filter(Boolean).join('?');
}
