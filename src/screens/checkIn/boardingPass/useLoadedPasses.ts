import { useEffect, useState } from 'react';

import { loadBoardingPasses, type ViewablePasses } from '@/hooks/boardingPasses';
import { useNewestCallback } from '@/hooks/common';
import { useConnectivity } from '@/hooks/device';
import { appState } from '@/platform/appState';
import type { RouteParams } from '@/state';

type Wanted = RouteParams['boardingPass'];

interface Answer {
  wanted: Wanted;
  /** Missing when there are none to show. */
  viewable?: ViewablePasses;
}

/**
 * The passes that the page was last opened with. They are renewed when the network returns, or the traveller: on the way to
 * the gate the phone was locked, and the gate may be another one now.
 */
export function useLoadedPasses(wanted: Wanted, onFailure: (failure: unknown) => void) {
  const isOffline = useConnectivity().isNetworkConnected === false;
  const [attempt, setAttempt] = useState(0);
  const [answer, setAnswer] = useState<Answer>();
  const onLatestFailure = useNewestCallback(onFailure);

  useEffect(() => {
    let isLatest = true;
    loadBoardingPasses(wanted, viewable => {
      if (isLatest) setAnswer({ wanted, viewable });
    }).catch((failure: unknown) => {
      if (!isLatest) return;
      // Passes that are on show stay: the traveller may be holding them to the scanner. So does what tells why there are none.
      setAnswer(known => {
        const { passes = [], loss } = known?.viewable ?? {};
        return known?.wanted === wanted && (passes.length > 0 || loss) ? known : { wanted };
      });
      onLatestFailure(failure);
    });
    return () => {
      isLatest = false;
    };
  }, [wanted, isOffline, attempt, onLatestFailure]);

  useEffect(
    () =>
      appState.subscribe(state => {
        if (state === 'active') setAttempt(attempts => attempts + 1);
      }),
    [],
  );

  const isLoading = answer?.wanted !== wanted;
  return {
    isLoading,
    viewable: isLoading ? undefined : answer.viewable,
    retry() {
      setAnswer(undefined);
      setAttempt(attempt + 1);
    },
  };
}
