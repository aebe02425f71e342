import { SeatAssignmentMode } from '@/graphql';
import type { Booking, SeatRecords } from '@/model/records';
import { getSeatFeeOverrides, planSeatSale, omitSeats } from '@/model/seats';

import { UnsavedChangesLost } from '../bookings/bookingErrors';
import { retrieveInStateBooking } from '../bookings/bookingInState';
import { hasSameContents } from '../bookings/compareBookings';
import { changeExtras } from '../extras/changeExtras';
import { deleteAndSellSeats, overrideFees } from './seatRequests';

/** `changeExtras` for seats: it goes on also from an earlier sale that had worked although its answer was lost. */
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
 * For the booking of `UnsavedChangesLost`: whether it is the known one but for the seats and what they cost. Then it may tell
 * of this traveller's own sale, whose answer was lost.
 */
export const isSameExceptSeats = (booking: Booking, known: Booking): boolean =>
  hasSameContents(omitSeats(booking), omitSeats(known));

/**
 * Part of a step: moves everybody to the seat that `records` tell as selected, at the right price. Resolves to the booking as
 * it is in state then.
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
