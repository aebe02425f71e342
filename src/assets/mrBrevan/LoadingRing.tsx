import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  Extrapolation,
  interpolate,
  useAnimatedProps,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Circle, Svg } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { Eye, EYE_DISTANCE, Head } from './Head';

const ROUND_MS = 4000;
const RADIUS = 98;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;

// The eyes are in the middle of this frame, because an eye closes by shrinking towards the middle.
const HEAD_FRAME = '-85 -85 170 170';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** Mr. Brevan winks while a ring is drawn and erased around him. Nothing moves if the phone asks for less motion. */
export function LoadingRing({ size = 115 }: { size?: number }) {
  const isStill = useReducedMotion();
  const round = useSharedValue(0);

  useEffect(() => {
    if (isStill) return;
    round.set(withRepeat(withTiming(1, { duration: ROUND_MS, easing: Easing.linear }), -1));
  }, [isStill, round]);

  // The line is one dash and one gap, each as long as the ring. Moving it by both lengths draws the ring and erases it.
  const ring = useAnimatedProps(() => ({
    strokeDashoffset: isStill ? 0 : CIRCUMFERENCE * (3 - 2 * round.get()),
  }));
  const head = useAnimatedStyle(() => {
    const wink = getEyeClosure(round.get());
    return { transform: [{ translateY: (1 + wink) * size * 0.02 }, { rotate: `${wink * 8}deg` }] };
  });
  const openEye = useAnimatedStyle(() => ({
    opacity: getEyeClosure(round.get()) < 0.8 ? 1 : 0,
    transform: [{ scaleY: 1 - getEyeClosure(round.get()) }],
  }));
  const closedEye = useAnimatedStyle(() => ({ opacity: getEyeClosure(round.get()) < 0.8 ? 0 : 1 }));

  return (
    <View style={{ width: size, height: size }} aria-hidden>
      <Svg viewBox="-100 -100 200 200" style={styles.layer}>
        <Circle r={RADIUS} fill={ColorPalette.darkBlue200} fillOpacity={0.2} />
        <AnimatedCircle
          r={RADIUS}
          fill="none"
          stroke={ColorPalette.white}
          strokeWidth={3}
          strokeDasharray={[CIRCUMFERENCE, CIRCUMFERENCE]}
          transform="rotate(-90)"
          animatedProps={ring}
        />
      </Svg>
      <Animated.View style={[styles.layer, head]}>
        <Svg viewBox={HEAD_FRAME} style={styles.layer}>
          <Head rightEye="none" />
        </Svg>
        <Animated.View style={[styles.layer, openEye]}>
          <Svg viewBox={HEAD_FRAME}>
            <Eye x={EYE_DISTANCE} state="open" />
          </Svg>
        </Animated.View>
        <Animated.View style={[styles.layer, closedEye]}>
          <Svg viewBox={HEAD_FRAME}>
            <Eye x={EYE_DISTANCE} state="closed" />
          </Svg>
        </Animated.View>
      </Animated.View>
    </View>
  );
}

/** Returns how far the eye is closed at a moment of the loop. Both are from 0 to 1. */
function getEyeClosure(round: number): number {
  'worklet';
  return interpolate(round, [0.125, 0.2, 0.6, 0.73], [0, 1, 1, 0], Extrapolation.CLAMP);
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0 },
});
