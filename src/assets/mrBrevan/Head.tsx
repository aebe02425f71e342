import type { ReactNode } from 'react';
import { Circle, G, Path } from 'react-native-svg';

import { owl } from './colors';

export interface Face {
  /** Where Mr. Brevan looks: from -1 (left, up) to 1 (right, down). */
  gaze?: { x: number; y: number };
  leftEye?: EyeState;
  rightEye?: EyeState;
}

type EyeState = 'open' | 'closed' | 'none';

interface HeadProps extends Face {
  /** How far the face is turned: -1 to the left, 1 to the right. */
  turn?: number;
  /** A hat or glasses; they turn with the face. */
  children?: ReactNode;
}

export const EYE_DISTANCE = 20;

const AHEAD = { x: 0, y: 0 };

/** The head, 108 wide and 93 high. Its zero point is between the eyes. */
export function Head({
  gaze = AHEAD,
  leftEye = 'open',
  rightEye = 'open',
  turn = 0,
  children,
}: HeadProps) {
  return (
    <G>
      <Skull />
      <G transform={`translate(${turn * 9}, 0) scale(${1 - Math.abs(turn) * 0.08}, 1)`}>
        <Circle cx={-EYE_DISTANCE - 1} cy={0} r={25} fill={owl.face} />
        <Circle cx={EYE_DISTANCE + 1} cy={0} r={25} fill={owl.face} />
        <Eye x={-EYE_DISTANCE} state={leftEye} gaze={gaze} />
        <Eye x={EYE_DISTANCE} state={rightEye} gaze={gaze} />
        <Beak />
        {children}
      </G>
    </G>
  );
}

function Skull() {
  return (
    <Path
      d="M-47 -47 Q0 -22 47 -47 C58 -10 52 40 0 40 C-52 40 -58 -10 -47 -47 Z"
      fill={owl.feathers}
      stroke={owl.feathers}
      strokeWidth={6}
      strokeLinejoin="round"
    />
  );
}

interface EyeProps {
  x: number;
  state: EyeState;
  gaze?: { x: number; y: number };
}

export function Eye({ x, state, gaze = AHEAD }: EyeProps) {
  if (state === 'none') return null;
  if (state === 'closed') {
    return (
      <Path
        d={`M${x - 10} 3 Q${x} -9 ${x + 10} 3`}
        fill="none"
        stroke={owl.ink}
        strokeWidth={5}
        strokeLinecap="round"
      />
    );
  }
  const pupil = { x: x + gaze.x * 4, y: gaze.y * 4 };
  return (
    <G>
      <Circle cx={x} cy={0} r={14} fill={owl.iris} />
      <Circle cx={pupil.x} cy={pupil.y} r={10} fill={owl.ink} />
      <Circle cx={pupil.x + 3.5} cy={pupil.y - 3.5} r={3.2} fill={owl.glint} />
    </G>
  );
}

function Beak() {
  return (
    <Path
      d="M-7 9 Q0 5 7 9 L0 22 Z"
      fill={owl.beak}
      stroke={owl.beak}
      strokeWidth={4}
      strokeLinejoin="round"
    />
  );
}
