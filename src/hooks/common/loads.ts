import { convertErrorToLoggerEvent, logger } from '@/services/logger';

/** Whoever asks for the same while it is on its way waits for the same load. */
export function shareLoads<Keys extends string[], Answer>(
  load: (...keys: Keys) => Promise<Answer>,
): (...keys: Keys) => Promise<Answer> {
  const underWay = new Map<string, Promise<Answer>>();
  return (...keys) => {
    const name = keys.join();
    const answer = underWay.get(name) ?? load(...keys).finally(() => underWay.delete(name));
    underWay.set(name, answer);
    return answer;
  };
}

/** Renews what the caller already has. If that fails, whoever asks next tries again. */
export function loadBehind(load: Promise<unknown>) {
  load.catch(() => {});
}

/** What is stored, however old, is better than a failure. */
export async function loadOrKeep<Answer>(
  load: Promise<Answer>,
  stored: Answer | undefined,
): Promise<Answer> {
  try {
    return await load;
  } catch (error) {
    if (stored === undefined) throw error;
    return stored;
  }
}

/** For what can be done without: `otherwise` takes its place. */
export const loadIfPossible = <Answer, Otherwise>(
  load: Promise<Answer>,
  otherwise: Otherwise,
): Promise<Answer | Otherwise> =>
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
