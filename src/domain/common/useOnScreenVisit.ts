import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { noop } from '@/model/utilities';
import { appState } from '@/platform/appState';

import { useLatestCallback } from './useLatestCallback';

const MINUTE_MS = 60_000;

/**
 * Calls `onVisit` when the screen is shown and when the traveller returns to the app. Calls `onMinute` at the same moments, and
 * every minute while the screen is shown, so that it can update a countdown.
 */
export function useOnScreenVisit(onVisit: () => void, onMinute: () => void = noop) {
  const visit = useLatestCallback(onVisit);
  useFocusEffect(
    useCallback(() => {
      onMinute();
      visit();
      const timer = setInterval(onMinute, MINUTE_MS);
      const unsubscribe = appState.subscribe(state => {
        if (state !== 'active') return;
        onMinute();
        visit();
      });
      return () => {
        clearInterval(timer);
        unsubscribe();
      };
    }, [visit, onMinute]),
  );
}
