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
 * Runs a step of `withExpectedBooking` with the booking of the check-in under way.
 *
 * Throws `UnsavedChangesLost` if what was entered is lost, or if a selected passenger is no longer in the booking. Then call
 * `returnToFirstStep`: the steps are filled with what was entered. If the booking has changed but nothing is lost, the step runs
 * with the new booking.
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
    // If an earlier change has taken effect although its request failed, the session's booking has unsaved changes. If the booking
    // was retrieved again, it has none.
    const isOwnChange = checkIn.isChangeInDoubt && !isSameExceptPayments(booking, saved);
    if (!isOwnChange) reduxStore.dispatch(checkInSaved(saved));
    reduxStore.dispatch(checkInBookingRead(booking));
    if ((canLoseChanges && !isOwnChange) || hasSelectedPassengerLeft(checkIn)) throw failure;
    return doStep(booking);
  }
}

export interface ChangedBooking {
  /** The session's booking after the change. The caller continues with it. */
  booking: Booking;
  /** Set if the change has failed. Part of it may have taken effect nevertheless, as `booking` shows. */
  failure?: unknown;
}

/** Changes the session's booking, and then reads it even if the change has failed. Call this in a step of `withCheckInBooking`. */
export async function changeAndRead(change: () => Promise<unknown>): Promise<ChangedBooking> {
  const outcome = await change().then(
    () => ({}),
    (failure: unknown) => ({ failure }),
  );
  const booking = await fetchCheckInBooking();
  // A failed change may still take effect later.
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

/**
 * `fetchCheckInBooking` for a booking without unsaved changes. Also stores it, because the stored booking determines whose
 * boarding passes are shown offline.
 */
export async function fetchSavedCheckInBooking(): Promise<Booking> {
  const load = Cache.beginLoad();
  const booking = await fetchCheckInBooking();
  await storeBooking({ load, booking });
  return booking;
}

/** Whether the booking of the check-in has unsaved changes, including seats and bags. */
export function hasUnsavedCheckInChanges(): boolean {
  const { booking, bookingSnapshot } = getCheckIn(reduxStore.getState());
  if (!booking || !bookingSnapshot) return false;
  return !hasSameContents(booking, bookingSnapshot.committedSnapshot);
}

/**
 * Whether the traveller would lose anything by leaving. Also true if the session's booking has already lost entries, because the
 * app still has them and fills the steps with them.
 */
export const isExitConfirmationNeeded = (): boolean =>
  hasUnsavedCheckInChanges() || hasUnsavedSteps(getCheckIn(reduxStore.getState()));

/**
 * Whether a selected passenger is no longer in the booking. The check-in then has to start again, because its steps refer to
 * passengers by index.
 */
export const hasSelectedPassengerLeft = ({
  selectedPaxKeys,
}: ReturnType<typeof getCheckIn>): boolean =>
  getCheckIn(reduxStore.getState()).selectedPaxKeys.length < selectedPaxKeys.length;

/**
 * Call this after waiting for something. Throws if the check-in has ended meanwhile, for example because the traveller has
 * pressed a notification or signed out.
 */
export function requireOngoingCheckIn({ knowledge }: ReturnType<typeof getCheckIn>): void {
  const isUnderWay = getCheckIn(reduxStore.getState()).knowledge === knowledge;
  if (!isUnderWay) throw new Error('The check-in is over');
}
