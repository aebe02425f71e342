/*
 * Draws the desk from the board at the top down to the floor line, with an icon from the travel
 * set on the board.
 */
import { G, Path, Rect } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { travel } from '../icons/travel';

const { darkBlue600, darkBlue300, darkBlue100, lightBlue400, lightBlue200, white, yellow600 } =
  ColorPalette;

/** The desk at the gate, 113 by 96, with the flight on the board above it. */
export function BoardingDesk() {
  // The large parts are centred on 56.5, half the width. The icon turns around its point 12, 12,
  // which lands at 73.6 + 8.4 = 82 and 10.6 + 8.4 = 19, the middle of the board's height. The
  // colour on the group is what currentColor means inside it.
  return (
    <G>
      <Rect x={20} y={4} width={73} height={30} rx={4} fill={darkBlue600} />
      <Rect x={27} y={11} width={28} height={5} rx={2.5} fill={yellow600} />
      <Rect x={27} y={21} width={44} height={5} rx={2.5} fill={lightBlue200} />
      <G transform="translate(73.6, 10.6) scale(0.7) rotate(-25, 12, 12)" color={white}>
        {travel.plane_horizontal_filled}
      </G>
      <Path d="M30 34 V56 M83 34 V56" stroke={darkBlue300} strokeWidth={3} />
      <Rect x={40} y={44} width={20} height={13} rx={2} fill={darkBlue300} />
      <Rect x={6} y={56} width={101} height={9} rx={3} fill={darkBlue600} />
      <Path d="M12 65 H101 V92 H12 Z" fill={lightBlue400} />
      <Path d="M12 65 H101 V71 H12 Z" fill={lightBlue200} />
      <Rect x={44} y={75} width={25} height={10} rx={5} fill={white} />
      <Rect x={2} y={92} width={109} height={3} rx={1.5} fill={darkBlue100} />
    </G>
  );
}
