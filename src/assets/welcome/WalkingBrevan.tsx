/*
 * Animates the walk from a single shared value, `steps`, which the caller moves forward. The body
 * with the trolley is one drawing that sways as a whole, and the legs are separate parts that turn
 * at the hips. All of them use the same sine, so they stay in time, and the animated styles follow
 * it without rendering React again.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Svg } from 'react-native-svg';

import { Trolley } from '../mrBrevan/belongings';
import { Leg } from '../mrBrevan/body';
import { MovingPart } from '../mrBrevan/MovingPart';
import { MrBrevanWithoutLegs } from '../mrBrevan/MrBrevan';

const FRAME = { left: -110, top: -196, width: 210, height: 216 };
const HIPS = [-10, 10];
const HIP_HEIGHT = 22;

interface WalkingBrevanProps {
  /** An increase by 1 is two steps. */
  steps: SharedValue<number>;
  /** The length of one unit of the drawing, in points. Mr. Brevan is 184 units high. */
  unit: number;
}

/** Mr. Brevan walks on the spot, with his trolley. The zero point is between his feet. */
export function WalkingBrevan({ steps, unit }: WalkingBrevanProps) {
  const sway = useAnimatedStyle(() => {
    // One round of the sine is two steps. At 0.25 it is 1 and at 0.75 it is -1: the body tilts by
    // 2 degrees to one side, then to the other, but `Math.abs` lifts it by 3 units both times.
    const swing = Math.sin(2 * Math.PI * steps.get());
    return {
      transform: [{ translateY: -3 * unit * Math.abs(swing) }, { rotate: `${2 * swing}deg` }],
    };
  });
  // The legs come first, so that the body covers their upper ends.
  return (
    <View>
      {HIPS.map((x, index) => (
        <WalkingLeg key={x} x={x} direction={index === 0 ? 1 : -1} steps={steps} unit={unit} />
      ))}
      <Animated.View style={[getFrameBox(unit), sway]}>
        <Svg viewBox={`${FRAME.left} ${FRAME.top} ${FRAME.width} ${FRAME.height}`}>
          <MrBrevanWithoutLegs
            turn={1}
            lean={3}
            scarf={74}
            leftWing={52}
            inLeftWing={<Trolley length={66} angle={32} />}
            rightWing={-35}
          />
        </Svg>
      </Animated.View>
    </View>
  );
}

function WalkingLeg({
  x,
  direction,
  steps,
  unit,
}: WalkingBrevanProps & { x: number; direction: number }) {
  // `direction` is 1 or -1, so when one leg is at 32 degrees, the other is at -32.
  const swing = useAnimatedStyle(() => ({
    transform: [{ rotate: `${32 * direction * Math.sin(2 * Math.PI * steps.get())}deg` }],
  }));
  return (
    <MovingPart x={x} y={-HIP_HEIGHT} reach={35} unit={unit} motion={swing}>
      <Leg x={0} y={0} angle={0} toes={1} />
    </MovingPart>
  );
}

/**
 * Turns drawing units into points. The box keeps the proportions of the `viewBox`, so the drawing
 * fills it exactly.
 */
const getFrameBox = (unit: number) => ({
  ...styles.box,
  left: FRAME.left * unit,
  top: FRAME.top * unit,
  width: FRAME.width * unit,
  height: FRAME.height * unit,
});

const styles = StyleSheet.create({ box: { position: 'absolute' } });
