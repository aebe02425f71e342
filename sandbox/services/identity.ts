/*
 * Exchanges a client's ID and secret for an access token from `issueClientToken`, and answers with
 * a 401 if that returns no token.
 */
import { z } from 'zod';

import { type Endpoint, endpoint, json, parseBody } from '../http/call';
import { Refusal } from '../refusals';
import { issueClientToken } from './clientTokens';

const credentials = z.strictObject({ clientId: z.string(), clientSecret: z.string() });

export const identity: Endpoint[] = [
  endpoint('POST', 'V1/AccessToken', call => {
    const { clientId, clientSecret } = parseBody(call, credentials);
    const token = issueClientToken(clientId, clientSecret);
    if (!token) throw new Refusal(401, 'InvalidClient', 'Authentication');
    return json({ access_token: token });
  }),
];
