import { useState } from 'react';

import { useRunWithLoading } from '@/components';
import { useError } from '@/domain/common';
import type { NavigationIdentifier } from '@/state';

export enum SignUpModal {
  Loading = 'loading',
  Exit = 'exit',
  /** The email address belongs to another member. */
  ExistingEmail = 'existingEmail',
}

/** Modals and error handling of all sign-up steps. `OwnModal` is for a step's own modals. */
export function useSignUpFrame<OwnModal extends string = never>(screen: NavigationIdentifier) {
  const [currentModal, setModal] = useState<SignUpModal | OwnModal | null>(null);
  const { error, onFetchError, onErrorClose } = useError(screen);
  const runWithLoading = useRunWithLoading<SignUpModal | OwnModal>(setModal, onFetchError);
  return {
    screen,
    currentModal,
    setModal,
    closeModal: () => setModal(null),
    openExitDialog: () => setModal(SignUpModal.Exit),
    error,
    onErrorClose,
    /** Shows the loading page until `work` has ended. */
    runWithLoading: (work: () => Promise<unknown>) => runWithLoading(SignUpModal.Loading, work),
  };
}
