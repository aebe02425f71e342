import { useEffect, useRef } from 'react';

import { findSeatNotice, type SeatNotice, type SeatSelection } from '@/model/seats';

import { SeatSelectionModal } from './seatSelectionModal';

/** The traveller first sees the cabin of which the notice speaks. */
const PAUSE_MS = 1000;

const MODALS: Record<SeatNotice, SeatSelectionModal> = {
  exitRowsRemainingChild: SeatSelectionModal.ExitRowSeatsRemainingChild,
  exitRowsRemainingSsr: SeatSelectionModal.ExitRowSeatsRemainingSSR,
  passengerSsr: SeatSelectionModal.PassengerSSR,
};

/** Tells, each time that a passenger's turn comes on a flight, why there are no seats to choose from. */
export function useSeatNotice(
  selection: SeatSelection,
  isNothingInFront: boolean,
  setModal: (modal: SeatSelectionModal) => void,
) {
  const turn = `${selection.segmentKey} ${selection.passengerKey}`;
  const notice = findSeatNotice(selection);
  const toldTurn = useRef<string>(undefined);
  useEffect(() => {
    if (toldTurn.current !== turn) toldTurn.current = undefined;
    if (!notice || !isNothingInFront || toldTurn.current === turn) return;
    const timer = setTimeout(() => {
      toldTurn.current = turn;
      setModal(MODALS[notice]);
    }, PAUSE_MS);
    return () => clearTimeout(timer);
  }, [turn, notice, isNothingInFront, setModal]);
}
