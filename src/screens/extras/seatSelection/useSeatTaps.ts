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

/**
 * The screen reader first reads out the pressed element, or the one that gets the focus when a sheet closes. An earlier
 * announcement would be dropped.
 */
const ANNOUNCEMENT_DELAY_MS = 100;

/** Changes the selected seats when the traveller presses seats and passengers. Does not sell them yet. */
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
    clearTimeout(announcement.current); // after two quick presses, only the second is announced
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
