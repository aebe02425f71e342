import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface SpokenLabelProps {
  text: string;
  style: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Read out as one element. It tells travellers with a screen reader where in the cabin they are. */
export const SpokenLabel = ({ text, style, children }: SpokenLabelProps) => (
  <View accessible role="img" aria-label={text} style={style}>
    {children}
  </View>
);
