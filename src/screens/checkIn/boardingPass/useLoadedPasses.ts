import { useEffect, useState } from 'react';

import { loadBoardingPasses, type ViewablePasses } from '@/domain/boardingPasses';
import { useLatestCallback } from '@/domain/common';
import { useConnectivity } from '@/domain/device';
import { appState } from '@/platform/appState';
import type { RouteParams } from '@/state';

type BoardingPassParams = RouteParams['boardingPass'];

interface PassesState {
  params: BoardingPassParams;
  /** Missing when there are none to show. */
  viewable?: ViewablePasses;
}

/**
 * The passes that the page was last opened with. They are renewed when the network returns, or the traveller: on the way to
 * the gate the phone was locked, and the gate may be another one now.
 */
export function useLoadedPasses(params: BoardingPassParams, onFailure: (failure: unknown) => void) {
  const isOffline = useConnectivity().isNetworkConnected === false;
  const [attempt, setAttempt] = useState(0);
  const [loaded, setLoaded] = useState<PassesState>();
  const onLatestFailure = useLatestCallback(onFailure);

  useEffect(() => {
    let isLatest = true;
    loadBoardingPasses(params, viewable => {
      if (isLatest) setLoaded({ params, viewable });
    }).catch((failure: unknown) => {
      if (!isLatest) return;
      // Passes that are on show stay: the traveller may be holding them to the scanner. So does what tells why there are none.
      setLoaded(known => {
        const { passes = [], loss } = known?.viewable ?? {};
        return known?.params === params && (passes.length > 0 || loss) ? known : { params };
      });
      onLatestFailure(failure);
    });
    return () => {
      isLatest = false;
    };
  }, [params, isOffline, attempt, onLatestFailure]);

  useEffect(
    () =>
      appState.subscribe(state => {
        if (state === 'active') setAttempt(attempts => attempts + 1);
      }),
    [],
  );

  const isLoading = loaded?.params !== params;
  return {
    isLoading,
    viewable: isLoading ? undefined : loaded.viewable,
    retry() {
      setLoaded(undefined);
      setAttempt(attempt + 1);
    },
  };
}
