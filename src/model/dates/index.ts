export { addDaysToDate, countMidnights, getDayShift, parseDateFromMMYY } from './calendar';
export { DateFormatVariant } from './dateFormats';
export {
  addTimespan,
  convertMinutesToMilliseconds,
  convertStringOffsetToTimespan,
  type Duration,
  getDuration,
  isTimespanLessThan,
  negateTimespan,
  type Timespan,
} from './durations';
export {
  getDateAndTime,
  getDateInSentence,
  getFormattedDate,
  getStartOfDay,
  writeDay,
} from './formattedDate';
export { getLocale } from './locale';
export { convertToTimeZone, getClockAt } from './timeZones';
export { convertLocalToUtc, fromUtc, readInUtc, toUtc, type WallClock } from './wallClock';
