import { useEffect } from 'react';

import { logger, type LoggerEvent } from '@/services/logger';
import type { NavigationIdentifier } from '@/state';

/** Whom or what a screen is about. */
export type ScreenSubject = Pick<
  NonNullable<LoggerEvent['context']>,
  'PassengerKey' | 'JourneyKey'
>;

/** Counts the visits of a screen, for each subject one. Coming back to it from the next screen is none. */
export function useScreenLog(
  route: NavigationIdentifier,
  { PassengerKey, JourneyKey }: ScreenSubject = {},
) {
  useEffect(
    () => logPageOpened(route, { PassengerKey, JourneyKey }),
    [route, PassengerKey, JourneyKey],
  );
}

/** Of a screen, or of a dialog that is counted too. */
export const logPageOpened = (pageName: string, context?: LoggerEvent['context']) =>
  logger.log({
    level: 'info',
    attributes: { pageName, eventType: 'initialize' },
    context,
  });
