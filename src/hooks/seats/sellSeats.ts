import { SeatAssignmentMode } from '@/graphql';
import { getPassengerKeys } from '@/model/questions';
import type { Booking, SeatRecords } from '@/model/records';
import {
  checkIfSeatChanged,
  chooseEarlierSeats,
  getPassengerSeatsFromBooking,
  getSeatFeeOverrides,
  hasLostSeat,
  keepForeignSeats,
  planSeatSale,
  withoutSeats,
} from '@/model/seats';
import { noop } from '@/model/utilities';

import { UnsavedChangesLost } from '../bookings/bookingErrors';
import { overrideFees, retrieveInStateBooking } from '../bookings/bookingInState';
import { hasSameContents } from '../bookings/compareBookings';
import { getSavedBooking } from '../bookings/savedBooking';
import type { ChangedBooking } from '../checkIn/withCheckInBooking';
import { changeExtras, isInCheckIn, saveWhatIsFree } from '../extras/changeExtras';
import { deleteAndSellSeats } from './seatRequests';

interface SeatVisit {
  /** As it was last read in state. */
  booking: Booking;
  /** As it was last saved, with the seats that are paid for. */
  savedBooking: Booking;
  /** As they were when the screen was opened: whoever loses a seat gets back the one that was in state then. */
  openedRecords: SeatRecords;
}

interface SeatSale extends SeatVisit {
  /** With the traveller's choices. */
  records: SeatRecords;
  isChangeFlightFlow: boolean;
}

export interface SoldSeats extends ChangedBooking {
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
      failure instanceof UnsavedChangesLost && doOnlySeatsDiffer(failure.booking, sale.booking);
    if (!isOnlySaleLost) throw failure;
    const { booking } = failure;
    return sellOnce({ ...sale, booking, records: keepForeignSeats(booking, sale.records) });
  }
}

async function sellOnce(sale: SeatSale): Promise<SoldSeats> {
  const { booking, records, isChangeFlightFlow } = sale;
  const isToBeSaved = !isInCheckIn() && !isChangeFlightFlow && checkIfSeatChanged(records);
  if (!isToBeSaved && isEverybodySeated(sale)) return { booking, isSaved: false };

  let isSaved = false;
  const changed = await changeSeats(booking, async inState => {
    const sold = await takeSeats(inState, sale).catch(async (failure: unknown) => {
      // If this fails too, `giveSeatsBack` does it later.
      await retrieveInStateBooking()
        .then(left => takeEarlierSeats(left, sale))
        .catch(noop);
      throw failure;
    });
    if (isToBeSaved) isSaved = (await saveWhatIsFree(sold)) !== undefined;
  });
  if (changed.failure instanceof UnsavedChangesLost) throw changed.failure;
  return { ...changed, isSaved };
}

const isEverybodySeated = (sale: SeatSale) =>
  planSeatSale(sale.booking, sale.records).length === 0 && getSeatFeeOverrides(sale).length === 0;

/** After a failed sale, before the screen is left: everybody has the seat that they came with. */
export const giveSeatsBack = (visit: SeatVisit): Promise<ChangedBooking> =>
  changeSeats(visit.booking, inState =>
    takeSeats(inState, { savedBooking: visit.savedBooking, records: visit.openedRecords }),
  );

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
    seatMaps: [],
    passengerKeys: getPassengerKeys(booking),
  });
  const savedSeats = chooseEarlierSeats(booking, records, 'committedUnitKey');
  const restoring = changeSeats(booking, inState =>
    takeSeats(inState, { savedBooking, records: savedSeats }),
  );
  return restoring.then(
    changed => changed.booking,
    (failure: unknown) => {
      if (failure instanceof UnsavedChangesLost) throw failure;
      return booking;
    },
  );
}

/** Goes on also from a sale that was done although its answer was lost. */
async function changeSeats(...[known, change]: Parameters<typeof changeExtras>) {
  try {
    return await changeExtras(known, change);
  } catch (failure) {
    const isOwnSale =
      failure instanceof UnsavedChangesLost && doOnlySeatsDiffer(failure.booking, known);
    if (!isOwnSale) throw failure;
    return changeExtras(failure.booking, change);
  }
}

/** Only of those who have lost theirs: the others have got the ones that they wanted. */
const takeEarlierSeats = (inState: Booking, { savedBooking, openedRecords }: SeatVisit) =>
  takeSeats(inState, {
    savedBooking,
    records: chooseEarlierSeats(inState, openedRecords, 'inStateUnitKey'),
  });

/** Resolves to the booking as it is in state then. */
async function takeSeats(
  inState: Booking,
  { savedBooking, records }: Pick<SeatSale, 'savedBooking' | 'records'>,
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
  const overrides = getSeatFeeOverrides({ booking, savedBooking, records });
  if (overrides.length === 0) return booking;
  await overrideFees({
    feeRequests: overrides.map(override => ({ ...override, collectedCurrencyCode })),
  });
  return retrieveInStateBooking();
}

/**
 * For the booking of `UnsavedChangesLost`: whether it is the known one but for the seats and what they cost. Then it may tell
 * of this traveller's own sale, whose answer was lost.
 */
export const doOnlySeatsDiffer = (booking: Booking, known: Booking): boolean =>
  hasSameContents(withoutSeats(booking), withoutSeats(known));
