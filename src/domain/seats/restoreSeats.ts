import { getPassengerKeys } from '@/model/bookings';
import type { Booking, SeatRecords } from '@/model/records';
import { getPassengerSeatsFromBooking, hasLostSeat, restoreEarlierSeats } from '@/model/seats';

import { UnsavedChangesLost } from '../bookings/bookingErrors';
import { getSavedBooking, getSettledBooking } from '../bookings/savedBooking';
import type { ChangedBooking } from '../checkIn/withCheckInBooking';
import { assignSelectedSeats, changeSeats } from './changeSeats';

export interface OpenedSeats {
  /** The session's booking, as last read. */
  booking: Booking;
  /**
   * The seats when the screen was opened. Passengers who lose their seat get back the seat that they had in the session's booking
   * at that time.
   */
  openedRecords: SeatRecords;
}

/**
 * Call this after a failed sale, before the traveller leaves the screen. Moves all passengers back to the seats that they had when
 * the screen was opened.
 */
export const restoreOpenedSeats = ({
  booking,
  openedRecords,
}: OpenedSeats): Promise<ChangedBooking> =>
  changeSeats(booking, inState => assignSelectedSeats(inState, openedRecords));

/**
 * Restores the saved seats that passengers have lost in a failed sale, if possible. Call this before the booking can be paid or
 * saved. Throws only `UnsavedChangesLost`.
 */
export async function restoreSavedSeats(booking: Booking): Promise<Booking> {
  const savedBooking = getSavedBooking(booking.recordLocator);
  if (!savedBooking || !hasLostSeat(booking, savedBooking)) return booking;
  const records = getPassengerSeatsFromBooking({
    booking,
    savedBooking,
    settledBooking: getSettledBooking(booking.recordLocator) ?? savedBooking,
    seatMaps: [],
    passengerKeys: getPassengerKeys(booking),
  });
  const savedSeats = restoreEarlierSeats(booking, records, 'committedUnitKey');
  try {
    const restored = await changeSeats(booking, inState =>
      assignSelectedSeats(inState, savedSeats),
    );
    return restored.booking;
  } catch (failure) {
    if (failure instanceof UnsavedChangesLost) throw failure;
    return booking;
  }
}
