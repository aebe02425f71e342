import { Text, View } from 'react-native';

import { type TextKey, useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface PaymentFactProps {
  label: TextKey;
  value?: string;
  look?: 'plain' | 'good' | 'bad';
}

/** A line with a label and a value, on a page about the outcome of a payment or refund. */
export function PaymentFact({ label, value, look = 'plain' }: PaymentFactProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <View accessible aria-label={[localize(label), value].join(' ')} style={styles.fact}>
      <Text style={styles.label}>{localize(label)}</Text>
      <Text style={[styles.value, styles[look]]}>{value}</Text>
    </View>
  );
}
