import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface LandmarkProps {
  text: string;
  style: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Tells a screen reader where in the cabin it is. */
export const Landmark = ({ text, style, children }: LandmarkProps) => (
  <View accessible role="img" aria-label={text} style={style}>
    {children}
  </View>
);
