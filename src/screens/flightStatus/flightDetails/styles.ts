/*
 * Makes the page fill the screen in a white that does not follow the theme.
 */
import { StyleSheet } from 'react-native';

import { ColorPalette } from '@/theme';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ColorPalette.white },
});
