import type { PressableProps } from 'react-native';

/** Android and browsers say themselves what a control is, and how it stands. */
export const useSpokenControl = (control: PressableProps) => control;
