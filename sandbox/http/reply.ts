import type { ServerResponse } from 'node:http';
import { Readable } from 'node:stream';
import { pipeline } from 'node:stream/promises';

import { InvalidRequest, Refusal } from '../refusals';
import { type ResponseContent, json } from './call';

type Reply = ResponseContent & { status: number };

/** Runs an endpoint and gives its answer or its refusal the form in which it is sent. */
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
  // An event stream ends when its reader leaves.
  await pipeline(reply.body, response).catch(() => undefined);
}

/**
 * Breaks the connection in the middle of the answer. A browser silently repeats a request whose
 * connection dies before its answer begins, and the app would never learn of the cut.
 */
export function cut(response: ServerResponse, status: number): void {
  const begun = '{"data":{';
  response.writeHead(status, {
    'Content-Type': 'application/json',
    'Content-Length': begun.length * 2,
  });
  response.write(begun, () => response.destroy());
}
