import { Text, View } from 'react-native';

import { LoadingRing } from '@/assets';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

/** Shown in place of the boarding pass while it loads. Unlike a loading page, it lets the traveller go back. */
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
