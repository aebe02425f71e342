import { G, Path } from 'react-native-svg';

const SLANT = -12;
const ROUNDING = 4;

interface BrevanSymbolProps {
  upper: string;
  lower: string;
}

/** Two wings that form a B, 78 wide and 100 high. */
export function BrevanSymbol({ upper, lower }: BrevanSymbolProps) {
  return (
    <G
      transform={`translate(21.5, 0) skewX(${SLANT})`}
      strokeWidth={2 * ROUNDING}
      strokeLinejoin="round"
    >
      <Path d={wing(0, 52, 42)} fill={upper} stroke={upper} />
      <Path d={wing(50, 67, 50)} fill={lower} stroke={lower} />
    </G>
  );
}

/** Returns the path of a wing that is straight at the top and at the root, and swept at the tip. The stroke rounds its corners. */
function wing(top: number, width: number, height: number): string {
  const [x, y] = [ROUNDING, top + ROUNDING];
  const [w, h] = [width - 2 * ROUNDING, height - 2 * ROUNDING];
  return `M${x} ${y} h${w} a${h} ${h} 0 0 1 ${-h} ${h} h${h - w} Z`;
}
