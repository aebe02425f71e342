import { fromUtc, type WallClock } from '@/model/dates';

/** A time of the day on which most samples take place. Its odd milliseconds must never show. */
export const createDate = ({
  year = '2024',
  month = '06',
  day = '06',
  hour = '09',
  minutes = '00',
} = {}): WallClock => fromUtc(new Date(Date.UTC(+year, +month - 1, +day, +hour, +minutes, 0, 13)));
