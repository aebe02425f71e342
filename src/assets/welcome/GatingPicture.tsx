import { Circle, Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { cloud } from '../cities/Sky';
import { discs } from '../cities/things/plants';
import { Airliner } from '../cities/things/vessels';
import { Suitcase } from '../mrBrevan/belongings';
import { MrBrevan } from '../mrBrevan/MrBrevan';
import { useDrawingId } from '../useDrawingId';
import { Ground, NightTrees, RowOfHouses, StreetLamp } from './street';

const STARS: [number, number, number][] = [
  [-150, -318, 1.6],
  [-96, -246, 1.2],
  [-24, -322, 1.4],
  [22, -196, 1.2],
  [58, -312, 1.6],
  [118, -204, 1.4],
  [164, -262, 1.2],
  [-168, -206, 1.4],
];

/**
 * The street from `FirstLaunchAnimation`, 375 by 375, with its ground at 345. At the bottom, it fades into the dark blue page. On
 * a small phone, the page opens with the lower half in view, where Mr. Brevan waves. The aeroplane above appears when the
 * traveller scrolls up.
 */
export function GatingPicture() {
  const id = useDrawingId();
  return (
    <G>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={ColorPalette.darkBlue850} stopOpacity="0" />
          <Stop offset="1" stopColor={ColorPalette.darkBlue850} />
        </LinearGradient>
      </Defs>
      <Rect x={-188} y={-345} width={376} height={376} fill={ColorPalette.darkBlue850} />
      <Path d={discs(...STARS)} fill={ColorPalette.lightBlue100} />
      <Circle cx={-112} cy={-282} r={22} fill={ColorPalette.yellow200} />
      <Path d={cloud(-84, -262, 1.3) + cloud(132, -228, 1.6)} fill={ColorPalette.darkBlue500} />
      <G transform="translate(34, -256) scale(0.9)">
        <Airliner />
      </G>
      <RowOfHouses left={-200} houses={HOUSES} isFar />
      <G transform="translate(-118, 0) scale(0.7)">
        <NightTrees x={0} />
        <StreetLamp x={330} />
        <NightTrees x={400} />
      </G>
      <Ground />
      <Rect x={-188} y={4} width={376} height={27} fill={`url(#${id})`} />
      <G transform="translate(0, 12) scale(0.76)">
        <MrBrevan headTilt={4} leftWing={26} inLeftWing={<Suitcase />} rightWing={-125} />
      </G>
    </G>
  );
}

const HOUSES = [
  { width: 56, height: 110, gable: 22 },
  { width: 48, height: 158 },
  { width: 62, height: 122, gable: 26 },
  { width: 52, height: 178 },
  { width: 58, height: 130 },
  { width: 60, height: 104, gable: 24 },
  { width: 64, height: 150 },
];
