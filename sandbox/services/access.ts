import type { Member } from '../airline/member';
import type { Session } from '../airline/world';
import { resumeSession } from '../airline/session';
import type { ClientName } from '../directory';
import { type Call, type Endpoint, tokenOf } from '../http/call';
import { Mistake, Refusal } from '../refusals';
import { clientOfToken } from './clientTokens';

/** The caller's reservation session, whichever header brought its token. */
export function sessionOf(call: Call<never>): Session {
  const token = tokenOf(call.headers);
  if (!token) throw new Mistake(401, 'The request carries no reservation token.');
  return resumeSession(call.world, token);
}

export function memberOf(call: Call<never>): Member {
  const { member } = sessionOf(call);
  if (!member) throw new Refusal(403, 'nsk:User:NotSignedIn', 'Authorization');
  return member;
}

/** Endpoints that need a reservation token, whether they look at the session or not. */
export function withSession(endpoints: readonly Endpoint[]): Endpoint[] {
  return guarded(endpoints, sessionOf);
}

/** Endpoints that need a client-credentials token of that client. */
export function withClient(client: ClientName, endpoints: readonly Endpoint[]): Endpoint[] {
  return guarded(endpoints, ({ headers }) => {
    const holder = clientOfToken(headers.authorization?.replace(/^Bearer /, '') ?? '');
    if (holder !== client) {
      throw new Mistake(401, `Authorization holds no valid token of the client "${client}".`);
    }
  });
}

function guarded(endpoints: readonly Endpoint[], check: (call: Call) => unknown): Endpoint[] {
  return endpoints.map(({ handle, ...endpoint }) => ({
    ...endpoint,
    handle: call => {
      check(call);
      return handle(call);
    },
  }));
}
