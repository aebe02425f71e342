import { useEffect } from 'react';
import { PixelRatio, StyleSheet, View, type ViewProps } from 'react-native';
import {
  Easing,
  type EasingFunction,
  type SharedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { ColorPalette } from '@/theme';

import { Indicator } from './Indicator';

interface PageIndicatorProps extends ViewProps {
  count: number;
  /** The index of the current page, or a value that follows the scrolling from page to page. */
  current?: number | SharedValue<number>;
  gap?: number;
  size?: number;
  color?: string;
  opacity?: number;
  dashSize?: number;
  duration?: number;
  activeColor?: string;
  borderRadius?: number;
  easing?: EasingFunction;
}

const EASE_OUT = Easing.out(Easing.cubic);

export function PageIndicator({
  count,
  current = 0,
  gap = 6,
  size: wishedSize = 6,
  color = ColorPalette.black,
  opacity = 0.5,
  dashSize = 4 * wishedSize,
  duration = 500,
  activeColor = color,
  borderRadius = wishedSize / 2,
  easing = EASE_OUT,
  style,
  ...view
}: PageIndicatorProps) {
  const size = roundToEvenPixels(wishedSize);
  const dash = roundToEvenPixels(dashSize);

  const page = typeof current === 'number' ? clamp(current, count) : 0;
  const ownPosition = useSharedValue(page);
  useEffect(() => {
    ownPosition.set(withTiming(page, { duration, easing }));
  }, [ownPosition, page, duration, easing]);

  return (
    <View
      {...view}
      pointerEvents="none"
      style={[styles.row, { width: dash + size * (count - 1) + gap * count }, style]}
    >
      {Array.from({ length: count }, (_, index) => (
        <Indicator
          key={index}
          index={index}
          count={count}
          gap={gap}
          size={size}
          color={color}
          opacity={clamp(opacity, 1)}
          dashSize={Math.max(dash, 2 * size)}
          activeColor={activeColor}
          borderRadius={clamp(borderRadius, size / 2)}
          position={typeof current === 'number' ? ownPosition : current}
        />
      ))}
    </View>
  );
}

const clamp = (value: number, max: number) => Math.max(0, Math.min(value, max));

/** Rounds a size so that half of it is a whole number of pixels. Two halves then meet without a seam. */
const roundToEvenPixels = (value: number) => 2 * PixelRatio.roundToNearestPixel(value / 2);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
