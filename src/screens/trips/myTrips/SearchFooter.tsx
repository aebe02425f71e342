import { Text, View } from 'react-native';

import { Button } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

export function SearchFooter({ onPress }: { onPress: () => void }) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <View style={styles.footer}>
      <Text style={styles.footerText}>{localize('mytrips.footerTitle')}</Text>
      <Button
        variant="secondary"
        text={localize('mytrips.searchBookingCTA')}
        onPress={onPress}
        style={styles.footerButton}
      />
    </View>
  );
}
