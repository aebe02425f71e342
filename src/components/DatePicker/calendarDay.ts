/**
 * A moment of the day on which the device's calendar has this date, chosen so that UTC has the same day: noon, or a
 * little later where the clocks are more than twelve hours ahead.
 */
export function toMiddleOfDay(date: Date): Date {
  const hoursAhead = -date.getTimezoneOffset() / 60;
  const hour = Math.max(12, Math.ceil(hoursAhead));
  return new Date(date.getFullYear(), date.getMonth(), date.getDate(), hour);
}

/** The day that a field shows for a date: the device's own day, or else the one in UTC. */
export function getShownDay(date: Date, isLocalDate: boolean): Date {
  return toMiddleOfDay(
    isLocalDate ? date : new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate()),
  );
}

/** A picker shows the nearest day that it offers. */
export function clampDay(day: Date, minDate?: Date, maxDate?: Date): Date {
  if (minDate && day < minDate) return toMiddleOfDay(minDate);
  return maxDate && day > maxDate ? toMiddleOfDay(maxDate) : day;
}
