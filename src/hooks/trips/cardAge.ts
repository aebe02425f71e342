import { pastTime } from '@/cache';
import { clock } from '@/platform/clock';

import { hasFlightChangedSince } from '../flights/tripNews';

const OLD_AFTER_MS = 5 * 60_000;

/** By then, countdowns and flight times on a screen that was left open are out of date. */
export const areCardsOld = (loadedAt: number): boolean =>
  clock.now().getTime() - pastTime(loadedAt) >= OLD_AFTER_MS || hasFlightChangedSince(loadedAt);
