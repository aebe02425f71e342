import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { Icon } from '@/assets';

import { useTextScale } from '../LimitedText';

interface LineIconProps extends ComponentProps<typeof Icon> {
  /** The line height of the text beside it, at normal text size. */
  lineHeight: number;
  /** If the text is a `LimitedText`, its largest scale. */
  largestScale?: number;
}

/** An icon before a text. It is centred on the first line at any text size. */
export function LineIcon({ lineHeight, largestScale, ...icon }: LineIconProps) {
  const height = lineHeight * useTextScale(largestScale);
  return (
    <View style={{ height, justifyContent: 'center' }}>
      <Icon {...icon} />
    </View>
  );
}
