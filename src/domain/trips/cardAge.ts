import { ignoreFutureTime } from '@/cache';
import { clock } from '@/platform/clock';

const OUTDATED_AFTER_MS = 5 * 60_000;

/** When the phone last received an update that older cards do not show. */
let outdatedAt = 0;

export function markCardsOutdated(): void {
  outdatedAt = clock.now().getTime();
}

/** Whether there is a newer update, or the cards are so old that their countdowns and flight times may be wrong. */
export const areCardsOutdated = (loadedAt: number): boolean =>
  clock.now().getTime() - ignoreFutureTime(loadedAt) >= OUTDATED_AFTER_MS ||
  ignoreFutureTime(outdatedAt) > loadedAt;
