import type * as z from 'zod/mini';

import type { Format } from './format';

/**
 * For `transformResponse`: maps a response that has the expected format, and throws for any other. The name of the endpoint comes
 * from the `meta` of the base query.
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
