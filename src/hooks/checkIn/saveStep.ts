import type { Booking } from '@/model/records';
import { getCheckIn, reduxStore } from '@/state';

import { readCheckInBooking, withCheckInBooking } from './withCheckInBooking';

/** What to ask of the airline, one after the other, so that a booking has all that was entered on a step. */
export type ListChanges = (booking: Booking) => (() => Promise<unknown>)[];

/**
 * Changes the booking in state by what was entered on a step, if it is not so already. The check-in keeps the booking as it
 * is then; it is saved at the end.
 */
export async function saveStep(listChanges: ListChanges): Promise<void> {
  const { booking: known } = getCheckIn(reduxStore.getState());
  if (known && listChanges(known).length === 0) return;

  await withCheckInBooking(async own => {
    const changeAll = async () => {
      for (const change of listChanges(own)) await change();
    };
    const [changing] = await Promise.allSettled([changeAll()]);
    await readCheckInBooking();
    if (changing.status === 'rejected') throw changing.reason;
  });
}
