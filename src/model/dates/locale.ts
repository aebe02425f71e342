import { Locales, type Locale } from '../enumerations/locales';

export function getLocale(): Locale {
  return Locales.EnglishCA;
}
