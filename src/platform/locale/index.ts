import { getLocales } from 'expo-localization';
import { Platform, Settings } from 'react-native';

/** The language and region in the phone's settings, usually in the form "fr_CA", but "fr-CA" on some iPhones. */
export function getLocaleSetting(): string {
  // On Android, React Native's own constant is not updated if the traveller changes the language while the app's process runs.
  if (Platform.OS !== 'ios') return getLocales()[0]?.languageTag.replaceAll('-', '_') ?? '';
  return Settings.get('AppleLocale') || Settings.get('AppleLanguages')?.[0] || '';
}
