/*
 * Places the symbol and the lettered name side by side and colours both from one set.
 */
import { G } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { BrevanSymbol } from './BrevanSymbol';
import { Lettering } from './Lettering';

export const logoColors = {
  onLight: {
    upper: ColorPalette.yellow600,
    lower: ColorPalette.darkBlue900,
    name: ColorPalette.darkBlue900,
  },
  onDark: {
    upper: ColorPalette.yellow600,
    lower: ColorPalette.lightBlue200,
    name: ColorPalette.white,
  },
};

interface LogoProps {
  colors: (typeof logoColors)[keyof typeof logoColors];
}

/** The symbol with the name beside it, 391 wide and 100 high. */
export function Logo({ colors: { name, ...symbol } }: LogoProps) {
  // The letters of the name take about 323.5, so at a scale of 0.9 they end at 100 + 291 = 391.
  // Changing the text changes the total width.
  return (
    <G>
      <BrevanSymbol {...symbol} />
      <G transform="translate(100, 16) scale(0.9)">
        <Lettering text="brevan" color={name} />
      </G>
    </G>
  );
}
