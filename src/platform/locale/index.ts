import { getLocales } from 'expo-localization';
import { Platform, Settings } from 'react-native';

/** The phone's language and region as its settings hold them: "fr_CA" as a rule, "fr-CA" on some phones. */
export function getLocaleSetting(): string {
  // React Native's own constant stays what it was when Android started the process.
  if (Platform.OS !== 'ios') return getLocales()[0]?.languageTag.replaceAll('-', '_') ?? '';
  return Settings.get('AppleLocale') || Settings.get('AppleLanguages')?.[0] || '';
}
