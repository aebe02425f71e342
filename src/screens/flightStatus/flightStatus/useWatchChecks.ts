import { useFocusEffect } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { useLatestCallback } from '@/domain/common';
import type { NavigationIdentifier, RouteParams } from '@/state';

/**
 * Counts how often the mascot has checked his watch again. He does this whenever the traveller returns to the screen, except from
 * the airport selection.
 */
export function useWatchChecks(
  params: RouteParams[typeof NavigationIdentifier.FlightStatusScreen],
) {
  const [watchChecks, setWatchChecks] = useState(0);
  const lastVisit = useRef<object>(undefined);
  useFocusEffect(
    useLatestCallback(() => {
      const isFirstVisit = lastVisit.current === undefined;
      const isAfterChoice = params !== lastVisit.current && !params.shouldAnimateMascot;
      lastVisit.current = params;
      if (!isFirstVisit && !isAfterChoice) setWatchChecks(count => count + 1);
    }),
  );
  return watchChecks;
}
