/*
 * Holds the colours of each time of day and paints the sky behind a city. Sky uses the gradient,
 * the light and the clouds of a look; CityScene takes haze and water from the same look for the
 * things in front, so both match.
 */
import { Circle, Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { useDrawingId } from '../useDrawingId';
import type { Air, SkyName } from './scene';
import { EDGE } from './things/lands';

interface Look extends Air {
  /** The colours of the sky from the top to the horizon. */
  air: readonly [string, string, string];
  /** The sun or the moon. */
  light: { x: number; y: number; color: string };
  clouds: string;
}

/**
 * The light has a radius of 15. To stay whole in the trip card, which shows -175 to 175 and starts
 * at -120, its x must stay within 160 of the middle and its y at -105 or lower down.
 */
export const skies: Record<SkyName, Look> = {
  morning: {
    air: [ColorPalette.lightBlue200, ColorPalette.lightBlue50, ColorPalette.yellow100],
    light: { x: -112, y: -46, color: ColorPalette.yellow300 },
    clouds: ColorPalette.white,
    haze: '#BCCBE0',
    water: '#5CB0F2',
  },
  day: {
    air: [ColorPalette.lightBlue300, ColorPalette.lightBlue100, ColorPalette.lightBlue10],
    light: { x: -122, y: -88, color: ColorPalette.yellow400 },
    clouds: ColorPalette.white,
    haze: '#A9C0DF',
    water: ColorPalette.lightBlue300,
  },
  evening: {
    air: [ColorPalette.purple200, ColorPalette.red100, ColorPalette.yellow200],
    light: { x: 112, y: -46, color: ColorPalette.yellow400 },
    clouds: ColorPalette.orange50,
    haze: '#B79BC0',
    water: '#6C9FD8',
  },
  night: {
    air: [ColorPalette.darkBlue900, ColorPalette.purple900, ColorPalette.purple500],
    light: { x: -132, y: -92, color: ColorPalette.yellow100 },
    clouds: ColorPalette.purple700,
    haze: ColorPalette.purple700,
    water: ColorPalette.purple800,
  },
};

/**
 * The gradient is fixed to the drawing's coordinates, not to the rectangle: the middle colour lies
 * at -130 + 0.6 * 130 = -52. Beyond its ends, the first and last colours continue.
 */
export function Sky({ name }: { name: SkyName }) {
  const id = useDrawingId();
  const { air, light, clouds } = skies[name];
  return (
    <G>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} y1={-130} x2={0} y2={0}>
          <Stop offset="0" stopColor={air[0]} />
          <Stop offset="0.6" stopColor={air[1]} />
          <Stop offset="1" stopColor={air[2]} />
        </LinearGradient>
      </Defs>
      <Rect x={-EDGE} y={-EDGE} width={2 * EDGE} height={2 * EDGE} fill={`url(#${id})`} />
      <Circle cx={light.x} cy={light.y} r={15} fill={light.color} />
      <Path d={CLOUDS} fill={clouds} opacity={0.8} />
    </G>
  );
}

/**
 * Each outline starts with an absolute move and closes itself, so they can be joined into one
 * path.
 */
const CLOUDS = [
  cloud(-78, -84, 1),
  cloud(86, -66, 0.8),
  cloud(150, -96, 1),
  cloud(-20, -146, 1.2),
].join('');

/**
 * Returns a closed outline whose flat bottom is at y. For size 1 at x = -78, the bottom runs from
 * -96 to -58.8, and the round ends add 6 at each side.
 */
export function cloud(x: number, y: number, size: number): string {
  const [w, r] = [36 * size, 6 * size];
  return `M${x - w / 2} ${y} a${r} ${r} 0 0 1 0 ${-2 * r} h${r * 0.8} a${r * 1.6} ${r * 1.6} 0 0 1 ${r * 3} ${-r * 0.8} a${r * 1.1} ${r * 1.1} 0 0 1 ${r * 1.8} ${r * 0.8} h${r * 0.6} a${r} ${r} 0 0 1 0 ${2 * r} Z`;
}
