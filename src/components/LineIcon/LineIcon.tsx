import type { ComponentProps } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { Icon } from '@/assets';

interface LineIconProps extends ComponentProps<typeof Icon> {
  /** The line height of the text beside it, at normal text size. */
  lineHeight: number;
}

/** An icon before a text. It is centred on the first line at any text size. */
export function LineIcon({ lineHeight, ...icon }: LineIconProps) {
  const { fontScale } = useWindowDimensions();
  return (
    <View style={{ height: lineHeight * fontScale, justifyContent: 'center' }}>
      <Icon {...icon} />
    </View>
  );
}
