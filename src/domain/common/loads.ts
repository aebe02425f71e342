import { convertErrorToLoggerEvent, logger } from '@/services/logger';

/** Whoever asks for the same while it is on its way waits for the same load. */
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

/** Renews what the caller already has. If that fails, whoever asks next tries again. */
export function loadInBackground(load: Promise<unknown>) {
  load.catch(() => {});
}

/** What is stored, however old, is better than a failure. */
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

/** For what can be done without: `otherwise` takes its place. */
export const loadIfPossible = <Result, Otherwise>(
  load: Promise<Result>,
  otherwise: Otherwise,
): Promise<Result | Otherwise> =>
  load.catch((error: unknown) => {
    logger.log(convertErrorToLoggerEvent('loadIfPossible', error));
    return otherwise;
  });

/** What the airline has answered is of use also on a phone that is too full to keep it. Tells whether it is kept. */
export const storeIfPossible = (storing: Promise<void>): Promise<boolean> =>
  storing.then(
    () => true,
    (error: unknown) => {
      logger.log(convertErrorToLoggerEvent('storeIfPossible', error));
      return false;
    },
  );
