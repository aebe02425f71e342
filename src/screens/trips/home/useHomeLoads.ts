import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { useSession } from '@/domain/account';
import { useEffectSkipFirst, useLatestCallback, useRefreshing } from '@/domain/common';
import { useConnectivity } from '@/domain/device';
import { areCardsOutdated } from '@/domain/trips';
import { appState } from '@/platform/appState';
import { clock } from '@/platform/clock';

/**
 * Loads Home whenever it is shown, when the traveller refreshes it or returns to the app after a while, when the network is lost,
 * and when a member signs in or out. When the network returns, a banner offers to load it.
 */
export function useHomeLoads(load: (isManualRefresh: boolean) => Promise<void>) {
  const { isNetworkConnected, isNetworkRestored } = useConnectivity();
  const { isAnonymousUser } = useSession();
  const [showOnlineBanner, setShowOnlineBanner] = useState(false);
  const loadedAt = useRef(0);

  const start = useLatestCallback((isManualRefresh: boolean) => {
    const recordLoadTime = () => {
      loadedAt.current = clock.now().getTime();
    };
    recordLoadTime();
    setShowOnlineBanner(false);
    return load(isManualRefresh).finally(recordLoadTime);
  });

  const refreshIfOutdated = useLatestCallback(() => {
    if (areCardsOutdated(loadedAt.current)) void start(false);
  });

  useFocusEffect(
    useCallback(() => {
      void start(false);
      return appState.subscribe(state => {
        if (state === 'active') refreshIfOutdated();
      });
    }, [start, refreshIfOutdated]),
  );
  useEffectSkipFirst(() => {
    if (isNetworkConnected === false) void start(false);
    else setShowOnlineBanner(isNetworkRestored);
  }, [isNetworkConnected]);
  useEffectSkipFirst(() => void start(false), [isAnonymousUser]);

  const { isRefreshing, onRefresh: handleRefresh } = useRefreshing(() => start(true));
  // Called when the traveller presses the tab of Home while it is open.
  useScrollToTop(useRef({ scrollToTop: () => void handleRefresh() }));

  return { isNetworkConnected, isRefreshing, showOnlineBanner, handleRefresh, refreshIfOutdated };
}
