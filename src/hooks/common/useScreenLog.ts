import { logger } from '@/services/logger';
import type { NavigationIdentifier } from '@/state';

import { useEffectOnce } from './effects';

/** Counts the visits of a screen. Coming back to it from the next one is none. */
export function useScreenLog(route: NavigationIdentifier) {
  useEffectOnce(() =>
    logger.log({ level: 'info', attributes: { pageName: route, eventType: 'initialize' } }),
  );
}
