import { StyleSheet, View } from 'react-native';

import { ColorPalette } from '@/theme';

/** The short bar at the top of a panel that slides up. */
export const SheetHandle = () => <View style={styles.handle} />;

const styles = StyleSheet.create({
  handle: {
    alignSelf: 'center',
    width: 45,
    height: 4,
    borderRadius: 20,
    backgroundColor: ColorPalette.darkBlue100,
  },
});
