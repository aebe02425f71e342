import { type Role, type StyleProp, View, type ViewStyle } from 'react-native';

import { Icon, type IconName } from '@/assets';
import { useTheme } from '@/theme';

import { COMPACT_SCALE } from '../CompactText';
import { LimitedText, LONG_WORD_SCALE } from '../LimitedText';
import { PressArea } from '../PressArea';
import type { ButtonMode, ButtonVariant } from './colors';
import { type ButtonSize, getButtonStyle, getIconStyle, getStyles, getTextStyle } from './styles';
import { useButton } from './useButton';

export interface ButtonProps {
  text: string;
  /** Read out instead of the text. */
  accessibilityText?: string;
  accessibilityRole?: Role;
  onPress?: () => void;
  variant?: ButtonVariant;
  size?: ButtonSize;
  enabled?: boolean;
  underlined?: boolean;
  leftIcon?: IconName;
  leftIconStyle?: StyleProp<ViewStyle>;
  /** Shown at the far end of the button. */
  edgeIcon?: IconName;
  edgeIconStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  mode?: ButtonMode;
}

export function Button(props: ButtonProps) {
  const theme = useTheme();
  const { text, variant = 'primary', size = 'medium', enabled = true } = props;
  const { mode = theme.scheme, underlined = false, leftIcon, edgeIcon } = props;
  const { pressed, setPressed } = useButton();
  const styles = getStyles(theme, mode, variant);
  const iconStyle = getIconStyle(styles, enabled, pressed, size);
  const hasIcon = leftIcon !== undefined || edgeIcon !== undefined;
  return (
    <PressArea
      label={props.accessibilityText ?? text}
      role={props.accessibilityRole ?? (variant === 'link' ? 'link' : 'button')}
      disabled={!enabled}
      onPress={props.onPress}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      hitSlop={variant === 'link' ? 10 : 2}
      style={[getButtonStyle(styles, enabled, pressed, variant), props.style]}
    >
      <View style={[styles.content, edgeIcon && styles.contentWithEdgeIcon]}>
        {leftIcon && <Icon name={leftIcon} {...iconStyle} style={props.leftIconStyle} />}
        <LimitedText
          largestScale={hasIcon ? COMPACT_SCALE : LONG_WORD_SCALE}
          style={getTextStyle(styles, enabled, pressed, underlined, size)}
        >
          {text}
        </LimitedText>
        {edgeIcon && (
          <Icon name={edgeIcon} {...iconStyle} style={[styles.edgeIcon, props.edgeIconStyle]} />
        )}
      </View>
    </PressArea>
  );
}
