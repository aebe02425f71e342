import { LanguageCode } from '../enumerations/locales';
import type { Localize } from '../utilities/localize';
import { DateFormatVariant, formatUtc } from './dateFormats';
import { getLocale } from './locale';
import { convertLocalToUtc, toUtc, type WallClock } from './wallClock';

/**
 * Formats a station time, in the language of the device. For a real instant, `isOnDeviceClock` chooses between the device's time
 * and UTC, which the airline's services expect.
 */
export function getFormattedDate(clock: WallClock, variant: DateFormatVariant): string;
export function getFormattedDate(
  instant: Date,
  variant: DateFormatVariant,
  isOnDeviceClock: boolean,
): string;
export function getFormattedDate(
  time: WallClock | Date,
  variant: DateFormatVariant,
  isOnDeviceClock = false,
): string {
  const utc = toUtc(time);
  const shown = isOnDeviceClock ? toUtc(convertLocalToUtc(utc)) : utc;
  return formatUtc(shown, variant, getLocale().languageCode);
}

/** Formats a day as "2030-05-02", by its UTC fields. For dates from a picker, or parsed with `parseAsUtc`. */
export const formatIsoDay = (date: Date): string =>
  getFormattedDate(date, DateFormatVariant.ISO8601ShortDate, false);

/** Formats a date for use within a sentence, where French weekdays have no capital. */
export function getDateInSentence(clock: WallClock): string {
  const date = getFormattedDate(clock, DateFormatVariant.WeeklyFullDate);
  const isFrench = getLocale().languageCode === LanguageCode.FR;
  return isFrench ? date.charAt(0).toLowerCase() + date.slice(1) : date;
}

export function getDateAndTime(localize: Localize, clock: WallClock): string {
  return localize('dates.dateAndTime', {
    date: getFormattedDate(clock, DateFormatVariant.ShortDate),
    time: getFormattedDate(clock, DateFormatVariant.Hour),
  });
}

export const getStartOfDay = (time: WallClock): WallClock =>
  convertLocalToUtc(getFormattedDate(time, DateFormatVariant.ISO8601ShortDate));
