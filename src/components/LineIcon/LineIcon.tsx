import type { ComponentProps } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { Icon } from '@/assets';

interface LineIconProps extends ComponentProps<typeof Icon> {
  /** Of the text beside it, at normal text size. */
  lineHeight: number;
}

/** An icon before a text, in the middle of its first line however large the text is. */
export function LineIcon({ lineHeight, ...icon }: LineIconProps) {
  const { fontScale } = useWindowDimensions();
  return (
    <View style={{ height: lineHeight * fontScale, justifyContent: 'center' }}>
      <Icon {...icon} />
    </View>
  );
}
