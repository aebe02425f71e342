import { Text, View } from 'react-native';

import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

const DOTS = Array.from({ length: 8 }, () => '●').join(' ');

/** Always shows the same number of dots, which says nothing about the length of the password. */
export function HiddenPassword() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <View>
      <Text style={styles.label}>{localize('accountInformation.password')}</Text>
      <Text aria-hidden style={styles.dots}>
        {DOTS}
      </Text>
    </View>
  );
}
