import { getLocales } from 'expo-localization';
import { Platform, Settings } from 'react-native';

/** The language and region in the phone's settings, usually in the form "fr_CA", but "fr-CA" on some iPhones. */
export function getLocaleSetting(): string {
  // React Native's own constant keeps the value from when Android started the process.
  if (Platform.OS !== 'ios') return getLocales()[0]?.languageTag.replaceAll('-', '_') ?? '';
  return Settings.get('AppleLocale') || Settings.get('AppleLanguages')?.[0] || '';
}
