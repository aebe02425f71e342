import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { hasUnreportedTransfer } from '@/domain/bookings';
import { useLatestCallback } from '@/domain/common';
import type { Booking } from '@/model/records';

/**
 * Nothing leads away from the screen while a press is at work, not even the dialog that tells of the lost network. Whoever
 * leaves while money is on its way for the booking hears first what became of it: `reportOutcome` does that.
 */
export function useLeaveGuard(booking: Booking, reportOutcome: () => void) {
  const navigation = useNavigation();
  const isWorking = useRef(false);
  const isLeavingAllowed = useRef(false);
  const onLeave = useLatestCallback((prevent: () => void) => {
    // The page for the card, over the review, tells it by itself.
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
    /** Nothing more is known: from now on the traveller may go. */
    allowLeaving() {
      isLeavingAllowed.current = true;
    },
  };
}
