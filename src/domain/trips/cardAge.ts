import { ignoreFutureTime } from '@/cache';
import { clock } from '@/platform/clock';

const OUTDATED_AFTER_MS = 5 * 60_000;

/** When the phone last heard something that cards drawn before do not tell. */
let outdatedAt = 0;

export function markCardsOutdated(): void {
  outdatedAt = clock.now().getTime();
}

/** After a while, countdowns and flight times on a screen that was left open are out of date too. */
export const areCardsOutdated = (loadedAt: number): boolean =>
  clock.now().getTime() - ignoreFutureTime(loadedAt) >= OUTDATED_AFTER_MS ||
  ignoreFutureTime(outdatedAt) > loadedAt;
