import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Svg } from 'react-native-svg';

import { Trolley } from '../mrBrevan/belongings';
import { Leg } from '../mrBrevan/body';
import { MrBrevanWithoutLegs } from '../mrBrevan/MrBrevan';

const FRAME = { left: -110, top: -196, width: 210, height: 216 };
const HIPS = [-10, 10];
const HIP_HEIGHT = 22;
const LEG_BOX = 70;

interface WalkingBrevanProps {
  /** Two of them to each whole number. */
  steps: SharedValue<number>;
  /** How many points one of his units is long; he is 184 high. */
  unit: number;
}

/** He stays where he is put, and walks there with his trolley; the zero point lies between his feet. */
export function WalkingBrevan({ steps, unit }: WalkingBrevanProps) {
  const sway = useAnimatedStyle(() => {
    const swing = Math.sin(2 * Math.PI * steps.get());
    return {
      transform: [{ translateY: -3 * unit * Math.abs(swing) }, { rotate: `${2 * swing}deg` }],
    };
  });
  return (
    <View>
      {HIPS.map((x, index) => (
        <WalkingLeg key={x} x={x} direction={index === 0 ? 1 : -1} steps={steps} unit={unit} />
      ))}
      <Animated.View style={[boxAt(FRAME, unit), sway]}>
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
  const swing = useAnimatedStyle(() => ({
    transform: [{ rotate: `${32 * direction * Math.sin(2 * Math.PI * steps.get())}deg` }],
  }));
  const half = LEG_BOX / 2;
  const box = { left: x - half, top: -HIP_HEIGHT - half, width: LEG_BOX, height: LEG_BOX };
  return (
    <Animated.View style={[boxAt(box, unit), swing]}>
      <Svg viewBox={`${-half} ${-half} ${LEG_BOX} ${LEG_BOX}`}>
        <Leg x={0} y={0} angle={0} toes={1} />
      </Svg>
    </Animated.View>
  );
}

const boxAt = (box: typeof FRAME, unit: number) => ({
  ...styles.box,
  left: box.left * unit,
  top: box.top * unit,
  width: box.width * unit,
  height: box.height * unit,
});

const styles = StyleSheet.create({ box: { position: 'absolute' } });
