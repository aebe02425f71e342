/*
 * Draws a field that looks like an input but works as a button, with a title above the current
 * value. It keeps no state: a newly chosen value appears once the caller passes it as `value`.
 */
import type { Ref } from 'react';
import { Text, View } from 'react-native';

import { Icon } from '@/assets';
import { useTheme } from '@/theme';

import { PressArea } from '../PressArea';
import { getStyles } from './styles';

interface DropdownLinkFieldProps {
  ref?: Ref<View>;
  title: string;
  value: string;
  /**
   * Changes only the border colour. The text of the error is neither shown here nor part of the
   * label.
   */
  hasError?: boolean;
  /** Opens the screen on which the value is chosen. */
  onPress: () => void;
}

export function DropdownLinkField(props: DropdownLinkFieldProps) {
  const { ref, title, value, hasError = false, onPress } = props;
  const styles = getStyles(useTheme(), hasError);
  return (
    <PressArea ref={ref} label={`${title} ${value}`} onPress={onPress} style={styles.box}>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.value}>{value}</Text>
      </View>
      <Icon name="chevron_small_right" />
    </PressArea>
  );
}
