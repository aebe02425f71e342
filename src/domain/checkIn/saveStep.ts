import type { Booking } from '@/model/records';
import { getCheckIn, reduxStore } from '@/state';

import { changeAndRead, withCheckInBooking } from './withCheckInBooking';

/** What to ask of the airline, one after the other, so that a booking has all that was entered on a step. */
export type ListChanges = (booking: Booking) => (() => Promise<unknown>)[];

/**
 * Changes the booking in state by what was entered on a step, if it is not so already. The check-in keeps the booking as it
 * is then; it is saved at the end.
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
