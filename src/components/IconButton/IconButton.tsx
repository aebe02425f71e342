import type { ColorValue } from 'react-native';

import { Icon, type IconName } from '@/assets';
import { useTheme } from '@/theme';

import { PressArea, type PressAreaProps } from '../PressArea';
import { getStyles } from './styles';

interface IconButtonProps extends Omit<PressAreaProps, 'children' | 'style'> {
  icon: IconName;
  size?: number;
  color?: ColorValue;
}

export function IconButton({ icon, size = 24, color, ...press }: IconButtonProps) {
  const styles = getStyles(useTheme(), size);
  return (
    <PressArea {...press} style={({ pressed }) => [styles.button, pressed && styles.pressed]}>
      <Icon name={icon} size={size} color={color} />
    </PressArea>
  );
}
