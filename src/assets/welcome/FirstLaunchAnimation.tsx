import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import { Svg } from 'react-native-svg';

import { Ground, NightTrees, RowOfHouses, StreetLamp, Wall } from './street';
import { usePlayOnce } from './usePlayOnce';
import { WalkingBrevan } from './WalkingBrevan';

export interface WelcomeAnimationProps {
  /** The height follows from this: the picture is 0.56 times as wide as it is high. */
  width: number;
  /** Called once, when the animation has ended. */
  onEnd: () => void;
}

/** The visible street, with its ground at zero. */
const FRAME = { width: 360, above: 556 };

/** Mr. Brevan walks out of the picture with his trolley. The street slides past him, and in the end its halves slide apart. */
export function FirstLaunchAnimation({ width, onEnd }: WelcomeAnimationProps) {
  const progress = usePlayOnce({ durationMs: 4200, stillAt: 0.2, onEnd });
  const steps = useDerivedValue(() => 6 * progress.get());
  const unit = width / FRAME.width;
  const walk = useAnimatedStyle(() => ({
    transform: [{ translateX: (180 + 300 * progress.get()) * unit }],
  }));
  const layer = { progress, unit };
  return (
    <View style={[styles.frame, { width, height: width / 0.56 }]} aria-hidden>
      <Layer {...layer} drift={-30} area={[0, -420, 392, 420]}>
        <Wall width={FRAME.width + 60} height={408} />
      </Layer>
      <Layer {...layer} drift={-50} parting={-280} area={[0, -332, 192, 334]}>
        <RowOfHouses left={-40} houses={far.left} isFar />
      </Layer>
      <Layer {...layer} drift={-50} parting={280} area={[188, -348, 214, 350]}>
        <RowOfHouses left={190} houses={far.right} isFar />
      </Layer>
      <Layer {...layer} drift={-110} parting={-280} area={[0, -192, 242, 194]}>
        <RowOfHouses left={-30} houses={near.left} />
        <NightTrees x={150} />
        <StreetLamp x={206} />
      </Layer>
      <Layer {...layer} drift={-110} parting={280} area={[210, -184, 240, 186]}>
        <NightTrees x={284} />
        <RowOfHouses left={330} houses={near.right} />
        <StreetLamp x={470} />
      </Layer>
      <Layer {...layer} area={[0, 0, FRAME.width, 88]}>
        <Ground />
      </Layer>
      <Animated.View style={[styles.walker, { top: (FRAME.above + 24) * unit }, walk]}>
        <WalkingBrevan steps={steps} unit={0.9 * unit} />
      </Animated.View>
    </View>
  );
}

const far = {
  left: [
    { width: 64, height: 250, gable: 26 },
    { width: 74, height: 330 },
    { width: 58, height: 280, gable: 30 },
    { width: 34, height: 220 },
  ],
  right: [
    { width: 66, height: 300 },
    { width: 58, height: 236, gable: 28 },
    { width: 78, height: 346 },
    { width: 66, height: 270, gable: 26 },
  ],
};

const near = {
  left: [
    { width: 84, height: 150, gable: 40 },
    { width: 66, height: 190 },
  ],
  right: [
    { width: 72, height: 176 },
    { width: 88, height: 140, gable: 42 },
  ],
};

interface LayerProps {
  progress: SharedValue<number>;
  unit: number;
  /** How far the layer slides during the walk. */
  drift?: number;
  /** How much farther the layer slides at the end of the walk, to leave the page empty. */
  parting?: number;
  /**
   * The part of the drawing that is ever visible in the frame. Keep it small, because Android holds a bitmap of this size for each
   * layer.
   */
  area: [left: number, top: number, width: number, height: number];
  children: ReactNode;
}

function Layer({ progress, unit, drift = 0, parting = 0, area, children }: LayerProps) {
  const slide = useAnimatedStyle(() => {
    const opening = interpolate(progress.get(), [0.78, 1], [0, 1], Extrapolation.CLAMP);
    return {
      transform: [{ translateX: (drift * progress.get() + parting * opening * opening) * unit }],
    };
  });
  const [left, top, width, height] = area;
  const box = {
    left: left * unit,
    top: (FRAME.above + top) * unit,
    width: width * unit,
    height: height * unit,
  };
  return (
    <Animated.View style={[styles.layer, box, slide]}>
      <Svg viewBox={area.join(' ')} preserveAspectRatio="none">
        {children}
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  layer: { position: 'absolute' },
  walker: { position: 'absolute', left: 0 },
});
