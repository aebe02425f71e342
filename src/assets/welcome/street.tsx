/*
 * Provides the parts of a street at night, which the welcome pictures place side by side. The
 * ground is at y = 0 and heights go up into negative y. Houses and lamps reach 2 units below that
 * line, so no gap shows where they meet the ground. Nothing here is random: the same props give
 * the same street.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { trees } from '../cities/things/plants';

interface House {
  width: number;
  height: number;
  /** How far the roof rises above the walls. Without it, the roof is flat. */
  gable?: number;
}

interface RowOfHousesProps {
  left: number;
  /** From left to right. */
  houses: House[];
  isFar?: boolean;
}

/** A row of houses at night, with light in some windows. */
export function RowOfHouses({ left, houses, isFar = false }: RowOfHousesProps) {
  // The houses stand wall to wall, so each starts where the widths before it end. With `left` -200
  // and widths 56, 48 and 62, they start at -200, -144 and -96.
  const placed = houses.map((house, index) => ({
    ...house,
    x: houses.slice(0, index).reduce((x, { width }) => x + width, left),
  }));
  return (
    <G>
      <Path
        d={placed.map(walls).join('')}
        fill={isFar ? ColorPalette.darkBlue800 : ColorPalette.darkBlue600}
      />
      <Path
        d={placed.map(lights).join('')}
        fill={ColorPalette.yellow400}
        opacity={isFar ? 0.55 : 0.9}
      />
    </G>
  );
}

const walls = ({ x, width, height, gable = 0 }: House & { x: number }) =>
  `M${x} 2 V${-height} l${width / 2} ${-gable} l${width / 2} ${gable} V2 Z`;

function lights({ x, width, height }: House & { x: number }): string {
  // A column takes 18 units: a window of 10 and a gap of 8. A house 56 wide gets 2 columns, and
  // the margin of (56 - 36 + 8) / 2 = 14 is the same on both sides.
  const columns = Math.floor((width - 6) / 18);
  const margin = (width - columns * 18 + 8) / 2;
  const windows = [];
  // A height of 110 gives 2 rows, and below 58 there are none. The last row ends at least 26 above
  // the ground.
  for (let row = 0; row < Math.floor((height - 30) / 28); row++) {
    for (let column = 0; column < columns; column++) {
      // Scatters the light by a fixed rule. For width 56, it lights the first window of the upper
      // row and the second of the lower one. An odd width gives halves, so the test is `< 1` and
      // not `=== 0`.
      const isLit = (row * 5 + column * 3 + width / 2) % 4 < 1;
      if (isLit)
        windows.push(`M${x + margin + column * 18} ${18 - height + row * 28} h10 v14 h-10 Z`);
    }
  }
  return windows.join('');
}

/**
 * Made once, outside the component. A new component type on every render would make React mount
 * the trees again.
 */
const Trees = trees(ColorPalette.darkBlue500, ColorPalette.darkBlue700);

export function NightTrees({ x }: { x: number }) {
  return (
    <G transform={`translate(${x}, 2) scale(3)`}>
      <Trees />
    </G>
  );
}

export function StreetLamp({ x }: { x: number }) {
  return (
    <G transform={`translate(${x}, 0)`}>
      <Circle cx={0} cy={-124} r={34} fill={ColorPalette.yellow300} opacity={0.16} />
      <Rect x={-2.5} y={-114} width={5} height={116} fill={ColorPalette.darkBlue300} />
      <Rect x={-8} y={-134} width={16} height={20} rx={6} fill={ColorPalette.yellow300} />
    </G>
  );
}

/** A wall of stones, only slightly lighter than the night. */
export function Wall({ width, height }: { width: number; height: number }) {
  const courses = [];
  // The dashes are the stones, 44 long with joints of 4. Rows start at -24 and 0 in turn, so the
  // joints shift by half a stone. They are 24 apart with a stroke of 20, which leaves joints of 4
  // there as well.
  for (let y = 12; y < height; y += 24) courses.push(`M${(y % 48) - 36} ${-y} H${width}`);
  return (
    <G opacity={0.45}>
      <Path
        d={courses.join('')}
        stroke={ColorPalette.darkBlue800}
        strokeWidth={20}
        strokeDasharray="44 4"
      />
      <Rect
        x={-40}
        y={-height - 10}
        width={width + 40}
        height={12}
        fill={ColorPalette.darkBlue700}
      />
    </G>
  );
}

/**
 * Reaches from -200 to 560, enough for a street that starts at 0 and for one centred on 0.
 */
export function Ground() {
  return (
    <G>
      <Rect x={-200} width={760} height={90} fill={ColorPalette.darkBlue600} />
      <Rect x={-200} width={760} height={8} fill={ColorPalette.darkBlue400} />
    </G>
  );
}
