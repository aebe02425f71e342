import type * as z from 'zod/mini';

import type { Format } from './format';

/**
 * The response step of a service's endpoint: maps an answer that has the endpoint's format, and fails for any
 * other. The base query says in its `meta` which endpoint it was called for.
 */
export function checked<Schema extends z.ZodMiniType, Result>(
  format: Format<Schema>,
  map: (response: z.infer<Schema>) => Result,
) {
  return (body: unknown, meta: { endpoint: string } | undefined): Result => {
    if (format.accepts(body)) return map(body);
    throw new Error(`${meta?.endpoint} response is malformed`);
  };
}
