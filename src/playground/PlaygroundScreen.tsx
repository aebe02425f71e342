import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';

import { AppBar, Title, usePageTitle } from '@/components';
import { useTheme } from '@/theme';

import { blocks } from './blocks';
import { CartBar } from './CartBar';
import { PlaygroundModals } from './PlaygroundModals';
import { getStyles } from './styles';
import { resetPlayground } from './usePlaygroundScreen';

/** Every widget in all its states, for those who build and test the app. */
export function PlaygroundScreen() {
  const styles = getStyles(useTheme());
  usePageTitle('Playground'); // after its samples, which have titles too
  useEffect(() => resetPlayground, []);
  return (
    <View style={styles.container}>
      <AppBar iconVariant="NotificationsOnly" sizeVariant="Large">
        <Title variant="Large" title="Playground" />
      </AppBar>
      <ScrollView style={styles.gallery} contentContainerStyle={styles.content}>
        {blocks.map((Sample, index) => (
          <Sample key={index} />
        ))}
      </ScrollView>
      <CartBar />
      <PlaygroundModals />
    </View>
  );
}
