import { ColorPalette } from '@/theme';

/** The colours of the things in a city. Some of them, such as old copper and brick, are not in the palette of the app. */
export const paint = {
  white: ColorPalette.white,
  ink: ColorPalette.darkBlue800,
  gold: ColorPalette.yellow600,
  red: ColorPalette.red500,
  redShade: ColorPalette.red700,

  stone: ColorPalette.warmGrey200,
  stoneShade: ColorPalette.warmGrey300,
  stoneDark: ColorPalette.warmGrey400,
  brick: '#C97B5A',
  brickShade: '#AF6445',
  copper: '#86C9AE',
  copperShade: '#63AD91',
  earth: '#C65F3F',
  earthShade: '#A84A2F',
  rock: ColorPalette.steelGrey200,
  rockShade: ColorPalette.steelGrey300,

  glass: ColorPalette.lightBlue200,
  glassShade: ColorPalette.lightBlue300,
  steel: ColorPalette.darkBlue300,
  steelShade: ColorPalette.darkBlue400,

  sand: ColorPalette.yellow200,
  grass: ColorPalette.green300,
  grassShade: ColorPalette.green400,
  leaves: ColorPalette.green600,
  leavesShade: ColorPalette.green800,
  fir: ColorPalette.green800,
  trunk: ColorPalette.warmGrey800,
} as const;
