/*
 * Turns country and province codes into names in the phone's language, and builds picker options
 * from those names. The long tables are loaded by the first lookup, not by importing this module.
 * Each name passes through one helper that reads the locale at call time and nothing is cached
 * here, so both the labels and the sort order follow a change of language at the next call.
 */
import { getLocale } from '../dates/locale';
import { CountryCode, LanguageCode } from '../enumerations/locales';
import type { PickerOption } from '../utilities/pickerOption';
import { normalizeForSearch } from '../utilities/texts';
import type * as Tables from './countries';

// eslint-disable-next-line @typescript-eslint/no-require-imports -- long tables that only a few forms need
const loadTables = (): typeof Tables => require('./countries');

function getLocationName(
  isLongForm: boolean,
  names: Tables.LocationNames | undefined,
): string | undefined {
  if (!names) return undefined;
  // A place without a long name falls back to the short one in the same language. This works
  // because the defaults refer to names that stand earlier in the pattern.
  const { nameEn, nameFr, longNameEn = nameEn, longNameFr = nameFr } = names;
  if (getLocale().languageCode === LanguageCode.FR) return isLongForm ? longNameFr : nameFr;
  return isLongForm ? longNameEn : nameEn;
}

export function getCountryName(
  countryCode: string | undefined,
  isLongForm = false,
): string | undefined {
  return getLocationName(isLongForm, loadTables().COUNTRIES[countryCode ?? '']);
}

export function getProvinceName(
  countryCode: string | undefined,
  provinceCode: string | undefined,
): string | undefined {
  const provinces = loadTables().PROVINCES[countryCode ?? ''];
  return getLocationName(false, provinces?.[provinceCode ?? '']);
}

/** The options of a country picker. By default all countries, beginning with the two where most passengers live. */
export function getCountryList(
  countryCodes: readonly string[] = getCountryCodes(),
): PickerOption<string>[] {
  return countryCodes.map(code => ({ label: getCountryName(code) ?? '', value: code }));
}

function getCountryCodes(): string[] {
  const first: string[] = [CountryCode.US, CountryCode.CA];
  // A Set keeps the first occurrence of a value, so these two stay on top and don't appear again
  // at their alphabetical place.
  return [...new Set([...first, ...sortByName(loadTables().COUNTRIES)])];
}

export function getProvinceList(countryCode: string): PickerOption<string>[] {
  // A country that has no entry in the table gets an empty list.
  const codes = sortByName(loadTables().PROVINCES[countryCode] ?? {});
  return codes.map(code => ({ label: getProvinceName(countryCode, code) ?? '', value: code }));
}

/** The codes of places, sorted by their names in the phone's language. */
function sortByName(places: Readonly<Record<string, Tables.LocationNames>>): string[] {
  return Object.entries(places)
    .map(([code, names]) => ({
      code,
      name: normalizeForSearch(getLocationName(false, names) ?? ''),
    }))
    .sort((one, other) => (one.name < other.name ? -1 : 1))
    .map(({ code }) => code);
}
