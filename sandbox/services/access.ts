import type { Member } from '../airline/member';
import type { Session } from '../airline/world';
import { resumeSession } from '../airline/session';
import type { ClientName } from '../directory';
import { type Call, type Endpoint, findToken } from '../http/call';
import { InvalidRequest, Refusal } from '../refusals';
import { findClient } from './clientTokens';

/** The caller's reservation session, whichever header brought its token. */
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

/** Endpoints that need a reservation token, whether they look at the session or not. */
export function withSession(endpoints: readonly Endpoint[]): Endpoint[] {
  return withCheck(endpoints, getSession);
}

/** Endpoints that need a client-credentials token of that client. */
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
