/*
 * Draws all the cards with one component that varies only in initial and colour, and passes each
 * drawing through `framed`, which adds its view box and natural size.
 */
import { G, Path, Rect } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { getLetteringWidth, Lettering } from '../brand/Lettering';
import { framed } from '../framed';

const { darkBlue600, orange600, lightBlue700, purple600, white } = ColorPalette;

const frame = { x: 0, y: 0, width: 36, height: 24 };
const SCALE = 0.16;

/** The cards that the airline accepts. Initials and colours of our own distinguish them. */
export const creditCardPictures = {
  visa: framed(<Card initial="v" color={darkBlue600} />, frame),
  master_card: framed(<Card initial="m" color={orange600} />, frame),
  amex: framed(<Card initial="a" color={lightBlue700} />, frame),
  discovery: framed(<Card initial="d" color={purple600} />, frame),
};

/**
 * The initial ends at x = 31 whatever its width: a lettering of 50 units shrinks to 8 and starts
 * at 23.
 */
function Card({ initial, color }: { initial: string; color: string }) {
  return (
    <G>
      <Rect x={1} y={1} width={34} height={22} rx={3} fill={white} stroke={color} strokeWidth={2} />
      <Path d="M1.5 7 H34.5" stroke={color} strokeWidth={3} />
      <G transform={`translate(${31 - SCALE * getLetteringWidth(initial)}, 8.5) scale(${SCALE})`}>
        <Lettering text={initial} color={color} />
      </G>
      <Path d="M6 13 H11 M6 17.5 H13.5" stroke={color} strokeWidth={1.6} strokeLinecap="round" />
    </G>
  );
}
