import type { Booking } from '@/model/records';
import { getCheckIn, reduxStore } from '@/state';

import { changeAndRead, withCheckInBooking } from './withCheckInBooking';

/** Lists the requests, in order, that are needed for the booking to contain what was entered on a step. */
export type ListChanges = (booking: Booking) => (() => Promise<unknown>)[];

/**
 * Applies what was entered on a step to the session's booking. Sends nothing if the booking already contains it. The booking is
 * saved at the end of the check-in. Throws `UnsavedChangesLost` if what was entered on earlier steps is lost.
 */
export async function saveStep(listChanges: ListChanges): Promise<void> {
  const { booking: known } = getCheckIn(reduxStore.getState());
  if (known && listChanges(known).length === 0) return;

  await withCheckInBooking(async inState => {
    const { failure } = await changeAndRead(async () => {
      for (const change of listChanges(inState)) await change();
    });
    if (failure) throw failure;
  });
}
