import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { isMoneyUntold } from '@/hooks/bookings';
import { useNewestCallback } from '@/hooks/common';
import type { Booking } from '@/model/records';

/**
 * Nothing leads away from the screen while a press is at work, not even the dialog that tells of the lost network. Whoever
 * leaves while money is on its way for the booking hears first what became of it: `tell` does that.
 */
export function useInsteadOfLeaving(booking: Booking, tell: () => void) {
  const navigation = useNavigation();
  const isAtWork = useRef(false);
  const isToldAll = useRef(false);
  const onLeave = useNewestCallback((prevent: () => void) => {
    // The page for the card, over the review, tells it by itself.
    if (!navigation.isFocused()) return;
    if (isAtWork.current) return prevent();
    if (isToldAll.current || !isMoneyUntold(booking)) return;
    prevent();
    tell();
  });
  useEffect(
    () => navigation.addListener('beforeRemove', event => onLeave(event.preventDefault)),
    [navigation, onLeave],
  );
  return {
    async stayDuring<Result>(work: () => Promise<Result>): Promise<Result> {
      isAtWork.current = true;
      try {
        return await work();
      } finally {
        isAtWork.current = false;
      }
    },
    /** Nothing more is known: from now on the traveller may go. */
    letGo() {
      isToldAll.current = true;
    },
  };
}
