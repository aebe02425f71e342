import { useState } from 'react';

import { isInCheckIn, returnFromExtras } from '@/domain/extras';
import { restoreOpenedSeats, sellSeats } from '@/domain/seats';
import { goBack } from '@/state';

import { type ExtrasFrame, pauseToRead } from '../frame';
import { SeatSelectionModal } from './seatSelectionModal';
import type { SeatSelectionState } from './useSeatSelectionState';

/** How the visit ends: with the seats that were chosen, or with those that everybody came with. */
export function useSeatSale(
  { selection, openedRecords, resetToBooking }: SeatSelectionState,
  { setModal, runWithLoading }: ExtrasFrame<SeatSelectionModal>,
  isChangeFlightFlow: boolean,
) {
  /** A sale may have failed halfway. Leaving then gives the seats back, but tries it only once, so that nobody is kept here. */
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
      // Whatever cannot be given back now is not saved either, and given back before anything else is.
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
