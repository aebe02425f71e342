import { appState } from '@/platform/appState';
import { getLocaleSetting } from '@/platform/locale';

import { LanguageCode, type Locale, Locales } from '../enumerations/locales';

let locale: Locale | undefined;

// The setting can only change while the traveller is away from the app.
appState.subscribe(() => (locale = undefined));

/** The supported locale for the device's setting. It is kept, because lists need it hundreds of times. */
export function getLocale(): Locale {
  return (locale ??= chooseLocale(getLocaleSetting()));
}

function chooseLocale(setting: string): Locale {
  // Only the first part is the language. In later parts, "fr" can stand for France or Friday: "en_CA@rg=frzzzz", "en_CA_u_fw_fri".
  const [language] = setting.toLowerCase().split(/[^a-z]/);
  if (language === LanguageCode.FR) return Locales.FrenchCA;
  return setting.includes('en-US') ? Locales.EnglishUS : Locales.EnglishCA;
}
