import type { Member } from '../airline/member';
import { resumeSession } from '../airline/session';
import type { Session } from '../airline/world';
import type { ClientName } from '../directory';
import { type Call, type Endpoint, findToken } from '../http/call';
import { InvalidRequest, Refusal } from '../refusals';
import { findClient } from './clientTokens';

/** The session of the reservation token in the request. */
export function getSession(call: Call<never>): Session {
  const token = findToken(call.headers);
  if (!token) throw new InvalidRequest(401, 'The request carries no reservation token.');
  return resumeSession(call.world, token);
}

export function getMember(call: Call<never>): Member {
  const { member } = getSession(call);
  if (!member) throw new Refusal(403, 'nsk:User:NotSignedIn', 'Authorization');
  return member;
}

/** Makes the endpoints require a reservation token, even if they do not use its session. */
export function withSession(endpoints: readonly Endpoint[]): Endpoint[] {
  return withCheck(endpoints, getSession);
}

/** Makes the endpoints require a token that was issued to this client. */
export function withClient(client: ClientName, endpoints: readonly Endpoint[]): Endpoint[] {
  return withCheck(endpoints, ({ headers }) => {
    const holder = findClient(headers.authorization?.replace(/^Bearer /, '') ?? '');
    if (holder !== client) {
      throw new InvalidRequest(
        401,
        `Authorization holds no valid token of the client "${client}".`,
      );
    }
  });
}

function withCheck(endpoints: readonly Endpoint[], check: (call: Call) => unknown): Endpoint[] {
  return endpoints.map(({ handle, ...endpoint }) => ({
    ...endpoint,
    handle: call => {
      check(call);
      return handle(call);
    },
  }));
}
