/*
 * Draws a wheel on a stand, turned around a hub 52 above the ground.
 */
import { Circle, G, Path } from 'react-native-svg';

import { paint } from './paint';

/**
 * Dashes of 0.1 with round caps become dots. The rim is about 238.8 long and the dash period 19.9,
 * so twelve cabins sit at the spoke ends.
 */
export function BigWheel() {
  return (
    <G>
      <Path d="M-20 0 L0 -52 L20 0" fill="none" stroke={paint.ink} strokeWidth={3} />
      <G transform="translate(0, -52)" fill="none">
        <Path
          d="M-38 0 H38 M0 -38 V38 M-33 -19 L33 19 M-33 19 L33 -19 M-19 -33 L19 33 M-19 33 L19 -33"
          stroke={paint.white}
          strokeWidth={1.4}
        />
        <Circle r={38} stroke={paint.white} strokeWidth={3} />
        <Circle
          r={38}
          stroke={paint.red}
          strokeWidth={9}
          strokeLinecap="round"
          strokeDasharray="0.1 19.8"
        />
        <Circle r={5} fill={paint.gold} />
      </G>
    </G>
  );
}
