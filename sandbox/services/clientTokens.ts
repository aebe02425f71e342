/*
 * Issues and checks signed tokens that name a client and expire after an hour. No token is stored:
 * findClient recomputes the signature instead.
 */
import { createHmac } from 'node:crypto';

import { type ClientName, getServiceDirectory } from '../directory';

const LIFETIME_SECONDS = 3600;
const SIGNING_KEY = 'sandbox';

const CLIENTS = Object.entries(getServiceDirectory('').clients);

/** Uses the clock of the machine, not of the sandbox, because the phone compares `exp` with its own clock. */
export function issueClientToken(clientId: string, clientSecret: string): string | null {
  const client = CLIENTS.find(([, it]) => it.clientId === clientId);
  if (client?.[1].clientSecret !== clientSecret) return null;
  const header = encode({ alg: 'HS256', typ: 'JWT' });
  const exp = Math.floor(Date.now() / 1000) + LIFETIME_SECONDS;
  return sign(`${header}.${encode({ client: client[0], exp })}`);
}

export function findClient(token: string): ClientName | null {
  const [header, payload = ''] = token.split('.');
  // Must come before the parse: text that was not signed here returns null, where JSON.parse could
  // throw.
  if (token !== sign(`${header}.${payload}`)) return null;
  const { client, exp }: { client: ClientName; exp: number } = JSON.parse(
    Buffer.from(payload, 'base64url').toString(),
  );
  return exp * 1000 > Date.now() ? client : null;
}

/**
 * Returns the content together with its signature, so that findClient can compare whole tokens.
 */
function sign(content: string): string {
  return `${content}.${createHmac('sha256', SIGNING_KEY).update(content).digest('base64url')}`;
}

function encode(value: unknown): string {
  return Buffer.from(JSON.stringify(value)).toString('base64url');
}
