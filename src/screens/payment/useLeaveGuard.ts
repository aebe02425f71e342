import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { hasUnreportedTransfer } from '@/domain/bookings';
import { useLatestCallback } from '@/domain/common';
import type { Booking } from '@/model/records';

/**
 * Keeps the screen open while `blockLeavingDuring` runs, even if the network is lost. If the traveller tries to leave while the
 * booking has a pending or unreported transfer, the screen also stays open, and `reportOutcome` shows the outcome first.
 */
export function useLeaveGuard(booking: Booking, reportOutcome: () => void) {
  const navigation = useNavigation();
  const isWorking = useRef(false);
  const isLeavingAllowed = useRef(false);
  const onLeave = useLatestCallback((prevent: () => void) => {
    // If the card form is open above the payment review, it has its own guard.
    if (!navigation.isFocused()) return;
    if (isWorking.current) return prevent();
    if (isLeavingAllowed.current || !hasUnreportedTransfer(booking)) return;
    prevent();
    reportOutcome();
  });
  useEffect(
    () => navigation.addListener('beforeRemove', event => onLeave(event.preventDefault)),
    [navigation, onLeave],
  );
  return {
    async blockLeavingDuring<Result>(work: () => Promise<Result>): Promise<Result> {
      isWorking.current = true;
      try {
        return await work();
      } finally {
        isWorking.current = false;
      }
    },
    /** Call this if the outcome is still unknown after another attempt. The traveller can then leave. */
    allowLeaving() {
      isLeavingAllowed.current = true;
    },
  };
}
