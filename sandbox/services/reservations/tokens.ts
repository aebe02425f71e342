import { z } from 'zod';

import { IDLE_TIMEOUT_MINUTES, openSession } from '../../airline/session';
import { data, DONE, type Endpoint, endpoint, readBody } from '../../http/call';
import { Refusal } from '../../refusals';
import { sessionOf } from '../access';

const anonymousRequest = z.strictObject({
  applicationName: z.string(),
  credentials: z.strictObject({
    location: z.string(),
    systemName: z.string(),
    channelType: z.string(),
    loginRole: z.string(),
  }),
});

const memberRequest = z.strictObject({
  credentials: z.strictObject({ username: z.string(), password: z.string(), domain: z.string() }),
});

/** A guest, check-in, disrupted flights, changes to a booking. */
const roleChange = z.strictObject({ roleCode: z.enum(['MANO', 'MCHI', 'APIM', 'MMOD']) });

export const tokens: Endpoint[] = [
  endpoint('POST', 'v2/token', call => {
    const { credentials } = readBody(call, z.union([memberRequest, anonymousRequest]));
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
