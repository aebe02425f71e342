import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';

import { Icon } from '@/assets';
import { useLocalization } from '@/localization';
import { ColorPalette, useTheme } from '@/theme';

import { PressArea } from '../PressArea';
import { getStyles, SIZE } from './styles';

interface RadioButtonProps {
  style?: StyleProp<ViewStyle>;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  isSelected: boolean;
  onPress: (isSelected: boolean) => void;
  disabled?: boolean;
  children?: ReactNode;
}

export function RadioButton(props: RadioButtonProps) {
  const { label, isSelected, disabled = false } = props;
  const { localize } = useLocalization();
  const theme = useTheme();
  const styles = getStyles(theme);

  const toggle = () => props.onPress(!isSelected);
  return (
    <View style={[styles.row, props.style]}>
      <PressArea
        role="radio"
        aria-checked={isSelected}
        label={label ?? localize('radioButton')}
        disabled={disabled}
        onPress={toggle}
        style={styles.pressArea}
      >
        <Icon
          name={isSelected ? 'radio_button' : 'radio_button_outline'}
          size={SIZE}
          color={disabled ? ColorPalette.darkBlue300 : theme.colors.brand}
          style={styles.icon}
        />
      </PressArea>
      {label && (
        <Text
          style={[styles.label, props.labelStyle]}
          onPress={disabled ? undefined : toggle}
          aria-hidden
        >
          {label}
        </Text>
      )}
      {props.children}
    </View>
  );
}
