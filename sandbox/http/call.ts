import type { IncomingHttpHeaders } from 'node:http';
import { Readable } from 'node:stream';
import type { z } from 'zod';

import type { World } from '../airline/world';
import { Mistake } from '../refusals';

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/** One request as an endpoint sees it. */
export interface Call<Param extends string = string> {
  world: World;
  headers: IncomingHttpHeaders;
  /** What stands in the path in place of `:name`. */
  param(name: Param): string;
  query: URLSearchParams;
  /** Unchecked: read it with readBody. */
  body: unknown;
}

export interface Answer {
  contentType: string;
  body: string | Uint8Array | Readable;
}

export interface Endpoint {
  method: Method;
  path: string;
  handle: (call: Call) => Answer | Promise<Answer>;
}

type ParamsOf<Path extends string> = Path extends `${infer Part}/${infer Rest}`
  ? ParamsOf<Part> | ParamsOf<Rest>
  : Path extends `:${infer Name}`
    ? Name
    : never;

export function endpoint<Path extends string>(
  method: Method,
  path: Path,
  handle: (call: Call<ParamsOf<Path>>) => Answer | Promise<Answer>,
): Endpoint {
  return { method, path, handle };
}

export function json(value: unknown, indent = 0): Answer {
  const body = JSON.stringify(value, null, indent);
  return { contentType: 'application/json; charset=utf-8', body };
}

/** How the reservation system wraps what it answers. */
export function data(value: unknown): Answer {
  return json({ data: value });
}

export const DONE: Answer = { contentType: 'application/json; charset=utf-8', body: '' };

/** Breaks off in the middle, after what was asked for has happened. */
export function brokenAnswer(): Answer {
  return { ...DONE, body: Readable.from(breakOff()) };
}

function* breakOff() {
  yield '{"data":{';
  throw new Error('The connection is cut.');
}

export function readBody<T>(call: Call<never>, format: z.ZodType<T>): T {
  const result = format.safeParse(call.body);
  if (result.success) return result.data;
  const faults = result.error.issues.map(({ path, message }) => `${path.join('.')}: ${message}`);
  throw new Mistake(400, `The body does not fit. ${faults.join('; ')}`);
}

export function readQuery(call: Call<never>, name: string): string {
  const value = call.query.get(name);
  if (!value) throw new Mistake(400, `The query lacks "${name}".`);
  return value;
}

/** The day of a date or date-time text, as "2030-05-02". */
export function readDate(call: Call<never>, name: string): string {
  const [day] = /^\d{4}-\d\d-\d\d/.exec(readQuery(call, name)) ?? [];
  if (!day || Number.isNaN(Date.parse(day))) throw new Mistake(400, `"${name}" is no date.`);
  return day;
}

/** Some services are sent the reservation token in a header of their own, beside the client's. */
export function tokenOf(headers: IncomingHttpHeaders): string | null {
  const token = headers.authentication ?? headers.dotreztoken ?? headers.authorization;
  return typeof token === 'string' ? token.replace(/^Bearer /, '') : null;
}
