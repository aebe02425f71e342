import { getBagKeysToRemove } from '@/model/bags';
import type { Booking } from '@/model/records';

import { UnsavedChangesLost } from '../bookings/bookingErrors';
import type { ChangedBooking } from '../checkIn/withCheckInBooking';
import { changeExtras, isInCheckIn } from './changeExtras';
import { getSavedSnapshot } from './journeyBags';
import { synchronizeWithServerAsync } from './ssrChanges';

/**
 * Takes off what was added on all journeys since the booking was saved, except what belongs to a bundle. If it is no longer
 * the same booking in state, that one is rid of them: whoever leaves without saving need not hear that bags are lost.
 */
export async function discardAddedBags(expectedBooking: Booking): Promise<ChangedBooking> {
  try {
    return await changeExtras(expectedBooking, removeAddedBags);
  } catch (failure) {
    // In a check-in, more than bags is lost then.
    if (isInCheckIn() || !(failure instanceof UnsavedChangesLost)) throw failure;
    return changeExtras(failure.booking, removeAddedBags);
  }
}

function removeAddedBags(booking: Booking) {
  const toRemove = getBagKeysToRemove(booking, getSavedSnapshot(booking));
  return synchronizeWithServerAsync({ toAdd: [], toRemove });
}
