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
   * Updates the screen to the booking that the session has now. Returns whether any of the choices on this screen are lost. During
   * a check-in, this is not called. The check-in starts again instead, because the entries of its earlier steps are lost, too.
   */
  resetToBooking: (booking: Booking) => Promise<boolean> | boolean;
}

/** Modals and error handling of all screens that sell seats, bags and bundles. `OwnModal` is for a screen's own modals. */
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
