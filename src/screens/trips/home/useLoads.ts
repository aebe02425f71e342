import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { useSession } from '@/hooks/account';
import { useEffectSkipFirst, useNewestCallback } from '@/hooks/common';
import { useConnectivity } from '@/hooks/device';
import { appState } from '@/platform/appState';
import { clock } from '@/platform/clock';

/** Countdowns and flight times on a screen that was left open are out of date by then. */
const OLD_AFTER_MS = 5 * 60_000;

/**
 * Loads a screen when it is shown, when the traveller comes back to the app after a while or asks for it, and when the
 * connection is lost or somebody signs out. The connection's return is only told.
 */
export function useLoads(load: () => Promise<void>) {
  const { isNetworkConnected, isNetworkRestored } = useConnectivity();
  const { isAnonymousUser } = useSession();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [showOnlineBanner, setShowOnlineBanner] = useState(false);
  const startedAt = useRef(0);

  const start = useNewestCallback(() => {
    startedAt.current = clock.now().getTime();
    setShowOnlineBanner(false);
    return load();
  });

  useFocusEffect(
    useCallback(() => {
      void start();
      return appState.subscribe(state => {
        const isOld = clock.now().getTime() - startedAt.current > OLD_AFTER_MS;
        if (state === 'active' && isOld) void start();
      });
    }, [start]),
  );
  useEffectSkipFirst(() => {
    if (isNetworkConnected === false) void start();
    else setShowOnlineBanner(isNetworkRestored);
  }, [isNetworkConnected]);
  useEffectSkipFirst(() => void start(), [isAnonymousUser]);

  const handleRefresh = useNewestCallback(async () => {
    setIsRefreshing(true);
    await start().finally(() => setIsRefreshing(false));
  });
  // A press on the tab that is open already.
  useScrollToTop(useRef({ scrollToTop: () => void handleRefresh() }));

  return { isNetworkConnected, isRefreshing, showOnlineBanner, handleRefresh };
}
