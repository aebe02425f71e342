import type { ComponentPropsWithRef } from 'react';
import { Text, useWindowDimensions } from 'react-native';

const LARGEST_SCALE = 1.3;

/** For codes, times and labels that have little room: they are large or familiar, and grow less than other text. */
export const CompactText = (props: ComponentPropsWithRef<typeof Text>) => (
  <Text maxFontSizeMultiplier={LARGEST_SCALE} {...props} />
);

/** How much larger than designed a `CompactText` is, for the box around it. */
export const useCompactScale = () => Math.min(useWindowDimensions().fontScale, LARGEST_SCALE);
