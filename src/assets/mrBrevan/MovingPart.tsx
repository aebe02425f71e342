import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { Svg } from 'react-native-svg';

interface MovingPartProps {
  /** Where its zero point lies, about which it turns. */
  x: number;
  y: number;
  /** How far it is drawn around that point. */
  reach: number;
  /** How many points one unit of the drawing is long. */
  unit: number;
  motion?: AnimatedStyle<ViewStyle>;
  children: ReactNode;
}

/** A part of a drawing that moves by itself. */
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
