import { Circle, G, Line, Path, Rect } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { owl } from './colors';
import { Joint } from './Joint';

const shell = { base: ColorPalette.lightBlue200, grooves: ColorPalette.lightBlue300 };

interface TrolleyProps {
  /** From the grip to the wheel. */
  length: number;
  angle: number;
}

/** A cabin case that rolls on one corner. Its grip is at zero, as with everything that Mr. Brevan holds. */
export function Trolley({ length, angle }: TrolleyProps) {
  const top = length - 50;
  return (
    <Joint x={0} y={0} angle={angle}>
      <Path
        d={`M-7 ${top} V0 H7 V${top}`}
        fill="none"
        stroke={owl.ink}
        strokeWidth={4}
        strokeLinejoin="round"
      />
      <Circle cx={17} cy={length - 6} r={6} fill={owl.ink} />
      <G transform={`translate(0, ${top})`}>
        <Rect x={-20} y={0} width={40} height={46} rx={7} fill={shell.base} />
        <G stroke={shell.grooves} strokeWidth={3} strokeLinecap="round">
          <Line x1={-9} y1={10} x2={-9} y2={36} />
          <Line x1={0} y1={10} x2={0} y2={36} />
          <Line x1={9} y1={10} x2={9} y2={36} />
        </G>
      </G>
    </Joint>
  );
}

export function Suitcase() {
  return (
    <G>
      <Rect
        x={-8}
        y={-2}
        width={16}
        height={16}
        rx={4}
        fill="none"
        stroke={owl.ink}
        strokeWidth={4}
      />
      <Rect x={-25} y={6} width={50} height={33} rx={6} fill={shell.base} />
      <Rect x={-16} y={6} width={5} height={33} fill={shell.grooves} />
      <Rect x={11} y={6} width={5} height={33} fill={shell.grooves} />
    </G>
  );
}

export function PocketWatch() {
  return (
    <G>
      <Line x1={0} y1={0} x2={0} y2={14} stroke={owl.stripes} strokeWidth={3} />
      <Circle
        cx={0}
        cy={28}
        r={14}
        fill={ColorPalette.white}
        stroke={owl.stripes}
        strokeWidth={5}
      />
      <Path
        d="M0 20 V28 L5 31"
        fill="none"
        stroke={owl.ink}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  );
}
