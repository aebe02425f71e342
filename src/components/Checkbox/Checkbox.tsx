import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View } from 'react-native';

import { Icon } from '@/assets';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { PressArea } from '../PressArea';
import { type CheckboxMode, getStyles } from './styles';

interface CheckboxProps {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  isChecked: boolean;
  onChange: (isChecked: boolean) => void;
  disabled?: boolean;
  /** Set this to false beside a long text, to align the box with its first line. */
  centered?: boolean;
  mode?: CheckboxMode;
  /** Shown instead of the label, which is then only read out. For texts with links. */
  children?: ReactNode;
}

export function Checkbox(props: CheckboxProps) {
  const { label, labelStyle, isChecked, disabled = false, centered = true, children } = props;
  const { localize } = useLocalization();
  const theme = useTheme();
  const styles = getStyles(theme, props.mode ?? theme.scheme, isChecked, disabled);

  const toggle = () => props.onChange(!isChecked);
  return (
    <View style={[styles.row, centered && styles.centered]}>
      <PressArea
        role="checkbox"
        aria-checked={isChecked}
        label={label ?? localize('checkbox')}
        disabled={disabled}
        onPress={toggle}
        style={styles.pressArea}
      >
        <View style={styles.box}>
          {isChecked && <Icon name="checkmark" size={20} color={styles.checkmark} />}
        </View>
      </PressArea>
      {children && <View style={styles.children}>{children}</View>}
      {label && !children && (
        <Text
          style={[styles.label, labelStyle]}
          onPress={disabled ? undefined : toggle}
          aria-hidden
        >
          {label}
        </Text>
      )}
    </View>
  );
}
