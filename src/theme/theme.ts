import { ColorPalette } from './colorPalette';
import { typography } from './typography';

export interface Theme {
  /** The default `mode` of components. */
  scheme: 'light' | 'dark';
  colors: typeof colors;
  spacing: typeof spacing;
  typography: typeof typography;
}

const colors = {
  brand: ColorPalette.darkBlue900,
  primary: ColorPalette.yellow600,
  accent: ColorPalette.lightBlue200,
  background: ColorPalette.grey100,
  success: ColorPalette.green700,
  error: ColorPalette.red900,
  help: ColorPalette.purple600,
  promotion: ColorPalette.orange500,
  text: ColorPalette.darkBlue900,
  input: ColorPalette.darkBlue500,
  hairline: ColorPalette.darkBlue500,
} as const;

const spacing = { xxxl: 32, xxl: 24, xl: 16, lg: 12, md: 8, sm: 4, xs: 2 } as const;

export const baseTheme: Theme = { scheme: 'light', colors, spacing, typography };

export const darkTheme: Theme = { ...baseTheme, scheme: 'dark' };
