import type { ReactNode } from 'react';
import { Ellipse, G, Line, Path, Rect } from 'react-native-svg';

import { owl } from './colors';
import { Joint } from './Joint';

const WING_LENGTH = 56;

/** The body below the neck, without wings and legs. The zero point is between the feet. */
export function Torso({ turn }: { turn: number }) {
  return (
    <G>
      <Path
        d="M0 -120 C40 -120 46 -74 44 -52 C42 -24 24 -12 0 -12 C-24 -12 -42 -24 -44 -52 C-46 -74 -40 -120 0 -120 Z"
        fill={owl.feathers}
      />
      <G transform={`translate(${turn * 12}, 0)`}>
        <Ellipse cx={0} cy={-52} rx={28} ry={35} fill={owl.belly} />
        <Speckles />
      </G>
    </G>
  );
}

const SPECKLES = [
  [-12, -50],
  [0, -50],
  [12, -50],
  [-6, -39],
  [6, -39],
  [0, -28],
] as const;

function Speckles() {
  return (
    <G fill="none" stroke={owl.speckles} strokeWidth={2.5} strokeLinecap="round">
      {SPECKLES.map(([x, y]) => (
        <Path key={`${x} ${y}`} d={`M${x - 3.5} ${y} q3.5 5 7 0`} />
      ))}
    </G>
  );
}

interface LimbProps {
  x: number;
  y: number;
  angle: number;
}

/** At 0 degrees, the wing hangs straight down from the shoulder. What it holds stays upright at any angle. */
export function Wing({ x, y, angle, children }: LimbProps & { children?: ReactNode }) {
  return (
    <Joint x={x} y={y} angle={angle}>
      {children && (
        <Joint x={0} y={WING_LENGTH - 8} angle={-angle}>
          {children}
        </Joint>
      )}
      <Path
        d={`M-9 0 C-15 22 -13 42 0 ${WING_LENGTH} C13 42 15 22 9 0 A9 9 0 0 0 -9 0 Z`}
        fill={owl.wing}
      />
    </Joint>
  );
}

/** `toes` is the direction of the foot: -1 is left, 1 is right, and 0 is towards the viewer. */
export function Leg({ x, y, angle, toes }: LimbProps & { toes: number }) {
  return (
    <Joint x={x} y={y} angle={angle}>
      <Line x1={0} y1={0} x2={0} y2={18} stroke={owl.legs} strokeWidth={8} />
      <Ellipse cx={toes * 6} cy={19} rx={12} ry={5} fill={owl.legs} />
    </Joint>
  );
}

export function ScarfEnd({ x, y, angle }: LimbProps) {
  return (
    <Joint x={x} y={y} angle={angle}>
      <Rect x={-9} y={0} width={18} height={44} rx={4} fill={owl.scarf} />
      <Rect x={-9} y={28} width={18} height={3.5} fill={owl.stripes} />
      <Rect x={-9} y={34} width={18} height={3.5} fill={owl.stripes} />
    </Joint>
  );
}

export function Scarf() {
  return (
    <Path
      d="M-36 -93 Q0 -76 36 -93"
      fill="none"
      stroke={owl.scarf}
      strokeWidth={18}
      strokeLinecap="round"
    />
  );
}
