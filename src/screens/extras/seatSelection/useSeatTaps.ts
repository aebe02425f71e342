import { useRef, useState } from 'react';

import { useLatestCallback } from '@/domain/common';
import {
  clearSeat,
  type SeatSelection,
  type SeatSelectionResult,
  selectSeat,
  updateSelectedSeats,
} from '@/model/seats';
import { screenReader } from '@/platform/screenReader';

import type { ExtrasFrame } from '../frame';
import { getSelectionAnnouncement } from './getSelectionAnnouncement';
import { SeatSelectionModal } from './seatSelectionModal';
import type { SeatSelectionState } from './useSeatSelectionState';

/** The phone first reads what was pressed, or has the focus after a sheet, and would drop what is announced before that. */
const ANNOUNCEMENT_DELAY_MS = 100;

/** Who sits where, as the traveller taps it. Nothing is sold yet. */
export function useSeatTaps(
  { selection, setSelection }: SeatSelectionState,
  frame: ExtrasFrame<SeatSelectionModal>,
  flightChangeSeatsTotal?: number,
) {
  const [exitRowSeat, setExitRowSeat] = useState('');
  const announcement = useRef<ReturnType<typeof setTimeout>>(undefined);

  function applySelection(next: SeatSelection) {
    setSelection(next);
    const announcementText = getSelectionAnnouncement(selection, next, flightChangeSeatsTotal);
    if (!announcementText) return;
    clearTimeout(announcement.current); // of two taps at once, the last one holds
    announcement.current = setTimeout(
      () => screenReader.announce(announcementText),
      ANNOUNCEMENT_DELAY_MS,
    );
  }

  function applyTap({ selection: next, exitRowSeat: tappedExitRowSeat }: SeatSelectionResult) {
    applySelection(next);
    if (!tappedExitRowSeat) return;
    setExitRowSeat(tappedExitRowSeat.unitKey);
    frame.setModal(
      tappedExitRowSeat.isEligible
        ? SeatSelectionModal.ExitRowSeatElegible
        : SeatSelectionModal.ExitRowSeatInelegible,
    );
  }

  return {
    selectSeat: useLatestCallback((unitKey: string) => applyTap(selectSeat(selection, unitKey))),
    clearSeat: useLatestCallback((key: string) => applyTap(clearSeat(selection, key))),
    selectPassenger: useLatestCallback((passengerKey: string) =>
      applySelection({ ...selection, passengerKey }),
    ),
    acceptExitRowSeat() {
      frame.closeModal();
      applySelection(updateSelectedSeats(selection, exitRowSeat));
    },
  };
}
