export { addDaysToDate, countMidnights, parseDateFromMMYY } from './calendar';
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
  writeDay,
} from './formattedDate';
export { getLocale } from './locale';
export { convertToTimeZone, getClockAt } from './timeZones';
export {
  convertLocalToUtc,
  fromUtc,
  getShiftMs,
  readInUtc,
  toUtc,
  type WallClock,
} from './wallClock';
