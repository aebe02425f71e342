import { useEffect } from 'react';

import { logger, type LoggerEvent } from '@/services/logger';
import type { NavigationIdentifier } from '@/state';

/** The passenger or journey that a screen is about. */
export type ScreenSubject = Pick<
  NonNullable<LoggerEvent['context']>,
  'PassengerKey' | 'JourneyKey'
>;

/** Logs when a screen is opened, and when its subject changes. Returning to it from the next screen is not logged. */
export function useScreenLog(
  route: NavigationIdentifier,
  { PassengerKey, JourneyKey }: ScreenSubject = {},
) {
  useEffect(
    () => logPageOpened(route, { PassengerKey, JourneyKey }),
    [route, PassengerKey, JourneyKey],
  );
}

/** The page is a screen or a dialog. */
export const logPageOpened = (pageName: string, context?: LoggerEvent['context']) =>
  logger.log({
    level: 'info',
    attributes: { pageName, eventType: 'initialize' },
    context,
  });
