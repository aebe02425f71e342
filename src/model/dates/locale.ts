import { appState } from '@/platform/appState';
import { readLocaleSetting } from '@/platform/locale';

import { type Locale, Locales } from '../enumerations/locales';

let locale: Locale | undefined;

// The setting can only change while the traveller is away from the app.
appState.subscribe(() => (locale = undefined));

/** The device's locale, or what comes closest to it. Lists ask for it hundreds of times, so it is kept. */
export function getLocale(): Locale {
  return (locale ??= chooseLocale(readLocaleSetting()));
}

function chooseLocale(setting: string): Locale {
  if (setting.includes('fr')) return Locales.FrenchCA;
  return setting.includes('en-US') ? Locales.EnglishUS : Locales.EnglishCA;
}
