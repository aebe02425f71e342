import { fromUtc, type WallClock } from '@/model/dates';

/** A time for samples. It has milliseconds, which must not be visible anywhere. */
export const createDate = ({
  year = '2024',
  month = '06',
  day = '06',
  hour = '09',
  minutes = '00',
} = {}): WallClock => fromUtc(new Date(Date.UTC(+year, +month - 1, +day, +hour, +minutes, 0, 13)));
