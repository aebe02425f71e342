import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';

import { baseTheme } from '@/theme';

import { icons, defaultLooks, type IconName } from './icons';

const GRID = 24;
const LINE_WIDTH = 1.6;

interface IconProps {
  name: IconName;
  size?: number;
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

/** Screen readers skip icons. The control or the text around an icon has the label. */
export function Icon({
  name,
  size = defaultLooks[name]?.size ?? GRID,
  color = defaultLooks[name]?.color ?? baseTheme.colors.brand,
  style,
}: IconProps) {
  // The lines of a small icon are as wide as those of an icon of normal size, because thinner lines would be too faint beside
  // text.
  const strokeWidth = LINE_WIDTH * Math.max(1, GRID / size);
  return (
    <Svg
      width={size}
      height={size}
      viewBox={`0 0 ${GRID} ${GRID}`}
      color={color}
      fill="none"
      stroke={color}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
      // In a nested list of styles, `Svg` would apply a `transform` twice.
      style={StyleSheet.flatten([styles.icon, style])}
      aria-hidden
    >
      {icons[name]}
    </Svg>
  );
}

// Otherwise, a browser would squeeze the icon beside a long text.
const styles = StyleSheet.create({ icon: { flexShrink: 0 } });
