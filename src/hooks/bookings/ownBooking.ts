import type { RoleCode } from '@/model/enumerations';
import type { Booking } from '@/model/records';

import { renewRole, setRoleAsync } from '../businessRules/roles';
import { PaymentPending, UnsavedChangesLost } from './bookingErrors';
import { findInStateBooking, nameBooking, putInState } from './bookingInState';
import { hasSameContents, hasSameFlights } from './compareBookings';
import { moveAllMoneyOn } from './moneyOnItsWay';
import { getSavedBooking, isInStateOutdated } from './savedBooking';
import { inTurn } from './turns';

/**
 * Does a step of a flow that changes, prices, pays or saves the booking in state. `own` is that booking as the flow last
 * read it. The step begins with it in state, gets it as it was just read, and acts in the given role, or else in the one that
 * was set last. If the booking is no longer the same, the step is not done, and `UnsavedChangesLost` is thrown.
 *
 * Until the step has ended, all other steps and retrievals wait. So a payment and its commit belong in one step, and a
 * step must neither contain another one nor retrieve a booking.
 */
export const withOwnBooking = <Result>(
  own: Booking,
  step: (inState: Booking) => Promise<Result>,
  roleCode?: RoleCode,
): Promise<Result> =>
  inTurn(async () => {
    const isStillBeingPaid = await moveAllMoneyOn(sent => sent.recordLocator === own.recordLocator);
    if (isStillBeingPaid) throw new PaymentPending();
    const inState = await bringBack(own, roleCode);
    if (!hasSameContents(inState, own)) throw new UnsavedChangesLost(inState);
    return step(inState);
  });

/** For a read about a booking that has to be in state, whatever has become of it meanwhile. */
export const withBookingInState = <Result>(
  own: Booking,
  read: () => Promise<Result>,
): Promise<Result> =>
  inTurn(async () => {
    await bringBack(own);
    return read();
  });

/** Retrieves a flow's booking unless it is still in state, and sees to the role. Answers with the booking as it is then. */
async function bringBack(own: Booking, roleCode?: RoleCode): Promise<Booking> {
  const [inState] = await Promise.all([
    findInStateBooking(),
    roleCode === undefined ? undefined : setRoleAsync(roleCode),
  ]);
  const isStillThere =
    inState &&
    !isInStateOutdated() &&
    // After a lost answer nobody knows what of it is saved.
    getSavedBooking(own.recordLocator) !== undefined &&
    (inState.recordLocator ?? '') === (own.recordLocator ?? '') &&
    // Flights that were changed, and not confirmed, must not be saved with the next seat.
    hasSameFlights(inState, own);
  const booking = isStillThere ? inState : await putInState(nameBooking(own));
  // The token may be a new one: the former has timed out, or holds money on its way.
  await renewRole();
  return booking;
}

/** The booking in state with its unsaved changes, unless it is no longer the named one. */
export const readOwnBooking = (recordLocator: string): Promise<Booking | undefined> =>
  inTurn(async () => {
    const inState = await findInStateBooking();
    return inState?.recordLocator === recordLocator ? inState : undefined;
  });
