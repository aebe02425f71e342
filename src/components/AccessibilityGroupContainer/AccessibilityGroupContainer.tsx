import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface AccessibilityGroupContainerProps {
  children?: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** What belongs together for a screen reader. Buttons inside stay within reach, so the group is no element itself. */
export function AccessibilityGroupContainer({
  children,
  contentContainerStyle,
}: AccessibilityGroupContainerProps) {
  return (
    <View role="group" style={contentContainerStyle}>
      {children}
    </View>
  );
}
