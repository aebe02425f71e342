/** The four font files that the app ships; a weight is chosen by its family, never by `fontWeight`. */
export const FontFamily = {
  Regular: 'Roboto-Regular',
  Medium: 'Roboto-Medium',
  Bold: 'Roboto-Bold',
  Italic: 'Roboto-Italic',
} as const;
