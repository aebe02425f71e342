import { useFonts } from 'expo-font';
import { Roboto_400Regular } from '@expo-google-fonts/roboto/400Regular';
import { Roboto_400Regular_Italic } from '@expo-google-fonts/roboto/400Regular_Italic';
import { Roboto_500Medium } from '@expo-google-fonts/roboto/500Medium';
import { Roboto_700Bold } from '@expo-google-fonts/roboto/700Bold';

import { FontFamily } from './fonts';

const FONTS = {
  [FontFamily.Regular]: Roboto_400Regular,
  [FontFamily.Medium]: Roboto_500Medium,
  [FontFamily.Bold]: Roboto_700Bold,
  [FontFamily.Italic]: Roboto_400Regular_Italic,
};

/** True once texts can be shown: with the app's fonts, or with the phone's own if they cannot be loaded. */
export function useAppFonts(): boolean {
  const [areLoaded, error] = useFonts(FONTS);
  return areLoaded || error !== null;
}
