/*
 * Plays the short greeting in three layers: moon, clouds and Mr. Brevan. One progress value from 0
 * to 1 drives them all, and each layer takes its own part of that time. The layers fill the same
 * box and share one `viewBox`, so their drawings line up.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { Circle, Path, Svg } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { cloud } from '../cities/Sky';
import { Waving } from '../mrBrevan/scenes';
import type { WelcomeAnimationProps } from './FirstLaunchAnimation';
import { usePlayOnce } from './usePlayOnce';

/** Mr. Brevan rises with the moon behind him, and waves. The greeting is shown below his feet. */
export function WelcomeBackAnimation({ width, onEnd }: WelcomeAnimationProps) {
  // At 1, everything has come to rest: full opacity, no shift and no tilt. This is why it suits as
  // the still picture.
  const progress = usePlayOnce({ durationMs: 1500, stillAt: 1, onEnd });
  // The `viewBox` is 360 wide too, so a shift times `unit` matches the units of the drawings.
  const unit = width / 360;

  const moon = useAnimatedStyle(() => {
    const shown = interpolate(progress.get(), [0, 0.3], [0, 1], Extrapolation.CLAMP);
    return { opacity: shown, transform: [{ scale: 0.7 + 0.3 * shown }] };
  });
  const clouds = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [0.1, 0.4], [0, 1], Extrapolation.CLAMP),
    transform: [{ translateX: (1 - progress.get()) * 40 * unit }],
  }));
  const greeting = useAnimatedStyle(() => {
    const at = progress.get();
    // He starts 70 units too low, overshoots by 8 at 0.35 (after 525 ms) and settles at 0.45.
    const height = interpolate(at, [0.1, 0.35, 0.45], [70, -8, 0], Extrapolation.CLAMP);
    // Starts at sin(0), so without a jump. Up to the end, 0.65 * 29 is about 6π, which makes three
    // full swings. The last factor lets the 6 degrees fade: about 4.6 are left at 0.7, and none at
    // 1.
    const wave = at > 0.35 ? Math.sin((at - 0.35) * 29) * 6 * (1 - at ** 4) : 0;
    return {
      opacity: interpolate(at, [0.1, 0.25], [0, 1], Extrapolation.CLAMP),
      transform: [{ translateY: height * unit }, { rotate: `${wave}deg` }],
    };
  });

  return (
    <View style={[styles.frame, { width, height: width / 0.56 }]} aria-hidden>
      <Animated.View style={[styles.layer, moon]}>
        <Svg viewBox={FRAME}>
          <Circle cx={0} cy={-90} r={128} fill={ColorPalette.darkBlue700} />
          <Circle cx={0} cy={-90} r={100} fill={ColorPalette.darkBlue600} />
        </Svg>
      </Animated.View>
      <Animated.View style={[styles.layer, clouds]}>
        <Svg viewBox={FRAME}>
          <Path
            d={cloud(-120, -150, 1.8) + cloud(126, -40, 1.5) + cloud(96, -196, 1.1)}
            fill={ColorPalette.darkBlue400}
          />
        </Svg>
      </Animated.View>
      <Animated.View style={[styles.layer, greeting]}>
        <Svg viewBox={FRAME}>
          <Waving season="spring" />
        </Svg>
      </Animated.View>
    </View>
  );
}

/** Mr. Brevan's feet are at zero, a little below the middle. */
const FRAME = '-180 -362 360 643';

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  layer: { position: 'absolute', inset: 0 },
});
