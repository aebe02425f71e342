/*
 * Opens and closes sessions and switches the role that a session acts in. A token request comes
 * either from a member, with user name and password, or from a guest, with the fixed credentials
 * of the app. The other endpoints find the session of the call through `getSession`, so a token
 * has to be requested first.
 */
import { z } from 'zod';

import { IDLE_TIMEOUT_MINUTES, openSession } from '../../airline/session';
import { data, EMPTY_RESPONSE, type Endpoint, endpoint, parseBody } from '../../http/call';
import { Refusal } from '../../refusals';
import { getSession } from '../access';

const guestRequest = z.strictObject({
  applicationName: z.literal('MOBILE'),
  credentials: z.strictObject({
    location: z.literal('MOBI'),
    systemName: z.literal('Mobile'),
    channelType: z.literal('Api'),
    loginRole: z.literal(''),
  }),
});

const memberRequest = z.strictObject({
  credentials: z.strictObject({
    username: z.string(),
    password: z.string(),
    domain: z.literal('WWW'),
  }),
});

const tokenRequest = z.union(
  [memberRequest, guestRequest],
  'Expected the credentials of a member or, for a guest, those of the app',
);

/** The roles of a guest, a check-in, a rebooking after a disruption, and a change to a booking. */
const roleChange = z.strictObject({ roleCode: z.enum(['MANO', 'MCHI', 'APIM', 'MMOD']) });

export const tokens: Endpoint[] = [
  endpoint('POST', 'v2/token', call => {
    const { credentials } = parseBody(call, tokenRequest);
    // Three outcomes must stay apart: a member, `null` for a guest, and `undefined` when `find`
    // matches nobody. Only `undefined` is refused, so a loose comparison with `null` would lock
    // out guests.
    const member =
      'username' in credentials
        ? call.world.members.find(
            it => it.userName === credentials.username && it.password === credentials.password,
          )
        : null;
    if (member === undefined) throw new Refusal(401, 'nsk-server:Credentials:Failed');
    const { token } = openSession(call.world, member);
    return data({ token, idleTimeoutInMinutes: IDLE_TIMEOUT_MINUTES });
  }),

  endpoint('DELETE', 'v1/token', call => {
    call.world.sessions.delete(getSession(call).token);
    return EMPTY_RESPONSE;
  }),

  endpoint('GET', 'v1/user/impersonate', call =>
    data({ acting: { roleCode: getSession(call).actingRole } }),
  ),

  endpoint('POST', 'v1/user/impersonate', call => {
    // If the body is invalid, `parseBody` throws before the assignment, and the session keeps its
    // role.
    getSession(call).actingRole = parseBody(call, roleChange).roleCode;
    return EMPTY_RESPONSE;
  }),
];
