import type { PressableProps } from 'react-native';

/** Screen readers on Android and in browsers announce the role and the state of a control themselves. */
export const useAccessibilityProps = (control: PressableProps) => control;
