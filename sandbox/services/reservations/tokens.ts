import { z } from 'zod';

import { IDLE_TIMEOUT_MINUTES, openSession } from '../../airline/session';
import { data, DONE, type Endpoint, endpoint, readBody } from '../../http/call';
import { Refusal } from '../../refusals';
import { sessionOf } from '../access';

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

/** A guest, check-in, disrupted flights, changes to a booking. */
const roleChange = z.strictObject({ roleCode: z.enum(['MANO', 'MCHI', 'APIM', 'MMOD']) });

export const tokens: Endpoint[] = [
  endpoint('POST', 'v2/token', call => {
    const { credentials } = readBody(call, tokenRequest);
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
    call.world.sessions.delete(sessionOf(call).token);
    return DONE;
  }),

  endpoint('GET', 'v1/user/impersonate', call =>
    data({ acting: { roleCode: sessionOf(call).actingRole } }),
  ),

  endpoint('POST', 'v1/user/impersonate', call => {
    sessionOf(call).actingRole = readBody(call, roleChange).roleCode;
    return DONE;
  }),
];
