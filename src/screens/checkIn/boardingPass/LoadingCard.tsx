import { Text, View } from 'react-native';

import { LoadingRing } from '@/assets';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

/** Stands where the pass will be. Unlike a loading page it leaves the way back open. */
export function LoadingCard() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <View style={styles.loadingCard}>
      <LoadingRing />
      <Text style={styles.loadingText}>{localize('home.boardingPass.loading.title')}</Text>
    </View>
  );
}
