import type { RoleCode } from '@/model/enumerations';
import type { Booking } from '@/model/records';

import { restoreRole, setRoleAsync } from '../businessRules/roles';
import { PaymentPending, UnsavedChangesLost } from './bookingErrors';
import { findInStateBooking, buildRetrieval, retrieveIntoSession } from './bookingInState';
import { hasSameContents, hasSameFlights } from './compareBookings';
import { resumePendingTransfers } from './pendingTransfers';
import { getSavedBooking, isInStateBookingOutdated } from './savedBooking';
import { runExclusively } from './runExclusively';

/**
 * Does a step of a flow that changes, prices, pays or saves the booking in state. `expectedBooking` is as the flow last
 * read it. The step begins with it in state, gets it as it was just read, and acts in the given role, or else in the one that
 * was set last. If the booking is no longer the same, the step is not done, and `UnsavedChangesLost` is thrown.
 *
 * Until the step has ended, all other steps and retrievals wait. So a payment and its commit belong in one step, and a
 * step must neither contain another one nor retrieve a booking.
 */
export const withExpectedBooking = <Result>(
  expectedBooking: Booking,
  step: (inState: Booking) => Promise<Result>,
  roleCode?: RoleCode,
): Promise<Result> =>
  runExclusively(async () => {
    const isStillBeingPaid = await resumePendingTransfers(
      sent => sent.recordLocator === expectedBooking.recordLocator,
    );
    if (isStillBeingPaid) throw new PaymentPending();
    const inState = await ensureInState(expectedBooking, roleCode);
    if (!hasSameContents(inState, expectedBooking)) throw new UnsavedChangesLost(inState);
    return step(inState);
  });

/** For a read about a booking that has to be in state, whatever has become of it meanwhile. */
export const withBookingInState = <Result>(
  expectedBooking: Booking,
  load: () => Promise<Result>,
): Promise<Result> =>
  runExclusively(async () => {
    await ensureInState(expectedBooking);
    return load();
  });

/** Retrieves a flow's booking unless it is still in state, and sees to the role. Answers with the booking as it is then. */
async function ensureInState(expectedBooking: Booking, roleCode?: RoleCode): Promise<Booking> {
  const [inState] = await Promise.all([
    findInStateBooking(),
    roleCode === undefined ? undefined : setRoleAsync(roleCode),
  ]);
  const isStillThere =
    inState &&
    !isInStateBookingOutdated() &&
    // After a lost answer nobody knows what of it is saved.
    getSavedBooking(expectedBooking.recordLocator) !== undefined &&
    (inState.recordLocator ?? '') === (expectedBooking.recordLocator ?? '') &&
    // Flights that were changed, and not confirmed, must not be saved with the next seat.
    hasSameFlights(inState, expectedBooking);
  const booking = isStillThere
    ? inState
    : await retrieveIntoSession(buildRetrieval(expectedBooking));
  // The token may be a new one: the former has timed out, or holds money on its way.
  await restoreRole();
  return booking;
}

/** The booking in state with its unsaved changes, unless it is no longer the named one. */
export const findBookingIfInState = (recordLocator: string): Promise<Booking | undefined> =>
  runExclusively(async () => {
    const inState = await findInStateBooking();
    return inState?.recordLocator === recordLocator ? inState : undefined;
  });
