/*
 * Draws the nose of the aircraft in one of two colour sets, which are spread into the component as
 * props.
 */
import { G, Path } from 'react-native-svg';

import { ColorPalette } from '@/theme';

const { darkBlue100, darkBlue200, darkBlue700, grey100, grey400, grey600, white } = ColorPalette;

interface NoseColors {
  skin: string;
  line: string;
  window: string;
  frame: string;
}

export const noseColors: Record<'white' | 'grey', NoseColors> = {
  white: { skin: white, line: darkBlue100, window: darkBlue700, frame: darkBlue200 },
  grey: { skin: grey100, line: grey400, window: grey600, frame: grey400 },
};

/** The front of the aircraft from above, 360 by 200. Its walls end vertically, so that those of the cabin can continue them. */
export function Nose({ skin, line, window, frame }: NoseColors) {
  // The outline is left open, so no line crosses the bottom where the cabin joins. It runs to 201,
  // one beyond the height of 200, so the walls reach the edge. Everything mirrors around x = 180.
  return (
    <G>
      <Path
        d="M1 201 V176 C1 78 84 1.5 180 1.5 C276 1.5 359 78 359 176 V201"
        fill={skin}
        stroke={line}
        strokeWidth={2}
      />
      <Path
        d="M118 53 C158 35 202 35 242 53 L258 75 C210 55 150 55 102 75 Z"
        fill={window}
        stroke={window}
        strokeWidth={6}
        strokeLinejoin="round"
      />
      <Path d="M180 38 V62 M144 42 L136 67 M216 42 L224 67" stroke={frame} strokeWidth={3} />
    </G>
  );
}
