import { Text, View } from 'react-native';

import { Icon } from '@/assets';
import { ColorPalette, useTheme } from '@/theme';

import { BaseTextInputState } from './fieldState';
import { getFieldStyles } from './styles';

interface PickerBoxProps {
  state: BaseTextInputState;
  header?: string;
  value?: string;
  /** Shown if there is no value. */
  placeholder: string;
}

/** The look of a field that opens a picker. The control around it handles the presses and has the label for screen readers. */
export function PickerBox({ state, header, value, placeholder }: PickerBoxProps) {
  const theme = useTheme();
  const styles = getFieldStyles(theme, state);
  const isDisabled = state === BaseTextInputState.Disabled;
  return (
    <View style={styles.box}>
      <View style={styles.texts}>
        {header && <Text style={styles.header}>{header}</Text>}
        <Text style={[styles.value, !value && styles.placeholder]}>{value ?? placeholder}</Text>
      </View>
      <Icon name="chevron_down" color={isDisabled ? ColorPalette.grey500 : theme.colors.brand} />
    </View>
  );
}
