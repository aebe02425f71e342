/*
 * Layers a round night sky, the flying airliner and a second round window of nearer clouds, so
 * that the plane passes between the two banks of clouds. One looping value moves everything:
 * `Clouds` turns it into a sideways drift, and the flight style turns it into a gentle rise and
 * fall. Both return to their starting pose when the loop restarts.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Circle, G, Path, Svg } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { cloud } from '../cities/Sky';
import { discs } from '../cities/things/plants';
import { Airliner } from '../cities/things/vessels';
import { MrBrevanWithoutLegs } from '../mrBrevan/MrBrevan';
import { useLoop } from '../useLoop';

const ROUND_MS = 6400;

/** The width and the height of the sky. */
const SKY = 240;

const STARS = discs([44, 92, 1.6], [70, 44, 2], [104, 70, 1.4], [124, 26, 1.6], [206, 108, 1.8]);
/**
 * The path strings are joined, so a single `Path` draws a whole bank of clouds.
 */
const FAR_CLOUDS = cloud(50, 120, 1.6) + cloud(170, 92, 1.2) + cloud(120, 190, 2);
const NEAR_CLOUDS = cloud(66, 232, 2.2) + cloud(190, 226, 1.5);

/** Mr. Brevan rides an airliner past the moon, for as long as the page is shown. */
export function FlightThroughClouds() {
  const round = useLoop(ROUND_MS);
  const flight = useAnimatedStyle(() => {
    // This makes two full waves per round and is 0 at both ends, so the loop has no jump. At 0.125
    // the wave is 1: the plane is 5 points lower and tilted by -1.5 degrees.
    const wave = Math.sin(4 * Math.PI * round.get());
    return { transform: [{ translateY: 5 * wave }, { rotate: `${-1.5 * wave}deg` }] };
  });
  return (
    <View style={styles.frame} aria-hidden>
      <View style={[styles.sky, styles.night]}>
        <Svg viewBox={`0 0 ${SKY} ${SKY}`}>
          <Path d={STARS} fill={ColorPalette.lightBlue100} />
          <Circle cx={176} cy={62} r={24} fill={ColorPalette.yellow200} />
        </Svg>
        <Clouds drawing={FAR_CLOUDS} color={ColorPalette.darkBlue300} round={round} passes={1} />
      </View>
      <Animated.View style={[styles.flight, flight]}>
        <Svg viewBox="-150 -150 300 200">
          <G transform="translate(-8, 24) scale(0.62)">
            <MrBrevanWithoutLegs turn={1} lean={4} scarf={80} leftWing={-50} rightWing={-96} />
          </G>
          <G transform="rotate(7) scale(1.75)">
            <Airliner />
          </G>
        </Svg>
      </Animated.View>
      <View style={styles.sky}>
        <Clouds drawing={NEAR_CLOUDS} color={ColorPalette.darkBlue100} round={round} passes={2} />
      </View>
    </View>
  );
}

interface CloudsProps {
  drawing: string;
  color: string;
  round: SharedValue<number>;
  /** How many times the clouds pass in one loop. */
  passes: number;
}

/**
 * The clouds are drawn twice, side by side. When the second copy has reached the place of the first, the animation starts again
 * without a visible jump.
 */
function Clouds({ drawing, color, round, passes }: CloudsProps) {
  // With 2 passes and `round` at 0.75, the product 1.5 leaves 0.5, a shift of -120. `passes` must
  // be a whole number, or the clouds would jump when the loop restarts.
  const drift = useAnimatedStyle(() => ({
    transform: [{ translateX: -SKY * ((passes * round.get()) % 1) }],
  }));
  return (
    <Animated.View style={[styles.clouds, drift]}>
      <Svg viewBox={`0 0 ${2 * SKY} ${SKY}`}>
        <Path d={drawing} fill={color} />
        <Path d={drawing} fill={color} transform={`translate(${SKY}, 0)`} />
      </Svg>
    </Animated.View>
  );
}

/**
 * The radius of half the width makes `sky` a circle that clips its clouds. `flight` is outside it
 * and 300 wide, so the plane can stick out beyond the circle. A `top` of 15 centres the 240 points
 * of sky in the height of 270.
 */
const styles = StyleSheet.create({
  frame: { width: 300, height: 270, alignItems: 'center' },
  sky: {
    position: 'absolute',
    top: 15,
    width: SKY,
    height: SKY,
    borderRadius: SKY / 2,
    overflow: 'hidden',
  },
  night: { backgroundColor: ColorPalette.darkBlue400 },
  clouds: { position: 'absolute', top: 0, left: 0, width: 2 * SKY, height: SKY },
  flight: { position: 'absolute', top: 32, width: 300, height: 200 },
});
