import { z } from 'zod';

const matchedRequests = {
  /**
   * The end of the request's path, beginning after a "/". "*" stands for any text. For example, "v4/booking/payments" and
   * "graph/GetBooking" match one endpoint, "airports/*" matches a service, and "*" matches all services.
   */
  path: z.string().min(1),
  method: z.string().toUpperCase().optional(),
  /** How many requests are affected. */
  times: z.int().positive().default(1),
};

export const faultSchema = z.discriminatedUnion('kind', [
  /** The request takes effect at once, but its response is late. */
  z.strictObject({ ...matchedRequests, kind: z.literal('delay'), delayMs: z.number().positive() }),
  /** The request takes effect at once, but its response is held back until `DELETE control/held`. */
  z.strictObject({ ...matchedRequests, kind: z.literal('hold') }),
  /**
   * The request is refused with this status, and does not take effect. By default, the response lists errors, like the airline's.
   * Set `body` to imitate a gateway in front of the airline, for example to { "message": "Forbidden" }.
   */
  z.strictObject({
    ...matchedRequests,
    kind: z.literal('status'),
    status: z.int().min(400).max(599),
    body: z.record(z.string(), z.unknown()).optional(),
  }),
  /** The request takes effect, but its response cannot be parsed. */
  z.strictObject({ ...matchedRequests, kind: z.literal('malformed') }),
  /** The connection breaks in the middle of the response, and the request does not take effect. */
  z.strictObject({ ...matchedRequests, kind: z.literal('cut') }),
  /** The connection breaks in the middle of the response, but the request takes effect. */
  z.strictObject({ ...matchedRequests, kind: z.literal('cutAfter') }),
  /**
   * The connection breaks at once, or, with `status`, a gateway responds with that status. The request takes effect only after
   * `delayMs`, on the booking that the session has by then.
   */
  z.strictObject({
    ...matchedRequests,
    kind: z.literal('cutLate'),
    delayMs: z.number().positive(),
    status: z.int().min(500).max(599).optional(),
  }),
]);

export type Fault = z.infer<typeof faultSchema>;

/** Returns the first fault that matches the request, and deletes it once it has affected as many requests as it should. */
export function takeFault(faults: Fault[], method: string, path: string): Fault | undefined {
  const index = faults.findIndex(
    fault => (fault.method ?? method) === method && matchesPath(fault.path, path),
  );
  const fault = faults[index];
  if (!fault) return undefined;
  fault.times -= 1;
  if (fault.times === 0) faults.splice(index, 1);
  return fault;
}

/** Also accepts ".*" in place of "*", for developers who are used to regular expressions. */
function matchesPath(pattern: string, path: string): boolean {
  const parts = pattern.replace(/^\//, '').split(/\.?\*/).map(escapeForPattern);
  return new RegExp(`/${parts.join('.*')}$`).test(path);
}

function escapeForPattern(text: string): string {
  return text.replace(/[.+?^${}()|[\]\\]/g, '\\$&');
}
