import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import type { ReactNode } from 'react';

import { CacheProvider } from '../../src/cache';
import { createListeners } from '../../src/platform/listeners';
import { StateProvider } from '../../src/state';

/** Emits "blur" when the traveller leaves the screen, and "focus" when they return to it. */
export const focusChanges = createListeners<'blur' | 'focus'>();

const navigation = {
  isFocused: () => true,
  addListener: (type: string, listener: () => void) =>
    focusChanges.add(change => change === type && listener()),
};

/** The `wrapper` with which `renderHook` runs the hook of a screen that is in front. */
export const Screen = ({ children }: { children: ReactNode }) => (
  <NavigationContext value={navigation as unknown as NavigationProp<ParamListBase>}>
    <StateProvider>
      <CacheProvider>{children}</CacheProvider>
    </StateProvider>
  </NavigationContext>
);
