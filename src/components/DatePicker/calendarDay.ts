/**
 * Noon of the date's day on the device's calendar, or a little later if the device is more than twelve hours ahead of UTC. So the
 * result is on the same day in UTC.
 */
export function toMiddleOfDay(date: Date): Date {
  const hoursAhead = -date.getTimezoneOffset() / 60;
  const hour = Math.max(12, Math.ceil(hoursAhead));
  return new Date(date.getFullYear(), date.getMonth(), date.getDate(), hour);
}

/**
 * The day that a field shows for a date. With `isLocalDate`, this is its day on the device's calendar, otherwise its day in UTC.
 */
export function getShownDay(date: Date, isLocalDate: boolean): Date {
  return toMiddleOfDay(
    isLocalDate ? date : new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate()),
  );
}

/** The day itself, or the nearest one within the limits. */
export function clampDay(day: Date, minDate?: Date, maxDate?: Date): Date {
  if (minDate && day < minDate) return toMiddleOfDay(minDate);
  return maxDate && day > maxDate ? toMiddleOfDay(maxDate) : day;
}
