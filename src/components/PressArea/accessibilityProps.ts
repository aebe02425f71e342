import type { PressableProps } from 'react-native';

/** Android and browsers say themselves what a control is, and how it stands. */
export const useAccessibilityProps = (control: PressableProps) => control;
