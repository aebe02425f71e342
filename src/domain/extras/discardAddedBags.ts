import { getBagKeysToRemove } from '@/model/bags';
import type { Booking } from '@/model/records';

import { UnsavedChangesLost } from '../bookings/bookingErrors';
import type { ChangedBooking } from '../checkIn/withCheckInBooking';
import { changeExtras, isInCheckIn } from './changeExtras';
import { getSavedSnapshot } from './journeyBags';
import { synchronizeWithServerAsync } from './ssrChanges';

/**
 * Removes the bags that were added on all journeys since the booking was saved, except those of a bundle. If the session's booking
 * is no longer as expected, the bags are removed from the current booking without an error, because a traveller who leaves without
 * saving needs no message about lost bags. During a check-in, this throws `UnsavedChangesLost` instead.
 */
export async function discardAddedBags(expectedBooking: Booking): Promise<ChangedBooking> {
  try {
    return await changeExtras(expectedBooking, removeAddedBags);
  } catch (failure) {
    // During a check-in, other entries are lost with the bags, so the traveller has to know.
    if (isInCheckIn() || !(failure instanceof UnsavedChangesLost)) throw failure;
    return changeExtras(failure.booking, removeAddedBags);
  }
}

function removeAddedBags(booking: Booking) {
  const toRemove = getBagKeysToRemove(booking, getSavedSnapshot(booking));
  return synchronizeWithServerAsync({ toAdd: [], toRemove });
}
