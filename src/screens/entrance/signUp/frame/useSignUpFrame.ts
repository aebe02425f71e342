import { useState } from 'react';

import { useRunWithLoading } from '@/components';
import { useError } from '@/domain/common';
import type { NavigationIdentifier } from '@/state';

export enum SignUpModal {
  Loading = 'loading',
  Exit = 'exit',
  /** The e-mail address is another member's. */
  ExistingEmail = 'existingEmail',
}

/** What all steps of joining do alike. A step names its own modals by texts, too. */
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
    /** Behind the loading page. */
    runWithLoading: (work: () => Promise<unknown>) => runWithLoading(SignUpModal.Loading, work),
  };
}
