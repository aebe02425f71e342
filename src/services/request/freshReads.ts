import { isRejected, type Middleware } from '@reduxjs/toolkit';

interface PendingRead {
  changesAtStart: number;
  isJoinedLate: boolean;
}

let changeCount = 0;
const pendingReads = new Map<string, PendingRead>();

/** Call this after anything that may change the airline's responses. */
export function markReadsOutdated() {
  changeCount += 1;
}

export function getChangeCount(): number {
  return changeCount;
}

/**
 * Equal reads share one request. If a read joins after a change, the pending response may be outdated. The request is then sent
 * again for all callers, once the first one has ended.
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

/**
 * Notices reads that join a pending one after a change. RTK Query rejects the action of a joining read, and there is no other
 * sign of it.
 */
export const watchLateReads: Middleware = () => next => action => {
  if (isRejected(action) && action.meta.condition) {
    const { queryCacheKey } = action.meta.arg as { queryCacheKey?: string };
    const joined = pendingReads.get(queryCacheKey ?? '');
    if (joined && joined.changesAtStart !== changeCount) joined.isJoinedLate = true;
  }
  return next(action);
};
