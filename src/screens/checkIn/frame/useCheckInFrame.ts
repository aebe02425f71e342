import { useState } from 'react';

import { useRunWithLoading } from '@/components';
import { UnsavedChangesLost } from '@/domain/bookings';
import {
  type CheckInStep,
  discardCheckIn,
  exitCheckIn,
  isExitConfirmationNeeded,
  type ListChanges,
  openNextStep,
  openPreviousStep,
  returnToFirstStep,
  saveStep,
} from '@/domain/checkIn';
import { useError } from '@/domain/common';
import { useHoldNotifications } from '@/domain/notifications';

export enum CheckInModal {
  Loading = 'loading',
  ExitCheckIn = 'exitCheckIn',
  ChangesLost = 'changesLost',
}

/** Navigation, modals and error handling of all check-in steps. `OwnModal` is for a step's own modals. */
export function useCheckInFrame<OwnModal extends string = never>(step: CheckInStep) {
  const [currentModal, setModal] = useState<CheckInModal | OwnModal | null>(null);
  const { error, setError, onFetchError, logFailure, onErrorClose } = useError(step.screen);
  const runWithLoading = useRunWithLoading<CheckInModal | OwnModal>(setModal, failure => {
    if (!(failure instanceof UnsavedChangesLost)) return onFetchError(failure);
    logFailure(failure);
    setModal(CheckInModal.ChangesLost);
  });
  useHoldNotifications(currentModal === CheckInModal.ChangesLost);
  const closeModal = () => setModal(null);

  return {
    step,
    currentModal,
    setModal,
    closeModal,
    error,
    setError,
    logFailure,
    onErrorClose,
    runWithLoading,

    /** Sends the changes that `listChanges` lists, if there are any, and opens the next step. */
    saveAndContinue: (listChanges?: ListChanges) =>
      runWithLoading(CheckInModal.Loading, async () => {
        if (listChanges) await saveStep(listChanges);
        openNextStep(step);
      }),
    onBackPress() {
      if (openPreviousStep(step)) return;
      // A traveller who has returned from later steps would lose what they have entered there.
      if (isExitConfirmationNeeded()) setModal(CheckInModal.ExitCheckIn);
      else exitCheckIn();
    },
    onExitPress: () => setModal(CheckInModal.ExitCheckIn),
    onConfirmExit: discardCheckIn,
    onChangesLostClose: () => returnToFirstStep(),
  };
}

export type CheckInFrameState<OwnModal extends string = never> = ReturnType<
  typeof useCheckInFrame<OwnModal>
>;
