import type { Booking, SeatRecords } from '@/model/records';
import {
  checkIfSeatChanged,
  restoreEarlierSeats,
  getSeatFeeOverrides,
  keepSeatsChangedElsewhere,
  planSeatSale,
} from '@/model/seats';
import { noop } from '@/model/utilities';

import { UnsavedChangesLost } from '../bookings/bookingErrors';
import { retrieveInStateBooking } from '../bookings/bookingInState';
import type { ChangedBooking } from '../checkIn/withCheckInBooking';
import { isInCheckIn, saveChangesIfFree } from '../extras/changeExtras';
import type { OpenedSeats } from './restoreSeats';
import { changeSeats, isSameExceptSeats, assignSelectedSeats } from './changeSeats';

interface SeatSale extends OpenedSeats {
  /** With the traveller's choices. */
  records: SeatRecords;
  isChangeFlightFlow: boolean;
}

interface SoldSeats extends ChangedBooking {
  /** Nothing was due, and the booking is saved. Hand it to `returnFromExtras`. */
  isSaved: boolean;
}

/**
 * Gives everybody the seat that was chosen for them, in one step. If that fails, whoever has given up a seat gets it back.
 * Go on from the booking that this answers with: a second attempt does only what is left.
 */
export async function sellSeats(sale: SeatSale): Promise<SoldSeats> {
  try {
    return await sellOnce(sale);
  } catch (failure) {
    // Somebody else has saved the booking meanwhile, and theirs is in state now.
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
    // Those who have lost theirs get them back; the others have got the ones that they wanted.
    const restoreLostSeats = (left: Booking) =>
      assignSelectedSeats(left, restoreEarlierSeats(left, openedRecords, 'inStateUnitKey'));
    // If this fails too, `restoreOpenedSeats` does it later.
    await retrieveInStateBooking().then(restoreLostSeats).catch(noop);
    throw failure;
  }
}
