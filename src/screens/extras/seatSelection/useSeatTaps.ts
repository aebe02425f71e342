import { useState } from 'react';

import { useNewestCallback } from '@/hooks/common';
import { clearSeat, type SeatTap, selectSeat, updateSelectedSeats } from '@/model/seats';

import type { ExtrasFrame } from '../frame';
import { SeatSelectionModal } from './seatSelectionModal';
import type { SeatVisit } from './useSeatVisit';

/** Who sits where, as the traveller taps it. Nothing is sold yet. */
export function useSeatTaps(
  { selection, setSelection }: SeatVisit,
  frame: ExtrasFrame<SeatSelectionModal>,
) {
  const [exitRowSeat, setExitRowSeat] = useState('');

  function follow({ selection: next, exitRowSeat: asked }: SeatTap) {
    setSelection(next);
    if (!asked) return;
    setExitRowSeat(asked.unitKey);
    frame.setModal(
      asked.isEligible
        ? SeatSelectionModal.ExitRowSeatElegible
        : SeatSelectionModal.ExitRowSeatInelegible,
    );
  }

  return {
    selectSeat: useNewestCallback((unitKey: string) => follow(selectSeat(selection, unitKey))),
    clearSeat: useNewestCallback((key: string) => follow(clearSeat(selection, key))),
    selectPassenger: useNewestCallback((passengerKey: string) =>
      setSelection({ ...selection, passengerKey }),
    ),
    acceptExitRowSeat() {
      frame.closeModal();
      setSelection(updateSelectedSeats(selection, exitRowSeat));
    },
  };
}
