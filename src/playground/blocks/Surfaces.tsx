/*
 * Shows shadows and a scroll view with a header. Both samples are static apart from the app bar's
 * mode, which comes from the playground's shared state.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { HeaderSafeScrollView, ShadowView } from '@/components';
import { ColorPalette, type Shadow, Shadows } from '@/theme';

import { Block } from '../Block';
import { usePlaygroundScreen } from '../usePlaygroundScreen';

export function ShadowSamples() {
  // Takes the entries straight from the theme, so a shadow added there appears here with its name
  // as label and key.
  const shadows: [name: string, shadow: Shadow][] = Object.entries(Shadows);
  return (
    <Block title="Shadows" look="large">
      {shadows.map(([name, shadow]) => (
        <ShadowView key={name} shadow={shadow} style={styles.card}>
          <Text>{name}</Text>
        </ShadowView>
      ))}
    </Block>
  );
}

export function ScrolledHeader() {
  const mode = usePlaygroundScreen('mode');
  return (
    <Block title="Header Safe Scroll View">
      <View style={styles.window}>
        <HeaderSafeScrollView
          ScrollComponent={ScrollView}
          appBarProps={{ iconVariant: 'BackClose', mode }}
          titleProps={{ title: 'Scroll me' }}
        >
          <View style={styles.page} />
        </HeaderSafeScrollView>
      </View>
    </Block>
  );
}

/**
 * The page must be taller than its window, or there would be nothing to scroll: 600 plus two
 * margins of 16 makes 632, against a window of 200.
 */
const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 10, backgroundColor: ColorPalette.white },
  window: { height: 200, backgroundColor: ColorPalette.lightBlue300 },
  page: { height: 600, margin: 16, borderRadius: 10, backgroundColor: ColorPalette.yellow300 },
});
