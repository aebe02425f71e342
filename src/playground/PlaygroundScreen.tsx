import { ScrollView, View } from 'react-native';

import { AppBar, Modals, Title, usePageTitle } from '@/components';
import { useTheme } from '@/theme';

import { blocks } from './blocks';
import { getPlaygroundModals } from './modals';
import { getStyles } from './styles';
import { usePlaygroundScreen } from './usePlaygroundScreen';

/** Every component in all its states, for those who build and test the app. */
export function PlaygroundScreen() {
  const styles = getStyles(useTheme());
  const playground = usePlaygroundScreen();
  usePageTitle('Playground'); // after its samples, which have titles too
  return (
    <View style={styles.container}>
      <AppBar iconVariant="NotificationsOnly" sizeVariant="Large">
        <Title variant="Large" title="Playground" />
      </AppBar>
      <ScrollView contentContainerStyle={styles.content}>
        {blocks.map(Sample => (
          <Sample key={Sample.name} playground={playground} />
        ))}
      </ScrollView>
      <Modals
        modals={getPlaygroundModals(playground)}
        currentModal={playground.currentModal}
        error={playground.error}
        onErrorClose={() => playground.setError(undefined)}
      />
    </View>
  );
}
