import type { ReactElement, ReactNode } from 'react';
import { G, Rect, Svg } from 'react-native-svg';

import { ColorPalette } from '@/theme';

import { BrevanSymbol } from '../brand/BrevanSymbol';
import { Lettering } from '../brand/Lettering';
import { logoColors } from '../brand/Logo';

const white = { upper: ColorPalette.white, lower: ColorPalette.white };

/** The app's icons and its splash screen, by file name. `scripts/renderIcons.ts` writes the files. */
export const appPictures: Record<string, ReactElement> = {
  'icon.png': (
    <Square size={1024}>
      <Ground />
      <Centred height={56} {...logoColors.onDark} />
    </Square>
  ),
  // Android launchers cut these two into a shape of their own, and keep only the middle two thirds.
  'adaptive-foreground.png': (
    <Square size={432}>
      <Centred height={38} {...logoColors.onDark} />
    </Square>
  ),
  'adaptive-monochrome.png': (
    <Square size={432}>
      <Centred height={38} {...white} />
    </Square>
  ),
  'notification.png': (
    <Square size={96}>
      <Centred height={84} {...white} />
    </Square>
  ),
  'favicon.png': (
    <Square size={48}>
      <Ground rounding={22} />
      <Centred height={72} {...logoColors.onDark} />
    </Square>
  ),
  'splash.png': (
    <Square size={640}>
      <G transform="translate(0, -14)">
        <Centred height={50} {...logoColors.onDark} />
      </G>
      <G transform="translate(22.2, 68) scale(0.174)">
        <Lettering text="brevan" color={logoColors.onDark.name} />
      </G>
    </Square>
  ),
};

function Square({ size, children }: { size: number; children: ReactNode }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 100 100">
      {children}
    </Svg>
  );
}

function Ground({ rounding = 0 }: { rounding?: number }) {
  return <Rect width={100} height={100} rx={rounding} fill={ColorPalette.darkBlue900} />;
}

interface CentredProps {
  /** In percent of the square's height. */
  height: number;
  upper: string;
  lower: string;
}

function Centred({ height, ...colors }: CentredProps) {
  const width = height * 0.78;
  return (
    <G transform={`translate(${50 - width / 2}, ${50 - height / 2}) scale(${height / 100})`}>
      <BrevanSymbol {...colors} />
    </G>
  );
}
