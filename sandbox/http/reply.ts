import type { ServerResponse } from 'node:http';
import { Readable } from 'node:stream';
import { pipeline } from 'node:stream/promises';

import { InvalidRequest, Refusal } from '../refusals';
import { json, type ResponseContent } from './call';

type Reply = ResponseContent & { status: number };

/** Runs an endpoint, and builds the reply from its response or its error. */
export async function buildReply(
  name: string,
  run: () => ResponseContent | Promise<ResponseContent>,
): Promise<Reply> {
  try {
    return { ...(await run()), status: 200 };
  } catch (error) {
    if (error instanceof Refusal) return buildErrorReply(error.status, error.code, error.type);
    const { status, message } =
      error instanceof InvalidRequest ? error : { status: 500, message: `${error}` };
    console.warn(`sandbox: ${status} ${name}. ${message}`);
    if (status === 500) console.error(error);
    return buildErrorReply(status, 'sandbox:Mistake', 'Validation', message);
  }
}

export function buildErrorReply(
  status: number,
  code: string,
  type: string,
  message?: string,
): Reply {
  return { ...json({ errors: [{ code, type, message }] }), status };
}

export async function send(response: ServerResponse, reply: Reply): Promise<void> {
  response.writeHead(reply.status, { 'Content-Type': reply.contentType });
  if (!(reply.body instanceof Readable)) return void response.end(reply.body);
  response.flushHeaders();
  // An event stream ends when its reader disconnects. This is no error.
  await pipeline(reply.body, response).catch(() => undefined);
}

/**
 * Breaks the connection in the middle of the response. If it broke earlier, a browser would silently repeat the request, and the
 * app would not notice the failure.
 */
export function cut(response: ServerResponse, status: number): void {
  const begun = '{"data":{';
  response.writeHead(status, {
    'Content-Type': 'application/json',
    'Content-Length': begun.length * 2,
  });
  response.write(begun, () => response.destroy());
}
