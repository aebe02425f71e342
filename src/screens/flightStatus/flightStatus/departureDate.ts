import { addDaysToDate, DateFormatVariant, getFormattedDate } from '@/model/dates';

export enum FlightStatusDepartureDate {
  Today,
  Tomorrow,
}

/** The day in the phone's time zone, as "yyyy-MM-dd". */
export function getDateFrom(day: FlightStatusDepartureDate, now: Date): string {
  const date = day === FlightStatusDepartureDate.Tomorrow ? addDaysToDate(now, 1) : now;
  return getFormattedDate(date, DateFormatVariant.ISO8601ShortDate, true);
}
