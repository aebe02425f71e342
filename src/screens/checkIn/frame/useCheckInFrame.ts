import { useState } from 'react';

import { useWrite } from '@/components';
import { UnsavedChangesLost } from '@/hooks/bookings';
import {
  type CheckInStep,
  exitCheckIn,
  giveUpCheckIn,
  hasAnythingToLose,
  type ListChanges,
  openNextStep,
  openPreviousStep,
  returnToFirstStep,
  saveStep,
} from '@/hooks/checkIn';
import { useError } from '@/hooks/common';
import { useHeldNotifications } from '@/hooks/notifications';

export enum FrameModal {
  Loading = 'loading',
  ExitCheckIn = 'exitCheckIn',
  ChangesLost = 'changesLost',
}

/** What all steps of a check-in do alike. A step names its own modals by texts, too. */
export function useCheckInFrame<OwnModal extends string = never>(step: CheckInStep) {
  const [currentModal, setModal] = useState<FrameModal | OwnModal | null>(null);
  const { error, setError, onFetchError, logFailure, onErrorClose } = useError(step.screen);
  const write = useWrite<FrameModal | OwnModal>(setModal, failure => {
    if (!(failure instanceof UnsavedChangesLost)) return onFetchError(failure);
    logFailure(failure);
    setModal(FrameModal.ChangesLost);
  });
  useHeldNotifications(currentModal === FrameModal.ChangesLost);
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
    write,

    /** Changes the booking in state by what was entered, if anything was, and opens the next step. */
    goOn: (listChanges?: ListChanges) =>
      write(FrameModal.Loading, async () => {
        if (listChanges) await saveStep(listChanges);
        openNextStep(step);
      }),
    onBackPress() {
      if (openPreviousStep(step)) return;
      // Whoever has come back from later steps would lose what they entered there.
      if (hasAnythingToLose()) setModal(FrameModal.ExitCheckIn);
      else exitCheckIn();
    },
    onExitPress: () => setModal(FrameModal.ExitCheckIn),
    onConfirmExit: giveUpCheckIn,
    beginAgain: () => returnToFirstStep(),
  };
}

export type CheckInFrameState<OwnModal extends string = never> = ReturnType<
  typeof useCheckInFrame<OwnModal>
>;
