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
  getDateAndTime,
  getDateInSentence,
  getFormattedDate,
  getStartOfDay,
  formatIsoDay,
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
