import { useEffect, useState } from 'react';

import { loadBoardingPasses, type ViewablePasses } from '@/domain/boardingPasses';
import { useLatestCallback } from '@/domain/common';
import { useConnectivity } from '@/domain/device';
import { appState } from '@/platform/appState';
import type { RouteParams } from '@/state';

type BoardingPassParams = RouteParams['boardingPass'];

interface PassesState {
  params: BoardingPassParams;
  /** Undefined if loading has failed. */
  viewable?: ViewablePasses;
}

/**
 * The boarding passes for which the page was last opened. They are loaded again when the network is lost or returns, and when the
 * traveller returns to the app: the phone may have been locked on the way to the gate, and the gate may have changed.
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
      // Boarding passes that are already shown stay, because the traveller may be holding them to the scanner. If there are none,
      // the message that explains why also stays.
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
