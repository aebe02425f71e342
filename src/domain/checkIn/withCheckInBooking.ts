import { Cache } from '@/cache';
import type { RoleCode } from '@/model/enumerations';
import type { Booking } from '@/model/records';
import {
  checkInBookingRead,
  checkInChangeInDoubt,
  checkInSaved,
  getCheckIn,
  hasUnsavedSteps,
  reduxStore,
} from '@/state';

import { UnsavedChangesLost } from '../bookings/bookingErrors';
import { retrieveInStateBooking } from '../bookings/bookingInState';
import { hasSameContents, isSameExceptPayments } from '../bookings/compareBookings';
import { withExpectedBooking } from '../bookings/withExpectedBooking';
import { storeBooking } from '../bookings/storedBookings';
import { getSavedBooking } from '../bookings/savedBooking';

/**
 * Does a step of `withExpectedBooking` with the booking of the check-in under way. If what was entered is lost, this fails with
 * `UnsavedChangesLost`: then begin again with the first step, which is filled in as it was. If nothing can be lost yet, the
 * step is done with the booking as it has become, unless somebody who was selected has left it.
 */
export async function withCheckInBooking<Result>(
  step: (booking: Booking) => Promise<Result>,
  roleCode?: RoleCode,
): Promise<Result> {
  const checkIn = getCheckIn(reduxStore.getState());
  if (!checkIn.booking) throw new Error('There is no check-in');
  const canLoseChanges = hasUnsavedCheckInChanges();
  const doStep = (booking: Booking) =>
    withExpectedBooking(
      booking,
      inState => {
        requireOngoingCheckIn(checkIn);
        return step(inState);
      },
      roleCode,
    );
  try {
    return await doStep(checkIn.booking);
  } catch (failure) {
    if (!(failure instanceof UnsavedChangesLost)) throw failure;
    const { booking } = failure;
    const saved = getSavedBooking(booking.recordLocator) ?? booking;
    // Whatever else has happened to it, nothing unsaved would be left.
    const isOwnChange = checkIn.isChangeInDoubt && !isSameExceptPayments(booking, saved);
    if (!isOwnChange) reduxStore.dispatch(checkInSaved(saved));
    reduxStore.dispatch(checkInBookingRead(booking));
    if ((canLoseChanges && !isOwnChange) || hasSelectedPassengerLeft(checkIn)) throw failure;
    return doStep(booking);
  }
}

export interface ChangedBooking {
  /** As it is in state after the change. Whoever has made it goes on from there. */
  booking: Booking;
  /** Some of the change may be done nevertheless: the booking tells. */
  failure?: unknown;
}

/** Changes the booking in state, as part of a step, and reads it afterwards, whatever became of the change. */
export async function changeAndRead(change: () => Promise<unknown>): Promise<ChangedBooking> {
  const outcome = await change().then(
    () => ({}),
    (failure: unknown) => ({ failure }),
  );
  const booking = await fetchCheckInBooking();
  // The airline may still be at work on it.
  if ('failure' in outcome) reduxStore.dispatch(checkInChangeInDoubt());
  return { booking, ...outcome };
}

export async function fetchCheckInBooking(): Promise<Booking> {
  try {
    const booking = await retrieveInStateBooking().catch(retrieveInStateBooking);
    reduxStore.dispatch(checkInBookingRead(booking));
    return booking;
  } catch (failure) {
    reduxStore.dispatch(checkInChangeInDoubt());
    throw failure;
  }
}

/** The same once everything is saved. The phone keeps it: without a network it tells whose pass is shown. */
export async function fetchSavedCheckInBooking(): Promise<Booking> {
  const load = Cache.beginLoad();
  const booking = await fetchCheckInBooking();
  await storeBooking({ load, booking });
  return booking;
}

/** Whether the check-in under way, or the traveller in its seats and bags, has changed what nobody has saved yet. */
export function hasUnsavedCheckInChanges(): boolean {
  const { booking, bookingSnapshot } = getCheckIn(reduxStore.getState());
  if (!booking || !bookingSnapshot) return false;
  return !hasSameContents(booking, bookingSnapshot.committedSnapshot);
}

/** Whether leaving costs the traveller anything: also what is lost already, and would fill the steps again. */
export const isExitConfirmationNeeded = (): boolean =>
  hasUnsavedCheckInChanges() || hasUnsavedSteps(getCheckIn(reduxStore.getState()));

/** Whether somebody who was selected is no longer in the booking. The steps, which count passengers, are other ones then. */
export const hasSelectedPassengerLeft = ({
  selectedPaxKeys,
}: ReturnType<typeof getCheckIn>): boolean =>
  getCheckIn(reduxStore.getState()).selectedPaxKeys.length < selectedPaxKeys.length;

/** For work that waits: meanwhile a pressed notice, or a sign-out, may have ended the check-in that began it. */
export function requireOngoingCheckIn({ knowledge }: ReturnType<typeof getCheckIn>): void {
  const isUnderWay = getCheckIn(reduxStore.getState()).knowledge === knowledge;
  if (!isUnderWay) throw new Error('The check-in is over');
}
