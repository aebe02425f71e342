import { z } from 'zod';

const matchedRequests = {
  /**
   * The end of the request's path, from a "/" on; "*" stands for any text. "v4/booking/payments" and
   * "graph/GetBooking" name one endpoint, "airports/*" a whole service, "*" everything.
   */
  path: z.string().min(1),
  method: z.string().toUpperCase().optional(),
  /** How many requests it hits. */
  times: z.int().positive().default(1),
};

export const faultSchema = z.discriminatedUnion('kind', [
  /** The request takes effect at once; its answer comes late. */
  z.strictObject({ ...matchedRequests, kind: z.literal('delay'), delayMs: z.number().positive() }),
  /** The request takes effect at once; its answer comes when `DELETE control/held` lets it go. */
  z.strictObject({ ...matchedRequests, kind: z.literal('hold') }),
  /**
   * Refused with that status, without effect. The airline itself lists its errors; a gateway in front of it answers with
   * a body of its own, such as { "message": "Forbidden" }.
   */
  z.strictObject({
    ...matchedRequests,
    kind: z.literal('status'),
    status: z.int().min(400).max(599),
    body: z.record(z.string(), z.unknown()).optional(),
  }),
  /** The request takes effect; its answer cannot be read. */
  z.strictObject({ ...matchedRequests, kind: z.literal('malformed') }),
  /** The connection breaks in the middle of the answer, without effect. */
  z.strictObject({ ...matchedRequests, kind: z.literal('cut') }),
  /** The same, but the request took effect. */
  z.strictObject({ ...matchedRequests, kind: z.literal('cutAfter') }),
  /**
   * The connection breaks at once, or a gateway gives up with that status. The airline is still at work: the request takes
   * effect only later, on what the session then has in state.
   */
  z.strictObject({
    ...matchedRequests,
    kind: z.literal('cutLate'),
    delayMs: z.number().positive(),
    status: z.int().min(500).max(599).optional(),
  }),
]);

export type Fault = z.infer<typeof faultSchema>;

/** The first fault meant for this request, used up by one. */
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

/** Who is used to regular expressions may write ".*" for "*". */
function matchesPath(pattern: string, path: string): boolean {
  const parts = pattern.replace(/^\//, '').split(/\.?\*/).map(escapeForPattern);
  return new RegExp(`/${parts.join('.*')}$`).test(path);
}

function escapeForPattern(text: string): string {
  return text.replace(/[.+?^${}()|[\]\\]/g, '\\$&');
}
