import { checked, navitaireAccessTokenResponseSchema } from '@/model/responses';
import { clock } from '@/platform/clock';
import type { Credentials } from '@/platform/keychain';

import { getRestErrorMessage, isCredentialsRefusal, throwRestError } from '../request/failures';
import { send } from '../request/send';
import { sendWithRetries } from '../request/sendWithRetries';
import { RESERVATIONS_API_KEY, RESOURCE_RESENDS, RESOURCES_URL } from '../reservations/resources';

/** Identifies the traveller to the reservation system. The session's booking belongs to the session of this token. */
export interface UserToken {
  token: string;
  idleTimeoutInMinutes: number;
  /** In milliseconds since 1970. */
  expiresAt: number;
  type: 'user' | 'anonymous';
}

export class CredentialsRefused extends Error {
  override name = 'CredentialsRefused';
}

const MINUTE_MS = 60_000;

const ANONYMOUS = {
  credentials: { location: 'MOBI', systemName: 'Mobile', channelType: 'Api', loginRole: '' },
  applicationName: 'MOBILE',
};

const parseToken = checked(navitaireAccessTokenResponseSchema, ({ data }) => data);

/**
 * `requestAccessToken` and `deleteAccessToken` are not endpoints, because an endpoint would first wait for the traveller's token,
 * and could leave data such as the password in the store.
 */
export async function requestAccessToken(credentials: Credentials | null): Promise<UserToken> {
  const { username, password } = credentials ?? {};
  const body = credentials ? { credentials: { username, password, domain: 'WWW' } } : ANONYMOUS;
  const outcome = await sendWithRetries({ effect: 'read', resends: RESOURCE_RESENDS }, () =>
    send({
      url: `${RESOURCES_URL}/v2/token`,
      method: 'POST',
      headers: { 'x-api-key': RESERVATIONS_API_KEY },
      body,
    }),
  );
  if (credentials && outcome.error && isCredentialsRefusal(outcome.error)) {
    throw new CredentialsRefused(getRestErrorMessage(outcome.error));
  }
  if (outcome.error) throwRestError(outcome.error);
  const { token, idleTimeoutInMinutes } = parseToken(outcome.data, { endpoint: 'getAccessToken' });
  return {
    token,
    idleTimeoutInMinutes,
    expiresAt: clock.now().getTime() + idleTimeoutInMinutes * MINUTE_MS,
    type: credentials ? 'user' : 'anonymous',
  };
}

export async function deleteAccessToken(token: string): Promise<void> {
  await send({
    url: `${RESOURCES_URL}/v1/token`,
    method: 'DELETE',
    headers: { 'x-api-key': RESERVATIONS_API_KEY, Authorization: `Bearer ${token}` },
  });
}
