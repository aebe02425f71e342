import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { Svg } from 'react-native-svg';

interface MovingPartProps {
  /** The position of the part's zero point, about which it turns. */
  x: number;
  y: number;
  /** How far the drawing extends from the zero point. */
  reach: number;
  /** The length of one unit of the drawing, in points. */
  unit: number;
  motion?: AnimatedStyle<ViewStyle>;
  children: ReactNode;
}

/** A part of a drawing that is animated separately. */
export function MovingPart({ x, y, reach, unit, motion, children }: MovingPartProps) {
  const size = 2 * reach;
  const box = {
    left: (x - reach) * unit,
    top: (y - reach) * unit,
    width: size * unit,
    height: size * unit,
  };
  return (
    <Animated.View style={[styles.part, box, motion]}>
      <Svg viewBox={`${-reach} ${-reach} ${size} ${size}`}>{children}</Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ part: { position: 'absolute' } });
