import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface AccessibilityGroupContainerProps {
  children?: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * Groups content for screen readers in the browser. The group is not accessible itself, because its buttons could then not be
 * reached. Do not add `collapsable={false}`: in a scrolled page, Android's screen reader can read out all texts of a view with a
 * role at once. To keep content together on phones, put it into a `View` without a role.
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
