import { isRejected, type Middleware } from '@reduxjs/toolkit';

interface ReadUnderWay {
  begunAfter: number;
  isJoinedLate: boolean;
}

let changes = 0;
const readsUnderWay = new Map<string, ReadUnderWay>();

/** Call it after everything that may have changed what the airline answers. */
export function noteChange() {
  changes += 1;
}

export function countChanges(): number {
  return changes;
}

/**
 * Equal reads share one request. Whoever joins after a change must not be told what was true before it: then the
 * request is sent once more, after the first one has ended, for all who wait.
 */
export async function readFresh<Result>(key: string, read: () => Promise<Result>): Promise<Result> {
  const underWay: ReadUnderWay = { begunAfter: changes, isJoinedLate: false };
  readsUnderWay.set(key, underWay);
  const result = await read();
  if (underWay.isJoinedLate) return readFresh(key, read);
  if (readsUnderWay.get(key) === underWay) readsUnderWay.delete(key);
  return result;
}

/** RTK Query refuses a read that joins another one; the refusal is all that can be seen of it. */
export const watchLateReads: Middleware = () => next => action => {
  if (isRejected(action) && action.meta.condition) {
    const { queryCacheKey } = action.meta.arg as { queryCacheKey?: string };
    const joined = readsUnderWay.get(queryCacheKey ?? '');
    if (joined && joined.begunAfter !== changes) joined.isJoinedLate = true;
  }
  return next(action);
};
