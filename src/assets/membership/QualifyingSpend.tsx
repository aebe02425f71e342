import { Ellipse, G, Path, Rect } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { Joint } from '../mrBrevan/Joint';
import { Feather } from './Feather';

const STACKS = [
  { x: 70, coins: 2 },
  { x: 104, coins: 4 },
  { x: 138, coins: 6 },
];

/** Stacks of coins, each higher than the one before, in front of a member's card. 160 by 96. */
export function QualifyingSpend() {
  return (
    <G>
      <Joint x={52} y={50} angle={-8}>
        <Rect x={-46} y={-30} width={92} height={58} rx={7} fill={ColorPalette.lightBlue700} />
        <Path
          d="M-46 4 C-20 -14 10 16 46 -8 V21 A7 7 0 0 1 39 28 H-39 A7 7 0 0 1 -46 21 Z"
          fill={ColorPalette.lightBlue600}
        />
        <Joint x={-30} y={20} angle={24}>
          <G transform="scale(0.24)">
            <Feather color={ColorPalette.white} shade={ColorPalette.lightBlue200} />
          </G>
        </Joint>
      </Joint>
      {STACKS.map(({ x, coins }) =>
        Array.from({ length: coins }, (_, level) => (
          <Coin key={`${x}-${level}`} x={x} y={86 - 9 * level} />
        )),
      )}
    </G>
  );
}

function Coin({ x, y }: { x: number; y: number }) {
  return (
    <G>
      <Path
        d={`M${x - 15} ${y - 7} V${y} A15 5 0 0 0 ${x + 15} ${y} V${y - 7} Z`}
        fill={ColorPalette.yellow700}
      />
      <Ellipse cx={x} cy={y - 7} rx={15} ry={5} fill={ColorPalette.yellow500} />
    </G>
  );
}
