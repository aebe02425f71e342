import { useEffect } from 'react';

import { logger } from '@/services/logger';
import type { NavigationIdentifier } from '@/state';

interface SeatVisit {
  PassengerKey: string;
  /** The airline's reports know a flight's key by this name. */
  JourneyKey: string;
}

/** Counts for how many passengers and flights seats are looked at. */
export function useVisitLog(
  pageName: NavigationIdentifier,
  { PassengerKey, JourneyKey }: SeatVisit,
) {
  useEffect(
    () =>
      logger.log({
        level: 'info',
        attributes: { pageName, eventType: 'initialize' },
        context: { PassengerKey, JourneyKey },
      }),
    [pageName, PassengerKey, JourneyKey],
  );
}
