import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';

import { AppBar, Title, usePageTitle } from '@/components';
import { useTheme } from '@/theme';

import { blocks } from './blocks';
import { CartBar } from './CartBar';
import { PlaygroundModals } from './PlaygroundModals';
import { getStyles } from './styles';
import { resetPlayground } from './usePlaygroundScreen';

/** A gallery of the app's components and widgets in their different states, for developers and testers. */
export function PlaygroundScreen() {
  const styles = getStyles(useTheme());
  usePageTitle('Playground'); // replaces the titles that the samples have set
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
