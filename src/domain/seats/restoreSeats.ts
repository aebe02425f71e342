import { getPassengerKeys } from '@/model/bookings';
import type { Booking, SeatRecords } from '@/model/records';
import { restoreEarlierSeats, getPassengerSeatsFromBooking, hasLostSeat } from '@/model/seats';

import { UnsavedChangesLost } from '../bookings/bookingErrors';
import { getSavedBooking, getSettledBooking } from '../bookings/savedBooking';
import type { ChangedBooking } from '../checkIn/withCheckInBooking';
import { changeSeats, assignSelectedSeats } from './changeSeats';

export interface OpenedSeats {
  /** As it was last read in state. */
  booking: Booking;
  /** As they were when the screen was opened: whoever loses a seat gets back the one that was in state then. */
  openedRecords: SeatRecords;
}

/** After a failed sale, before the screen is left: everybody has the seat that they came with. */
export const restoreOpenedSeats = ({
  booking,
  openedRecords,
}: OpenedSeats): Promise<ChangedBooking> =>
  changeSeats(booking, inState => assignSelectedSeats(inState, openedRecords));

/**
 * Whoever has lost a saved seat to a sale that failed gets it back, if it is still free. Call it before the booking goes on to
 * where it could be paid or saved as it is. It fails only with `UnsavedChangesLost`.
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
