import { useRef, useState } from 'react';

import { useNewestCallback } from '@/hooks/common';
import {
  clearSeat,
  type SeatSelection,
  type SeatTap,
  selectSeat,
  updateSelectedSeats,
} from '@/model/seats';
import { screenReader } from '@/platform/screenReader';

import type { ExtrasFrame } from '../frame';
import { describeChoice } from './describeChoice';
import { SeatSelectionModal } from './seatSelectionModal';
import type { SeatVisit } from './useSeatVisit';

/** The phone first reads what was pressed, or has the focus after a sheet, and would drop what is announced before that. */
const ANNOUNCEMENT_DELAY_MS = 100;

/** Who sits where, as the traveller taps it. Nothing is sold yet. */
export function useSeatTaps(
  { selection, setSelection }: SeatVisit,
  frame: ExtrasFrame<SeatSelectionModal>,
  flightChangeSeatsTotal?: number,
) {
  const [exitRowSeat, setExitRowSeat] = useState('');
  const announcement = useRef<ReturnType<typeof setTimeout>>(undefined);

  function choose(next: SeatSelection) {
    setSelection(next);
    const choice = describeChoice(selection, next, flightChangeSeatsTotal);
    if (!choice) return;
    clearTimeout(announcement.current); // of two taps at once, the last one holds
    announcement.current = setTimeout(() => screenReader.announce(choice), ANNOUNCEMENT_DELAY_MS);
  }

  function follow({ selection: next, exitRowSeat: asked }: SeatTap) {
    choose(next);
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
      choose({ ...selection, passengerKey }),
    ),
    acceptExitRowSeat() {
      frame.closeModal();
      choose(updateSelectedSeats(selection, exitRowSeat));
    },
  };
}
