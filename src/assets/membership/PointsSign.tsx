import { Circle, G } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { Joint } from '../mrBrevan/Joint';
import { Feather } from './Feather';

/** A coin with the programme's feather, 32 by 32. */
export function PointsSign() {
  return (
    <G>
      <Circle cx={16} cy={16} r={16} fill={ColorPalette.lightBlue800} />
      <Circle cx={16} cy={16} r={13} fill="none" stroke={ColorPalette.lightBlue300} />
      <Joint x={11.5} y={25} angle={26}>
        <G transform="scale(0.125)">
          <Feather color={ColorPalette.white} shade={ColorPalette.lightBlue200} />
        </G>
      </Joint>
    </G>
  );
}
