import { useState } from 'react';

import { isInCheckIn, returnFromExtras } from '@/hooks/extras';
import { giveSeatsBack, sellSeats } from '@/hooks/seats';
import { goBack } from '@/state';

import { type ExtrasFrame, pauseToRead } from '../frame';
import { SeatSelectionModal } from './seatSelectionModal';
import type { SeatVisit } from './useSeatVisit';

/** How the visit ends: with the seats that were chosen, or with those that everybody came with. */
export function useSeatSale(
  { selection, openedRecords, goOnFrom }: SeatVisit,
  { setModal, write }: ExtrasFrame<SeatSelectionModal>,
  isChangeFlightFlow: boolean,
) {
  /** A sale may have failed halfway. Leaving then gives the seats back, but tries it only once, so that nobody is kept here. */
  const [isToGiveBack, setIsToGiveBack] = useState(false);

  const sell = () =>
    write(SeatSelectionModal.Updating, async () => {
      setIsToGiveBack(true);
      const sold = await sellSeats({ ...selection, openedRecords, isChangeFlightFlow });
      try {
        if (sold.failure) throw sold.failure;
        if (!isInCheckIn() && !isChangeFlightFlow) await tellOfSeats();
        await returnFromExtras({ ...sold, isChangeFlightFlow });
      } catch (failure) {
        await goOnFrom(sold.booking, { isNewStart: !sold.failure });
        throw failure;
      }
    });

  async function tellOfSeats() {
    setModal(SeatSelectionModal.SelectionComplete);
    await pauseToRead();
    setModal(SeatSelectionModal.Updating);
  }

  function leave() {
    if (!isToGiveBack) return goBack();
    void write(SeatSelectionModal.Updating, async () => {
      // Whatever cannot be given back now is not saved either, and given back before anything else is.
      setIsToGiveBack(false);
      const { booking, failure } = await giveSeatsBack({ ...selection, openedRecords });
      if (failure) {
        await goOnFrom(booking, { isNewStart: false });
        throw failure;
      }
      await returnFromExtras({ booking, isSaved: false, isChangeFlightFlow });
    });
  }

  return { sell, leave };
}
