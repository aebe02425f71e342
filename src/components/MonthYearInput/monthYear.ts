import { parseDateFromMMYY } from '@/model/dates';
import { MONTH_YEAR_REGEX } from '@/model/limits';

/** A month, and a year from 2000 to 2099 whose last digit may be missing. */
const LONG_YEAR = /^(\d{1,2}[/\-., ]?)20(\d{1,2})$/;

const isPartialMonthYear = (text: string) => MONTH_YEAR_REGEX.test(text) || LONG_YEAR.test(text);

/**
 * Cuts a text off before the first character that does not fit a month and a year. Spaces around the separator are removed,
 * because password managers fill in "12 / 30".
 */
export function cleanMonthYear(written: string): string {
  const text = written.trimStart().replace(/ *([/\-.,]) */, '$1');
  const wrong = [...text].findIndex((_, index) => !isPartialMonthYear(text.slice(0, index + 1)));
  return wrong === -1 ? text : text.slice(0, wrong);
}

/** Formats "1-25" and "1/2025" as "01/25". A text of one or two characters is not formatted yet. */
export function formatMonthYear(text: string): string {
  const cleaned = cleanMonthYear(text);
  const short = MONTH_YEAR_REGEX.test(cleaned) ? cleaned : cleaned.replace(LONG_YEAR, '$1$2');
  const [, month = '', , year = ''] = MONTH_YEAR_REGEX.exec(short) ?? [];
  return cleaned.length > 2 ? `${month.padStart(2, '0')}/${year}` : cleaned;
}

/** Returns the first day of a month written as "01/25", on the device's calendar. */
export function parseMonthYear(text: string): Date | undefined {
  return /^\d\d\/\d\d$/.test(text) ? parseDateFromMMYY(text, '/') : undefined;
}
