import type { ComponentPropsWithRef } from 'react';
import { Text, useWindowDimensions } from 'react-native';

export const COMPACT_SCALE = 1.3;

/** The largest scale at which normal text has room for words like "BrevanClassique" in a row on a narrow phone. */
export const LONG_WORD_SCALE = 1.7;

/** For codes, times and labels with little room. They are large or familiar, so they grow less than other text. */
export const CompactText = (props: ComponentPropsWithRef<typeof Text>) => (
  <Text maxFontSizeMultiplier={COMPACT_SCALE} {...props} />
);

/** By how much a `CompactText` is enlarged. Use this to size the box around it. */
export const useCompactScale = () => Math.min(useWindowDimensions().fontScale, COMPACT_SCALE);
