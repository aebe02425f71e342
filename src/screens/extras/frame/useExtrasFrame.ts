import { useState } from 'react';

import { useRunWithLoading } from '@/components';
import { UnsavedChangesLost } from '@/domain/bookings';
import { returnToFirstStep } from '@/domain/checkIn';
import { useError } from '@/domain/common';
import { isInCheckIn } from '@/domain/extras';
import { useHoldNotifications } from '@/domain/notifications';
import type { Booking } from '@/model/records';
import type { NavigationIdentifier } from '@/state';

export enum ExtrasModal {
  Loading = 'loading',
  ChangesLost = 'changesLost',
}

interface ExtrasScreen {
  screen: NavigationIdentifier;
  /**
   * Shows the booking as it is in state now, and not as the screen has left it. Answers whether something is gone that the
   * traveller had chosen. During a check-in more is gone than that, and it begins again instead.
   */
  resetToBooking: (booking: Booking) => Promise<boolean> | boolean;
}

/** What the screens that sell seats, bags and bundles do alike. A screen names its own modals by texts, too. */
export function useExtrasFrame<OwnModal extends string = never>({
  screen,
  resetToBooking,
}: ExtrasScreen) {
  const [currentModal, setModal] = useState<ExtrasModal | OwnModal | null>(null);
  const { error, onFetchError, logFailure, onErrorClose } = useError(screen);
  const runWithLoading = useRunWithLoading<ExtrasModal | OwnModal>(setModal, async failure => {
    if (!(failure instanceof UnsavedChangesLost)) return onFetchError(failure);
    logFailure(failure);
    try {
      const isAnythingLost = isInCheckIn() || (await resetToBooking(failure.booking));
      if (isAnythingLost) setModal(ExtrasModal.ChangesLost);
    } catch (another) {
      await onFetchError(another);
    }
  });
  useHoldNotifications(currentModal === ExtrasModal.ChangesLost);
  const closeModal = () => setModal(null);

  return {
    currentModal,
    setModal,
    closeModal,
    error,
    onErrorClose,
    runWithLoading,
    onChangesLostClose: () => (isInCheckIn() ? returnToFirstStep() : closeModal()),
  };
}

export type ExtrasFrame<OwnModal extends string = never> = ReturnType<
  typeof useExtrasFrame<OwnModal>
>;
