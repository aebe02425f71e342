import { addDaysToDate } from '@/model/dates';
import { CachePropertyType as Type } from '@/model/records';
import { clock } from '@/platform/clock';

/** When an object was written, in milliseconds since 1970. */
export const writeTime = { lastModified: Type.Double } as const;

/** For telling an age. A time that is still to come was taken while the phone's clock ran ahead: it counts as long ago. */
export const ignoreFutureTime = (time: number): number => (time > clock.now().getTime() ? 0 : time);

export const secondsAgo = (seconds: number): number => clock.now().getTime() - seconds * 1000;

export const minutesAgo = (minutes: number): number => secondsAgo(minutes * 60);

/** The same time of day on an earlier day of the device's calendar. */
export const daysAgo = (days: number): number => addDaysToDate(clock.now(), -days).getTime();
