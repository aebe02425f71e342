import { convertLocalToUtc, type WallClock } from '../dates/wallClock';

/** Undefined if the airline has no time. It then sends no text, an empty text or the year 1. */
export function parseStationTime(text: string | undefined): WallClock | undefined {
  const time = convertLocalToUtc(text ?? '');
  return time.getUTCFullYear() > 1 ? time : undefined;
}
