import { pastTime } from '@/cache';
import { clock } from '@/platform/clock';

const OLD_AFTER_MS = 5 * 60_000;

/** When the phone last heard something that cards drawn before do not tell. */
let outdatedAt = 0;

export function outdateCards(): void {
  outdatedAt = clock.now().getTime();
}

/** After a while, countdowns and flight times on a screen that was left open are out of date too. */
export const areCardsOld = (loadedAt: number): boolean =>
  clock.now().getTime() - pastTime(loadedAt) >= OLD_AFTER_MS || pastTime(outdatedAt) > loadedAt;
