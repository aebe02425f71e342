export { addDaysToDate, countDaysBetween, parseDateFromMMYY } from './calendar';
export { DateFormatVariant } from './dateFormats';
export {
  addTimespan,
  convertStringOffsetToTimespan,
  type Duration,
  getDuration,
  negateTimespan,
} from './durations';
export {
  formatIsoDay,
  getDateAndTime,
  getDateInSentence,
  getFormattedDate,
  getStartOfDay,
} from './formattedDate';
export { getLocale } from './locale';
export { convertToTimeZone, getClockAt } from './timeZones';
export {
  convertLocalToUtc,
  fromUtc,
  getDifferenceMs,
  parseAsUtc,
  toUtc,
  type WallClock,
} from './wallClock';
