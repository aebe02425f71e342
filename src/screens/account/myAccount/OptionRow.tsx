/*
 * Renders one row of the account page as a single pressable element, so screen readers get title
 * and detail joined into one label, separated by a comma.
 */
import { Text, View } from 'react-native';

import { Icon } from '@/assets';
import { LimitedText, LONG_WORD_SCALE, PressArea } from '@/components';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface OptionRowProps {
  title: string;
  detail: string;
  onPress: () => void;
  /**
   * Set on the bottom row, where a separating line would have nothing below it to separate.
   */
  isLast?: boolean;
}

/** Opens a part of the account. */
export function OptionRow({ title, detail, onPress, isLast = false }: OptionRowProps) {
  const styles = getStyles(useTheme());
  return (
    <PressArea
      label={`${title}, ${detail}`}
      onPress={onPress}
      style={[styles.row, !isLast && styles.separated]}
    >
      <View style={styles.rowTexts}>
        <LimitedText largestScale={LONG_WORD_SCALE} style={styles.rowTitle}>
          {title}
        </LimitedText>
        <Text style={styles.text}>{detail}</Text>
      </View>
      <Icon name="chevron_small_right" size={12} />
    </PressArea>
  );
}
