import { useState } from 'react';

import { ColorPalette, useTheme } from '@/theme';

import type { AppBarMode } from '../AppBar';

interface HeaderTint {
  scrolledColor: string;
  fixedColor: string;
  requestedMode?: AppBarMode;
}

/** `scrolledColor` must be light, because texts and icons are drawn dark on it. */
export function useHeaderTint({ scrolledColor, fixedColor, requestedMode }: HeaderTint) {
  const { scheme } = useTheme();
  const [isScrolled, setIsScrolled] = useState(false);
  const isFixed = fixedColor !== ColorPalette.transparent;
  const headerColor = !isFixed && isScrolled ? scrolledColor : fixedColor;
  return {
    headerColor,
    mode: headerColor === scrolledColor ? 'light' : (requestedMode ?? scheme),
    onScroll: (offset: number) => setIsScrolled(offset > 0),
  } as const;
}
