import { logger } from '@/services/logger';
import type { NavigationIdentifier } from '@/state';

import { useEffectOnce } from './effects';

/** Counts the visits of a screen. Coming back to it from the next one is none. */
export function useScreenLog(route: NavigationIdentifier) {
  useEffectOnce(() => logOpening(route));
}

/** Of a screen, or of a dialog that is counted too. */
export const logOpening = (pageName: string) =>
  logger.log({ level: 'info', attributes: { pageName, eventType: 'initialize' } });
