import type { Booking, SeatRecords } from '@/model/records';
import {
  checkIfSeatChanged,
  getSeatFeeOverrides,
  keepSeatsChangedElsewhere,
  planSeatSale,
  restoreEarlierSeats,
} from '@/model/seats';
import { noop } from '@/model/utilities';

import { UnsavedChangesLost } from '../bookings/bookingErrors';
import { retrieveInStateBooking } from '../bookings/bookingInState';
import type { ChangedBooking } from '../checkIn/withCheckInBooking';
import { isInCheckIn, saveChangesIfFree } from '../extras/changeExtras';
import { assignSelectedSeats, changeSeats, isSameExceptSeats } from './changeSeats';
import type { OpenedSeats } from './restoreSeats';

interface SeatSale extends OpenedSeats {
  /** Contains the traveller's choices. */
  records: SeatRecords;
  isChangeFlightFlow: boolean;
}

interface SoldSeats extends ChangedBooking {
  /** Whether the booking was saved with the new seats, because they cost nothing. Pass this to `returnFromExtras`. */
  isSaved: boolean;
}

/**
 * Moves all passengers to the seats that were chosen for them, in one step. If that fails, passengers who have lost their seat
 * get it back, if possible. Continue with the returned booking: a second attempt then does only what is left.
 */
export async function sellSeats(sale: SeatSale): Promise<SoldSeats> {
  try {
    return await sellOnce(sale);
  } catch (failure) {
    // Another device may have saved the booking first. The session then has that version, so sell the seats once more.
    const isOnlySaleLost =
      failure instanceof UnsavedChangesLost && isSameExceptSeats(failure.booking, sale.booking);
    if (!isOnlySaleLost) throw failure;
    const { booking } = failure;
    return sellOnce({
      ...sale,
      booking,
      records: keepSeatsChangedElsewhere(booking, sale.records),
    });
  }
}

async function sellOnce(sale: SeatSale): Promise<SoldSeats> {
  const { booking, records, isChangeFlightFlow } = sale;
  const isToBeSaved = !isInCheckIn() && !isChangeFlightFlow && checkIfSeatChanged(records);
  if (!isToBeSaved && isSaleComplete(sale)) return { booking, isSaved: false };

  let isSaved = false;
  const changed = await changeSeats(booking, async inState => {
    const sold = await assignOrRestoreSeats(inState, sale);
    if (isToBeSaved) isSaved = (await saveChangesIfFree(sold)) !== undefined;
  });
  if (changed.failure instanceof UnsavedChangesLost) throw changed.failure;
  return { ...changed, isSaved };
}

const isSaleComplete = (sale: SeatSale) =>
  planSeatSale(sale.booking, sale.records).length === 0 && getSeatFeeOverrides(sale).length === 0;

async function assignOrRestoreSeats(inState: Booking, sale: SeatSale): Promise<Booking> {
  const { records, openedRecords } = sale;
  try {
    return await assignSelectedSeats(inState, records);
  } catch (failure) {
    // Passengers who have lost their seat get it back. All other passengers keep the seat that they have now, unless it is the lost
    // seat of another passenger.
    const restoreLostSeats = (left: Booking) =>
      assignSelectedSeats(left, restoreEarlierSeats(left, openedRecords, 'inStateUnitKey'));
    // If this fails too, `restoreOpenedSeats` restores the seats later.
    await retrieveInStateBooking().then(restoreLostSeats).catch(noop);
    throw failure;
  }
}
