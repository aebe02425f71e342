import { convertErrorToLoggerEvent, logger } from '@/services/logger';

/** Concurrent calls with the same arguments share one load. */
export function shareLoads<Keys extends string[], Result>(
  load: (...keys: Keys) => Promise<Result>,
): (...keys: Keys) => Promise<Result> {
  const pendingLoads = new Map<string, Promise<Result>>();
  return (...keys) => {
    const key = keys.join();
    const result = pendingLoads.get(key) ?? load(...keys).finally(() => pendingLoads.delete(key));
    pendingLoads.set(key, result);
    return result;
  };
}

/** For loads that the caller does not wait for. Failures are ignored, because the data is loaded again when it is needed. */
export function loadInBackground(load: Promise<unknown>) {
  load.catch(() => {});
}

/** If the load fails, resolves to the stored value, however old that is. If nothing is stored either, throws the load's error. */
export async function loadOrUseStored<Result>(
  load: Promise<Result>,
  stored: Result | undefined,
): Promise<Result> {
  try {
    return await load;
  } catch (error) {
    if (stored === undefined) throw error;
    return stored;
  }
}

/** For data that the caller can do without. Resolves to `otherwise` if the load fails. */
export const loadIfPossible = <Result, Otherwise>(
  load: Promise<Result>,
  otherwise: Otherwise,
): Promise<Result | Otherwise> =>
  load.catch((error: unknown) => {
    logger.log(convertErrorToLoggerEvent('loadIfPossible', error));
    return otherwise;
  });

/** Resolves to false instead of throwing: a response is useful even if the phone is too full to store it. */
export const storeIfPossible = (storing: Promise<void>): Promise<boolean> =>
  storing.then(
    () => true,
    (error: unknown) => {
      logger.log(convertErrorToLoggerEvent('storeIfPossible', error));
      return false;
    },
  );
