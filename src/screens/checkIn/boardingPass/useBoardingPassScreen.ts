import { useState } from 'react';

import { useWrite } from '@/components';
import { addToWallet, type BoardingPassDetails } from '@/hooks/boardingPasses';
import { exitCheckIn } from '@/hooks/checkIn';
import { openBrowser, useError, useScreenLog } from '@/hooks/common';
import { describeFailure } from '@/model/errors';
import { BrowserLink } from '@/model/limits';
import { operatingSystem } from '@/platform/operatingSystem';
import { getCheckIn, goBack, NavigationIdentifier, reduxStore, useRouteParams } from '@/state';

import { BoardingPassModal } from './boardingPassModal';
import { useLoadedPasses } from './useLoadedPasses';

const PAGE_NAME = NavigationIdentifier.BoardingPassScreen;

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
  const isAndroid = operatingSystem === 'android';
  const hideModal = () => setModal(null);
  return {
    ...loaded,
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
