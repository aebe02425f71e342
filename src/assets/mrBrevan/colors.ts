import { ColorPalette } from '@/theme';

/** The colours of Mr. Brevan's clothes come from the palette of the app. Those of his feathers do not. */
export const owl = {
  feathers: '#B9794A',
  wing: '#96592F',
  face: '#FFF3E0',
  belly: '#FCE6C8',
  speckles: '#E0A875',
  glint: ColorPalette.white,
  iris: ColorPalette.yellow600,
  beak: ColorPalette.yellow600,
  legs: ColorPalette.yellow700,
  ink: ColorPalette.darkBlue900,
  scarf: ColorPalette.darkBlue800,
  stripes: ColorPalette.yellow600,
} as const;
