import { SeatAssignmentMode } from '@/graphql';
import type { Booking, SeatRecords } from '@/model/records';
import { getSeatFeeOverrides, omitSeats, planSeatSale } from '@/model/seats';

import { UnsavedChangesLost } from '../bookings/bookingErrors';
import { retrieveInStateBooking } from '../bookings/bookingInState';
import { hasSameContents } from '../bookings/compareBookings';
import { changeExtras } from '../extras/changeExtras';
import { deleteAndSellSeats, overrideFees } from './seatRequests';

/** `changeExtras` for seats. If an earlier sale was successful although its response was lost, this continues from its result. */
export async function changeSeats(...[known, change]: Parameters<typeof changeExtras>) {
  try {
    return await changeExtras(known, change);
  } catch (failure) {
    const isOwnSale =
      failure instanceof UnsavedChangesLost && isSameExceptSeats(failure.booking, known);
    if (!isOwnSale) throw failure;
    return changeExtras(failure.booking, change);
  }
}

/**
 * Whether two versions of a booking are the same except for seats and their price. If this is true for the booking of an
 * `UnsavedChangesLost`, the difference may be the traveller's own sale, whose response was lost.
 */
export const isSameExceptSeats = (booking: Booking, known: Booking): boolean =>
  hasSameContents(omitSeats(booking), omitSeats(known));

/**
 * Moves all passengers to the seats that are selected in `records`, at the right price. Call this in a step of
 * `withExpectedBooking`. Resolves to the session's booking afterwards.
 */
export async function assignSelectedSeats(
  inState: Booking,
  records: SeatRecords,
): Promise<Booking> {
  const { currencyCode: collectedCurrencyCode = '' } = inState;
  const plan = planSeatSale(inState, records);
  for (const { journeyKey, toDelete, toSell, toWaive } of plan) {
    const request = {
      collectedCurrencyCode,
      seatAssignmentMode: SeatAssignmentMode.PreSeatAssignment,
      journeyKey,
    };
    await deleteAndSellSeats(toSell, toDelete, request);
    await deleteAndSellSeats(toWaive, {}, { ...request, waiveFee: true });
  }

  const booking = plan.length > 0 ? await retrieveInStateBooking() : inState;
  const overrides = getSeatFeeOverrides({ booking, records });
  if (overrides.length === 0) return booking;
  await overrideFees({
    feeRequests: overrides.map(override => ({ ...override, collectedCurrencyCode })),
  });
  return retrieveInStateBooking();
}
