import { useFocusEffect } from '@react-navigation/native';
import { useRef, useState } from 'react';

import { useLatestCallback } from '@/domain/common';
import type { NavigationIdentifier, RouteParams } from '@/state';

/**
 * How often the mascot has checked his watch again: whenever the traveller comes back to the screen, unless from the
 * choice of an airport.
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
