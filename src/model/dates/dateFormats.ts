import { LanguageCode } from '../enumerations/locales';
import { capitalized } from '../utilities/texts';

export enum DateFormatVariant {
  ShortDate = 0,
  YearlyFullDate = 1,
  WeeklyFullDate = 2,
  Hour = 3,
  Year = 4,
  ISO8601ShortDate = 5,
  ISO8601FullDate = 6,
  WeeklyLongDate = 7,
  WeeklyShortDate = 8,
  WeeklyFullDateAccessibility = 9,
}

type DateFields = ReturnType<typeof getFields>;
type Format = (fields: DateFields) => string;
type Formats = Record<DateFormatVariant, Format>;

const ISO_FORMATS = {
  [DateFormatVariant.Year]: ({ year }: DateFields) => year,
  [DateFormatVariant.ISO8601ShortDate]: ({ iso }: DateFields) => iso.slice(0, 10),
  [DateFormatVariant.ISO8601FullDate]: ({ iso }: DateFields) => iso.slice(0, 19),
};

const FORMATS: Record<LanguageCode, Formats> = {
  [LanguageCode.EN]: {
    ...ISO_FORMATS,
    [DateFormatVariant.ShortDate]: ({ month, day }) => `${month} ${day}`,
    [DateFormatVariant.YearlyFullDate]: ({ month, day, year }) => `${month} ${day}, ${year}`,
    [DateFormatVariant.WeeklyFullDate]: ({ weekday, shortMonth, day }) =>
      `${weekday}, ${shortMonth}. ${day}`,
    [DateFormatVariant.WeeklyLongDate]: ({ weekday, month, day, year }) =>
      `${weekday}, ${month} ${day}, ${year}`,
    [DateFormatVariant.WeeklyShortDate]: ({ shortWeekday, shortMonth, day }) =>
      `${shortWeekday} ${shortMonth} ${day}`,
    [DateFormatVariant.WeeklyFullDateAccessibility]: ({ weekday, month, day }) =>
      `${weekday} ${month} ${day}`,
    [DateFormatVariant.Hour]: ({ hours, minutes }) =>
      `${hours % 12 || 12}:${minutes}${hours < 12 ? 'am' : 'pm'}`,
  },
  [LanguageCode.FR]: {
    ...ISO_FORMATS,
    [DateFormatVariant.ShortDate]: ({ day, month }) => `${day} ${month}`,
    [DateFormatVariant.YearlyFullDate]: ({ day, month, year }) => `${day} ${month} ${year}`,
    [DateFormatVariant.WeeklyFullDate]: ({ weekday, day, shortMonth }) =>
      capitalized(`${weekday} ${day} ${shortMonth}`),
    [DateFormatVariant.WeeklyLongDate]: ({ weekday, day, shortMonth, year }) =>
      `${weekday} ${day} ${shortMonth} ${year}`,
    [DateFormatVariant.WeeklyShortDate]: ({ shortWeekday, day, shortMonth }) =>
      `${shortWeekday} ${day} ${shortMonth}`,
    [DateFormatVariant.WeeklyFullDateAccessibility]: ({ weekday, day, month }) =>
      `${weekday} ${day} ${month}`,
    [DateFormatVariant.Hour]: ({ hours, minutes }) => `${hours}:${minutes}`,
  },
};

const NAMES = {
  [LanguageCode.EN]: {
    firstOfMonth: '1',
    months: names(
      'January February March April May June July August September October November December',
    ),
    shortMonths: names('Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'),
    weekdays: names('Sunday Monday Tuesday Wednesday Thursday Friday Saturday'),
    shortWeekdays: names('Sun Mon Tue Wed Thu Fri Sat'),
  },
  [LanguageCode.FR]: {
    firstOfMonth: '1er',
    months: names(
      'janvier février mars avril mai juin juillet août septembre octobre novembre décembre',
    ),
    shortMonths: names('janv. févr. mars avr. mai juin juil. août sept. oct. nov. déc.'),
    weekdays: names('dimanche lundi mardi mercredi jeudi vendredi samedi'),
    shortWeekdays: names('dim. lun. mar. mer. jeu. ven. sam.'),
  },
};

function names(list: string): string[] {
  return list.split(' ');
}

function getFields(date: Date, language: LanguageCode) {
  const { firstOfMonth, months, shortMonths, weekdays, shortWeekdays } = NAMES[language];
  const iso = date.toISOString();
  const day = date.getUTCDate();
  return {
    iso,
    year: iso.slice(0, 4),
    month: months[date.getUTCMonth()],
    shortMonth: shortMonths[date.getUTCMonth()],
    weekday: weekdays[date.getUTCDay()],
    shortWeekday: shortWeekdays[date.getUTCDay()],
    day: day === 1 ? firstOfMonth : day,
    hours: date.getUTCHours(),
    minutes: iso.slice(14, 16),
  };
}

/** Formats the UTC fields of a date. */
export function formatUtc(date: Date, variant: DateFormatVariant, language: LanguageCode): string {
  return FORMATS[language][variant](getFields(date, language));
}
