/*
 * Plays a short scene in which one progress value drives the wing, the watch, the foot and the
 * head. Each animated style computes its pose from that value alone, so the parts stay in step
 * without timers of their own. The parts are stacked in one square and later children cover
 * earlier ones, so the order of the layers matters.
 */
import { StyleSheet, View } from 'react-native';
import {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { Ellipse, Svg } from 'react-native-svg';

import { PocketWatch } from '../mrBrevan/belongings';
import { Leg, Scarf, ScarfEnd, Torso, Wing } from '../mrBrevan/body';
import { owl } from '../mrBrevan/colors';
import { type Face, Head } from '../mrBrevan/Head';
import { MovingPart } from '../mrBrevan/MovingPart';
import { usePlayOnce } from '../welcome/usePlayOnce';

/** A square, with Mr. Brevan's feet at zero. */
const FRAME = { x: -116, y: -190, size: 200 };
/**
 * Turns a point of the drawing into an offset from the top left of the square: the shoulder at
 * (-36, -84) becomes (80, 106).
 */
const inFrame = (x: number, y: number) => ({ x: x - FRAME.x, y: y - FRAME.y });
const VIEW_BOX = `${FRAME.x} ${FRAME.y} ${FRAME.size} ${FRAME.size}`;

/** Mr. Brevan is half turned towards the watch. */
const TURN = -0.5;
const ARM_LENGTH = 48;

/** Mr. Brevan takes out his watch, looks at it and taps his foot. This plays once each time it is mounted. */
export function CheckWatchAnimation({ size }: { size: number }) {
  // Progress 1 is a pose of rest: the wing is at 112 degrees, the watch hangs still and the foot
  // is down.
  const progress = usePlayOnce({ durationMs: 3750, stillAt: 1 });
  const unit = size / FRAME.size;

  const wing = useAnimatedStyle(() => ({
    transform: [{ rotate: `${getWingAngle(progress.get())}deg` }],
  }));
  // The watch follows the tip of the wing but does not turn with it, so it hangs upright. At 112
  // degrees it is about 44.5 units left of the shoulder and 18 above it. The moves come before the
  // rotation, because a rotation placed first would also turn their direction.
  const watch = useAnimatedStyle(() => {
    const angle = (getWingAngle(progress.get()) * Math.PI) / 180;
    // The squared factor lets the swing die out: its limit is 20 degrees at first, 5 halfway and 0
    // at the end.
    const swing = 20 * Math.sin(40 * progress.get()) * (1 - progress.get()) ** 2;
    return {
      transform: [
        { translateX: -ARM_LENGTH * Math.sin(angle) * unit },
        { translateY: ARM_LENGTH * Math.cos(angle) * unit },
        { rotate: `${swing}deg` },
      ],
    };
  });
  const foot = useAnimatedStyle(() => {
    // Each whole number is one tap, because the absolute sine returns to 0 there. At progress
    // 0.725 this is 1.5, and the foot is turned by the full 14 degrees.
    const taps = interpolate(progress.get(), [0.55, 0.9], [0, 3], Extrapolation.CLAMP);
    return { transform: [{ rotate: `${-14 * Math.abs(Math.sin(Math.PI * taps))}deg` }] };
  });

  const shoulder = { ...inFrame(-36, -84), unit };
  return (
    <View style={{ width: size, height: size }} aria-hidden>
      <Svg viewBox={VIEW_BOX} style={styles.layer}>
        <Ellipse cx={0} cy={1} rx={50} ry={5} fill={owl.ink} opacity={0.12} />
        <Leg x={12.5} y={-22} angle={0} toes={TURN} />
        <ScarfEnd x={13} y={-90} angle={-6} />
      </Svg>
      <MovingPart {...inFrame(-12.5, -22)} reach={35} unit={unit} motion={foot}>
        <Leg x={0} y={0} angle={0} toes={TURN} />
      </MovingPart>
      <MovingPart {...shoulder} reach={48} motion={watch}>
        <PocketWatch />
      </MovingPart>
      <MovingPart {...shoulder} reach={60} motion={wing}>
        <Wing x={0} y={0} angle={0} />
      </MovingPart>
      <Svg viewBox={VIEW_BOX} style={styles.layer}>
        <Torso turn={TURN} />
        <Wing x={28} y={-84} angle={-4} />
        <Scarf />
      </Svg>
      <MovingHead progress={progress} unit={unit} look="ahead" />
      <MovingHead
        progress={progress}
        unit={unit}
        look="closed"
        leftEye="closed"
        rightEye="closed"
      />
      <MovingHead progress={progress} unit={unit} look="watch" gaze={{ x: -0.9, y: 0.5 }} />
    </View>
  );
}

type Look = 'ahead' | 'closed' | 'watch';

interface MovingHeadProps extends Face {
  progress: SharedValue<number>;
  unit: number;
  /** This face is shown while `getLook` returns this look. */
  look: Look;
}

/**
 * All three heads stay mounted and nod alike, so a change of face is only a change of opacity and
 * causes no jump.
 */
function MovingHead({ progress, unit, look, ...face }: MovingHeadProps) {
  const nod = useAnimatedStyle(() => {
    const tilt = interpolate(progress.get(), [0.2, 0.35], [4, -6], Extrapolation.CLAMP);
    return {
      opacity: getLook(progress.get()) === look ? 1 : 0,
      transform: [{ rotate: `${tilt}deg` }],
    };
  });
  return (
    <MovingPart {...inFrame(-2, -132)} reach={62} unit={unit} motion={nod}>
      <Head turn={TURN} {...face} />
    </MovingPart>
  );
}

/** Returns the angle in degrees, at a moment from 0 to 1. The wing first swings up a little too far. */
function getWingAngle(moment: number): number {
  'worklet';
  return interpolate(moment, [0.05, 0.24, 0.32], [14, 120, 112], Extrapolation.CLAMP);
}

/** Mr. Brevan blinks as he turns to the watch, and again while he waits. */
function getLook(moment: number): Look {
  'worklet';
  // Each blink lasts 0.04 of 3750 ms, which is 150 ms. The first ends at 0.24, exactly where
  // 'ahead' gives way to 'watch', so closed eyes hide the change.
  const isBlinking = (moment > 0.2 && moment < 0.24) || (moment > 0.66 && moment < 0.7);
  if (isBlinking) return 'closed';
  return moment < 0.24 ? 'ahead' : 'watch';
}

const styles = StyleSheet.create({ layer: { position: 'absolute', inset: 0 } });
