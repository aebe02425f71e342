/** The app's fonts. Choose a weight by its font family, not with `fontWeight`. */
export const FontFamily = {
  Regular: 'Roboto-Regular',
  Medium: 'Roboto-Medium',
  Bold: 'Roboto-Bold',
  Italic: 'Roboto-Italic',
} as const;
