import { useState } from 'react';

import { useRunWithLoading } from '@/components';
import { addToWallet, type BoardingPassDetails } from '@/domain/boardingPasses';
import { exitCheckIn } from '@/domain/checkIn';
import { openBrowser, useEffectOnce, useError, useScreenLog } from '@/domain/common';
import { convertToApiError } from '@/model/errors';
import { BrowserLink } from '@/model/limits';
import { sleep } from '@/model/utilities';
import { operatingSystem } from '@/platform/operatingSystem';
import { getCheckIn, goBack, NavigationIdentifier, reduxStore, useRouteParams } from '@/state';

import { BoardingPassModal } from './boardingPassModal';
import { useLoadedPasses } from './useLoadedPasses';

const SCREEN = NavigationIdentifier.BoardingPassScreen;

/** "Check-in Complete!" is shown for at least this long, although the boarding passes are usually loaded sooner. */
const READING_TIME_MS = 1000;

export function useBoardingPassScreen() {
  const [currentModal, setModal] = useState<BoardingPassModal | null>(null);
  const { error, setError, onFetchError, logFailure, onErrorClose } = useError(SCREEN);
  // Show the error offline, too. Without it, the traveller would assume that the boarding pass is in the wallet.
  const runWithLoading = useRunWithLoading(setModal, failure => {
    logFailure(failure);
    setError(convertToApiError(failure));
  });
  const loaded = useLoadedPasses(useRouteParams(SCREEN), onFetchError);
  useScreenLog(SCREEN);

  const isInCheckIn = getCheckIn(reduxStore.getState()).inCheckIn;
  const [isReadingTimeOver, setIsReadingTimeOver] = useState(!isInCheckIn);
  useEffectOnce(() => {
    void sleep(READING_TIME_MS).then(() => setIsReadingTimeOver(true));
  });
  const isAndroid = operatingSystem === 'android';
  const hideModal = () => setModal(null);
  return {
    ...loaded,
    ...(!isReadingTimeOver && { isLoading: true, viewable: undefined }),
    isAndroid,
    isInCheckIn,
    onExitPress: () => (isInCheckIn ? exitCheckIn({ requestInAppReview: true }) : goBack()),
    onWalletTap: (pass: BoardingPassDetails) =>
      runWithLoading(BoardingPassModal.Loading, async () => {
        if (!(await addToWallet(pass))) setModal(BoardingPassModal.Info);
      }),
    onInstallWallet() {
      hideModal();
      openBrowser(isAndroid ? BrowserLink.GoogleWalletLink : BrowserLink.AppleWalletLink);
    },
    currentModal,
    hideModal,
    error,
    onErrorClose,
  };
}
