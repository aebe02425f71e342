import type { ComponentProps } from 'react';
import { Pressable, type Role } from 'react-native';

import { useSpokenControl } from './spokenControl';

type PressableProps = ComponentProps<typeof Pressable>;
type SpokenProps = Extract<keyof PressableProps, `accessibilityLabel${string}` | 'aria-label'>;

export interface PressAreaProps extends Omit<PressableProps, SpokenProps | 'accessibilityRole'> {
  /** What a screen reader says. */
  label: string;
  role?: Role;
}

/** Whatever can be pressed is one of these: it speaks, takes the keyboard's focus and answers Enter. */
export function PressArea({ label, role = 'button', ...rest }: PressAreaProps) {
  return <Pressable {...useSpokenControl({ ...rest, role, 'aria-label': label })} />;
}
