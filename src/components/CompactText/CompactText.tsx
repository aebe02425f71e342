import type { ComponentPropsWithRef } from 'react';
import { Text, useWindowDimensions } from 'react-native';

export const COMPACT_SCALE = 1.3;

/** For a text of normal size in a row: up to here, a narrow phone has room for words like "BrevanClassique". */
export const LONG_WORD_SCALE = 1.7;

/** For codes, times and labels that have little room: they are large or familiar, and grow less than other text. */
export const CompactText = (props: ComponentPropsWithRef<typeof Text>) => (
  <Text maxFontSizeMultiplier={COMPACT_SCALE} {...props} />
);

/** How much larger than designed a `CompactText` is, for the box around it. */
export const useCompactScale = () => Math.min(useWindowDimensions().fontScale, COMPACT_SCALE);
