import { Text, View } from 'react-native';

import { type TextKey, useLocalization } from '@/localization';
import { EMPTY_FIELD_VALUE } from '@/model/limits';
import { accessibleAbbreviation } from '@/model/utilities';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface AccountFieldProps {
  label: TextKey;
  value: string | undefined;
  /** Makes the screen reader spell the value. For numbers and codes. */
  isSpelled?: boolean;
}

/** Shows one of the member's details, with its label. */
export function AccountField({ label, value = '', isSpelled = false }: AccountFieldProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const name = localize(label);
  return (
    <View accessible aria-label={`${name} ${isSpelled ? accessibleAbbreviation(value) : value}`}>
      <Text style={styles.label}>{name}</Text>
      <Text style={styles.value}>{value || EMPTY_FIELD_VALUE}</Text>
    </View>
  );
}
