import { useEffect, useRef } from 'react';

import { findSeatNotice, type SeatNotice, type SeatSelection } from '@/model/seats';

import { SeatSelectionModal } from './seatSelectionModal';

/** Gives the traveller time to see the cabin before the message covers it. */
const PAUSE_MS = 1000;

const MODALS: Record<SeatNotice, SeatSelectionModal> = {
  exitRowsRemainingChild: SeatSelectionModal.ExitRowSeatsRemainingChild,
  exitRowsRemainingSsr: SeatSelectionModal.ExitRowSeatsRemainingSSR,
  passengerSsr: SeatSelectionModal.PassengerSSR,
};

/** Explains why the current passenger cannot choose a seat, once each time that the passenger or the flight changes. */
export function useSeatNotice(
  selection: SeatSelection,
  canShowModal: boolean,
  setModal: (modal: SeatSelectionModal) => void,
) {
  const noticeKey = `${selection.segmentKey} ${selection.passengerKey}`;
  const notice = findSeatNotice(selection);
  const reportedKey = useRef<string>(undefined);
  useEffect(() => {
    if (reportedKey.current !== noticeKey) reportedKey.current = undefined;
    if (!notice || !canShowModal || reportedKey.current === noticeKey) return;
    const timer = setTimeout(() => {
      reportedKey.current = noticeKey;
      setModal(MODALS[notice]);
    }, PAUSE_MS);
    return () => clearTimeout(timer);
  }, [noticeKey, notice, canShowModal, setModal]);
}
