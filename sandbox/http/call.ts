import type { IncomingHttpHeaders } from 'node:http';
import { Readable } from 'node:stream';

import type { z } from 'zod';

import type { World } from '../airline/world';
import { InvalidRequest } from '../refusals';

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/** A request, as it is passed to an endpoint. */
export interface Call<Param extends string = string> {
  world: World;
  headers: IncomingHttpHeaders;
  /** Returns the part of the request's path that is in the place of `:name`. */
  param(name: Param): string;
  query: URLSearchParams;
  /** The body is not checked yet. Read it with `parseBody`. */
  body: unknown;
}

export interface ResponseContent {
  contentType: string;
  body: string | Uint8Array | Readable;
}

export interface Endpoint {
  method: Method;
  path: string;
  handle: (call: Call) => ResponseContent | Promise<ResponseContent>;
}

type ParamsOf<Path extends string> = Path extends `${infer Part}/${infer Rest}`
  ? ParamsOf<Part> | ParamsOf<Rest>
  : Path extends `:${infer Name}`
    ? Name
    : never;

export function endpoint<Path extends string>(
  method: Method,
  path: Path,
  handle: (call: Call<ParamsOf<Path>>) => ResponseContent | Promise<ResponseContent>,
): Endpoint {
  return { method, path, handle };
}

export function json(value: unknown, indent = 0): ResponseContent {
  const body = JSON.stringify(value, null, indent);
  return { contentType: 'application/json; charset=utf-8', body };
}

/** Wraps a response like the reservation system. */
export function data(value: unknown): ResponseContent {
  return json({ data: value });
}

export const EMPTY_RESPONSE: ResponseContent = {
  contentType: 'application/json; charset=utf-8',
  body: '',
};

/** A response that breaks off in the middle, although the request has taken effect. */
export function createBrokenResponse(): ResponseContent {
  return { ...EMPTY_RESPONSE, body: Readable.from(breakOff()) };
}

function* breakOff() {
  yield '{"data":{';
  throw new Error('The connection is cut.');
}

export function parseBody<T>(call: Call<never>, schema: z.ZodType<T>): T {
  const result = schema.safeParse(call.body);
  if (result.success) return result.data;
  const faults = result.error.issues.map(({ path, message }) => `${path.join('.')}: ${message}`);
  throw new InvalidRequest(400, `The body does not fit. ${faults.join('; ')}`);
}

export function getQueryParameter(call: Call<never>, name: string): string {
  const value = call.query.get(name);
  if (!value) throw new InvalidRequest(400, `The query lacks "${name}".`);
  return value;
}

/** The date of a query parameter, such as "2030-05-02". A time after it is left out. */
export function getDateParameter(call: Call<never>, name: string): string {
  const [day] = /^\d{4}-\d\d-\d\d/.exec(getQueryParameter(call, name)) ?? [];
  if (!day || Number.isNaN(Date.parse(day))) throw new InvalidRequest(400, `"${name}" is no date.`);
  return day;
}

/** The reservation token. Some services get it in a separate header, because `authorization` contains the client's token. */
export function findToken(headers: IncomingHttpHeaders): string | null {
  const token = headers.authentication ?? headers.dotreztoken ?? headers.authorization;
  return typeof token === 'string' ? token.replace(/^Bearer /, '') : null;
}
