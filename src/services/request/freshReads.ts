import { isRejected, type Middleware } from '@reduxjs/toolkit';

interface PendingRead {
  changesAtStart: number;
  isJoinedLate: boolean;
}

let changeCount = 0;
const pendingReads = new Map<string, PendingRead>();

/** Call it after everything that may have changed what the airline answers. */
export function markReadsOutdated() {
  changeCount += 1;
}

export function getChangeCount(): number {
  return changeCount;
}

/**
 * Equal reads share one request. Whoever joins after a change must not be told what was true before it: then the
 * request is sent once more, after the first one has ended, for all who wait.
 */
export async function fetchFresh<Result>(
  key: string,
  read: () => Promise<Result>,
): Promise<Result> {
  const pendingRead: PendingRead = { changesAtStart: changeCount, isJoinedLate: false };
  pendingReads.set(key, pendingRead);
  const result = await read();
  if (pendingRead.isJoinedLate) return fetchFresh(key, read);
  if (pendingReads.get(key) === pendingRead) pendingReads.delete(key);
  return result;
}

/** RTK Query refuses a read that joins another one; the refusal is all that can be seen of it. */
export const watchLateReads: Middleware = () => next => action => {
  if (isRejected(action) && action.meta.condition) {
    const { queryCacheKey } = action.meta.arg as { queryCacheKey?: string };
    const joined = pendingReads.get(queryCacheKey ?? '');
    if (joined && joined.changesAtStart !== changeCount) joined.isJoinedLate = true;
  }
  return next(action);
};
