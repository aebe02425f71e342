import { sleep } from '@/model/utilities';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';

import { BookingRefused } from './bookingErrors';

/** By then the reason for a refusal may have passed. */
const PAUSE_MS = 1000;

/**
 * Saves a booking, and tries it once more when that fails: what the next retrieval would drop has cost the traveller money or
 * time.
 *
 * The airline refuses whoever has been overtaken by somebody else's save. It does not have to say that this is the reason, so a
 * second refusal always counts as that, and `afterRefusals` says whose changes win:
 * - once money has moved, the traveller's (`overwriteSavedBooking`): it would be lost otherwise;
 * - until then, theirs (`adoptSavedBooking`).
 */
export async function saveWithRetry<Saved>(
  save: () => Promise<Saved>,
  afterRefusals: () => Promise<Saved>,
): Promise<Saved> {
  let failures = 0;
  let refusals = 0;
  for (;;) {
    try {
      return await save();
    } catch (failure) {
      failures += 1;
      if (failure instanceof BookingRefused) refusals += 1;
      else if (failures > 1) throw failure;
      logger.log(convertErrorToLoggerEvent('savePersistently', failure));
      if (refusals > 1) return afterRefusals();
      if (refusals > 0) await sleep(PAUSE_MS);
    }
  }
}
