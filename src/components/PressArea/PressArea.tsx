import { NavigationContext } from '@react-navigation/native';
import { type ComponentProps, use } from 'react';
import { type GestureResponderEvent, Pressable, type Role } from 'react-native';

import { lastPress } from '@/platform/lastPress';

import { useAccessibilityProps } from './accessibilityProps';

type PressableProps = ComponentProps<typeof Pressable>;
type SpokenProps = Extract<keyof PressableProps, `accessibilityLabel${string}` | 'aria-label'>;

export interface PressAreaProps extends Omit<PressableProps, SpokenProps | 'accessibilityRole'> {
  /** Read out by screen readers. */
  label: string;
  role?: Role;
}

/** The base of buttons, checkboxes and other controls. It can be focused and pressed with a keyboard, too. */
export function PressArea({ label, role = 'button', onPress, ...rest }: PressAreaProps) {
  const navigation = use(NavigationContext);
  const press = (event: GestureResponderEvent) => {
    lastPress.current = { control: event.currentTarget, navigation };
    onPress?.(event);
  };
  const control = useAccessibilityProps({ ...rest, role, 'aria-label': label, onPress: press });
  return <Pressable {...control} />;
}
