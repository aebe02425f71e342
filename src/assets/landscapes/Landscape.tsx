import { Circle, Defs, Ellipse, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { Joint } from '../mrBrevan/Joint';
import type { SeasonName } from '../mrBrevan/seasons';
import { useDrawingId } from '../useDrawingId';
import { looks } from './looks';
import { Mist } from './Mist';

export const SUN = { x: 296, y: 236 };

/** The trees on the right are on the horizon, so that they are visible above the cards of a screen. */
const TREES = [
  { x: 252, y: 355, size: 0.5 },
  { x: 290, y: 350, size: 0.75 },
  { x: 344, y: 356, size: 0.95 },
  { x: 24, y: 398, size: 0.75 },
  { x: 62, y: 412, size: 1.05 },
];

const SNOW = [
  [24, 300],
  [58, 168],
  [112, 282],
  [160, 196],
  [206, 318],
  [236, 160],
  [268, 300],
  [344, 182],
  [370, 322],
] as const;

/** A hilly landscape under a wide sky. Its upper quarter is left free for the texts of the app. */
export function Landscape({ season }: { season: SeasonName }) {
  const { sky, sun, farHills, nearHills } = looks[season];
  const skyId = useDrawingId();
  return (
    <G>
      <Defs>
        <LinearGradient id={skyId} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={sky[0]} />
          <Stop offset="0.32" stopColor={sky[1]} />
          <Stop offset="0.66" stopColor={sky[2]} />
        </LinearGradient>
      </Defs>
      <Rect width={390} height={580} fill={`url(#${skyId})`} />
      <Circle cx={SUN.x} cy={SUN.y} r={34} fill={sun} />
      <Cloud x={88} y={232} size={1} />
      <Cloud x={334} y={264} size={0.7} />
      <Path d="M0 390 Q100 318 200 372 Q300 322 390 368 V580 H0 Z" fill={farHills} />
      <Path d="M0 408 Q110 376 210 410 Q310 382 390 418 V580 H0 Z" fill={nearHills} />
      {TREES.map(({ x, y, size }) => (
        <Joint key={x} x={x} y={y}>
          <G transform={`scale(${size})`}>
            {season === 'winter' ? <Fir /> : <Tree season={season} />}
          </G>
        </Joint>
      ))}
      {season === 'winter' &&
        SNOW.map(([x, y]) => <Circle key={x} cx={x} cy={y} r={3} fill={ColorPalette.white} />)}
      <Mist from={450} to={580} />
    </G>
  );
}

function Tree({ season }: { season: SeasonName }) {
  const { crown, shade, trunk } = looks[season].trees;
  return (
    <G>
      <Rect x={-3} y={-26} width={6} height={30} rx={2} fill={trunk} />
      <Circle cx={9} cy={-32} r={14} fill={shade} />
      <Circle cx={-9} cy={-34} r={15} fill={crown} />
      <Ellipse cx={1} cy={-50} rx={15} ry={16} fill={crown} />
    </G>
  );
}

function Fir() {
  const { crown, shade, trunk } = looks.winter.trees;
  return (
    <G strokeWidth={4} strokeLinejoin="round">
      <Rect x={-3} y={-14} width={6} height={18} fill={trunk} />
      <Path d="M-20 -12 L0 -46 L20 -12 Z" fill={shade} stroke={shade} />
      <Path d="M-15 -32 L0 -62 L15 -32 Z" fill={crown} stroke={crown} />
      <Path d="M-6 -52 L0 -63 L6 -52 Z" fill={ColorPalette.white} stroke={ColorPalette.white} />
    </G>
  );
}

function Cloud({ x, y, size }: { x: number; y: number; size: number }) {
  return (
    <G transform={`translate(${x}, ${y}) scale(${size})`} fill={ColorPalette.white} opacity={0.75}>
      <Rect x={-44} y={-10} width={88} height={20} rx={10} />
      <Circle cx={-12} cy={-12} r={16} />
      <Circle cx={14} cy={-8} r={12} />
    </G>
  );
}
