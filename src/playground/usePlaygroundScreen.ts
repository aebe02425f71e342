import { useState } from 'react';

import type { ApiError } from '@/model/errors';
import type { Theme } from '@/theme';

import type { PlaygroundModal } from './playgroundModal';

const LOADING_PAGE_MS = 3000;

export type Playground = ReturnType<typeof usePlaygroundScreen>;

/** What the samples share. A sample that is driven by itself keeps its own state. */
export function usePlaygroundScreen() {
  const [currentModal, setCurrentModal] = useState<PlaygroundModal | null>(null);
  const [error, setError] = useState<ApiError>();
  const [mode, setMode] = useState<Theme['scheme']>('light');

  const closeModal = () => setCurrentModal(null);
  const showBriefly = (modal: PlaygroundModal) => {
    setCurrentModal(modal);
    setTimeout(closeModal, LOADING_PAGE_MS);
  };

  return {
    currentModal,
    setCurrentModal,
    closeModal,
    showBriefly,
    error,
    setError,
    mode,
    setMode,
  };
}
