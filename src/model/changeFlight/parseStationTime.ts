import { convertLocalToUtc, type WallClock } from '../dates/wallClock';

/** Nothing when the airline has no time, which it also tells with an empty text or the year 1. */
export function parseStationTime(text: string | undefined): WallClock | undefined {
  const time = convertLocalToUtc(text ?? '');
  return time.getUTCFullYear() > 1 ? time : undefined;
}
