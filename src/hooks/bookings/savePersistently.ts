import { sleep } from '@/model/utilities';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';

import { BookingRefused } from './bookingErrors';

const ATTEMPTS = 2;
/** By then the reason for a refusal may have passed. */
const PAUSE_MS = 1000;

/**
 * Saves a booking, and tries it once more when that fails: what the next retrieval would drop has cost the traveller money or
 * time.
 *
 * The airline refuses whoever has been overtaken by somebody else's save. It does not have to say that this is the reason, so a
 * second refusal always counts as that, and `afterRefusal` says whose changes win:
 * - once money has moved, the traveller's (`saveOverOthers`): it would be lost otherwise;
 * - until then, theirs (`takeTheirs`).
 */
export async function savePersistently<Saved>(
  save: () => Promise<Saved>,
  afterRefusal: () => Promise<Saved>,
): Promise<Saved> {
  for (let attempt = 1; ; attempt++) {
    try {
      return await save();
    } catch (failure) {
      const isRefused = failure instanceof BookingRefused;
      if (attempt === ATTEMPTS && !isRefused) throw failure;
      logger.log(convertErrorToLoggerEvent('savePersistently', failure));
      if (attempt === ATTEMPTS) return afterRefusal();
      if (isRefused) await sleep(PAUSE_MS);
    }
  }
}
