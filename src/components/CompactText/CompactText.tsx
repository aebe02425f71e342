import type { ComponentPropsWithRef } from 'react';
import type { Text } from 'react-native';

import { LimitedText, useTextScale } from '../LimitedText';

export const COMPACT_SCALE = 1.3;

/** For codes, times and labels with little room. They are large or familiar, so they grow less than other text. */
export const CompactText = (props: ComponentPropsWithRef<typeof Text>) => (
  <LimitedText largestScale={COMPACT_SCALE} {...props} />
);

/** By how much a `CompactText` is enlarged. Use this to size the box around it. */
export const useCompactScale = () => useTextScale(COMPACT_SCALE);
