import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { useSession } from '@/hooks/account';
import { useEffectSkipFirst, useNewestCallback } from '@/hooks/common';
import { useConnectivity } from '@/hooks/device';
import { areCardsOld } from '@/hooks/trips';
import { appState } from '@/platform/appState';
import { clock } from '@/platform/clock';

/**
 * Loads Home each time that it is shown, when the traveller comes back to the app after a while or asks for news, when the
 * connection is lost, and when somebody signs in or out. When the connection returns, a banner offers to load.
 */
export function useLoads(load: (isAskedFor: boolean) => Promise<void>) {
  const { isNetworkConnected, isNetworkRestored } = useConnectivity();
  const { isAnonymousUser } = useSession();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [showOnlineBanner, setShowOnlineBanner] = useState(false);
  const loadedAt = useRef(0);

  const start = useNewestCallback((isAskedFor: boolean) => {
    const noteTime = () => {
      loadedAt.current = clock.now().getTime();
    };
    noteTime();
    setShowOnlineBanner(false);
    return load(isAskedFor).finally(noteTime);
  });

  const renewIfOld = useNewestCallback(() => {
    if (areCardsOld(loadedAt.current)) void start(false);
  });

  useFocusEffect(
    useCallback(() => {
      void start(false);
      return appState.subscribe(state => {
        if (state === 'active') renewIfOld();
      });
    }, [start, renewIfOld]),
  );
  useEffectSkipFirst(() => {
    if (isNetworkConnected === false) void start(false);
    else setShowOnlineBanner(isNetworkRestored);
  }, [isNetworkConnected]);
  useEffectSkipFirst(() => void start(false), [isAnonymousUser]);

  const handleRefresh = useNewestCallback(async () => {
    setIsRefreshing(true);
    await start(true).finally(() => setIsRefreshing(false));
  });
  // A press on the tab that is open already.
  useScrollToTop(useRef({ scrollToTop: () => void handleRefresh() }));

  return { isNetworkConnected, isRefreshing, showOnlineBanner, handleRefresh, renewIfOld };
}
