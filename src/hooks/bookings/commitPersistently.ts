import type { Booking } from '@/model/records';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';

import { commitBooking, SavedElsewhere, UnsavedChangesLost } from './ownBooking';

const ATTEMPTS = 2;

/** `commitBooking`, once more when it fails: what the next retrieval would drop has cost the traveller money or time. */
export async function commitPersistently(
  ...request: Parameters<typeof commitBooking>
): Promise<Booking | undefined> {
  for (let attempt = 1; ; attempt++) {
    try {
      return await commitBooking(...request);
    } catch (failure) {
      const isOvertaken =
        failure instanceof UnsavedChangesLost || failure instanceof SavedElsewhere;
      if (isOvertaken || attempt === ATTEMPTS) throw failure;
      logger.log(convertErrorToLoggerEvent('commitBooking', failure));
    }
  }
}
