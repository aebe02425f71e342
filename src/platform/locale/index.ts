import { I18nManager, Platform, Settings } from 'react-native';

/** The phone's language and region as its settings hold them: "fr_CA" as a rule, "fr-CA" on some phones. */
export function readLocaleSetting(): string {
  if (Platform.OS !== 'ios') return I18nManager.getConstants().localeIdentifier ?? '';
  return Settings.get('AppleLocale') || Settings.get('AppleLanguages')?.[0] || '';
}
