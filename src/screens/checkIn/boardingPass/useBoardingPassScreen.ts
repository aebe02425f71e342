import { useState } from 'react';

import { useWrite } from '@/components';
import { addToWallet, type BoardingPassDetails } from '@/hooks/boardingPasses';
import { exitCheckIn } from '@/hooks/checkIn';
import { openBrowser, useEffectOnce, useError, useScreenLog } from '@/hooks/common';
import { describeFailure } from '@/model/errors';
import { BrowserLink } from '@/model/limits';
import { sleep } from '@/model/utilities';
import { operatingSystem } from '@/platform/operatingSystem';
import { getCheckIn, goBack, NavigationIdentifier, reduxStore, useRouteParams } from '@/state';

import { BoardingPassModal } from './boardingPassModal';
import { useLoadedPasses } from './useLoadedPasses';

const PAGE_NAME = NavigationIdentifier.BoardingPassScreen;

/** For "Check-in Complete!": the passes are mostly there sooner. */
const READING_TIME_MS = 1000;

export function useBoardingPassScreen() {
  const [currentModal, setModal] = useState<BoardingPassModal | null>(null);
  const { error, setError, onFetchError, logFailure, onErrorClose } = useError(PAGE_NAME);
  // Also without a network: the page stays as it is, so silence would mean that the wallet has the pass.
  const write = useWrite(setModal, failure => {
    logFailure(failure);
    setError(describeFailure(failure));
  });
  const loaded = useLoadedPasses(useRouteParams(PAGE_NAME), onFetchError);
  useScreenLog(PAGE_NAME);

  const isInCheckIn = getCheckIn(reduxStore.getState()).inCheckIn;
  const [isRead, setIsRead] = useState(!isInCheckIn);
  useEffectOnce(() => {
    void sleep(READING_TIME_MS).then(() => setIsRead(true));
  });
  const isAndroid = operatingSystem === 'android';
  const hideModal = () => setModal(null);
  return {
    ...loaded,
    ...(!isRead && { isLoading: true, viewable: undefined }),
    isAndroid,
    isInCheckIn,
    onExitPress: () => (isInCheckIn ? exitCheckIn({ requestInAppReview: true }) : goBack()),
    onWalletTap: (pass: BoardingPassDetails) =>
      write(BoardingPassModal.Loading, async () => {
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
