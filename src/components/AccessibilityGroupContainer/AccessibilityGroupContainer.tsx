import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface AccessibilityGroupContainerProps {
  children?: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * Groups content for screen readers in the browser. The group is not accessible itself, because its buttons could then not be
 * reached. Phones leave out its view. With `collapsable={false}`, Android would read out all texts of the group at once.
 */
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
