import { useState } from 'react';

import { isInCheckIn, returnFromExtras } from '@/domain/extras';
import { restoreOpenedSeats, sellSeats } from '@/domain/seats';
import { goBack } from '@/state';

import { type ExtrasFrame, pauseToRead } from '../frame';
import { SeatSelectionModal } from './seatSelectionModal';
import type { SeatSelectionState } from './useSeatSelectionState';

/** Leaves the screen, with the selected seats or with those from before the visit. */
export function useSeatSale(
  { selection, openedRecords, resetToBooking }: SeatSelectionState,
  { setModal, runWithLoading }: ExtrasFrame<SeatSelectionModal>,
  isChangeFlightFlow: boolean,
) {
  /**
   * True after a sale was started. If it has failed halfway, leaving the screen first restores the earlier seats. This is tried
   * only once, so that the traveller can always leave.
   */
  const [mustRestoreSeats, setMustRestoreSeats] = useState(false);

  const sell = () =>
    runWithLoading(SeatSelectionModal.Updating, async () => {
      setMustRestoreSeats(true);
      const sold = await sellSeats({ ...selection, openedRecords, isChangeFlightFlow });
      try {
        if (sold.failure) throw sold.failure;
        if (!isInCheckIn() && !isChangeFlightFlow) await showSeatsSaved();
        await returnFromExtras({ ...sold, isChangeFlightFlow });
      } catch (failure) {
        await resetToBooking(sold.booking, { isNewStart: !sold.failure });
        throw failure;
      }
    });

  async function showSeatsSaved() {
    setModal(SeatSelectionModal.SelectionComplete);
    await pauseToRead();
    setModal(SeatSelectionModal.Updating);
  }

  function leave() {
    if (!mustRestoreSeats) return goBack();
    void runWithLoading(SeatSelectionModal.Updating, async () => {
      // If this fails, the next press leaves the screen without restoring seats. Before the booking is paid or saved,
      // `restoreSavedSeats` tries to restore the saved seats that are lost, except during a flight change.
      setMustRestoreSeats(false);
      const { booking, failure } = await restoreOpenedSeats({ ...selection, openedRecords });
      if (failure) {
        await resetToBooking(booking, { isNewStart: false });
        throw failure;
      }
      await returnFromExtras({ booking, isSaved: false, isChangeFlightFlow });
    });
  }

  return { sell, leave };
}
