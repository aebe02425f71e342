import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import type { ReactNode } from 'react';

import { CacheProvider } from '../../src/cache';
import { createListeners } from '../../src/platform/listeners';
import { StateProvider } from '../../src/state';

/** Tells the screen's hook that the traveller leaves the screen or comes back to it. */
export const focusChanges = createListeners<'blur' | 'focus'>();

const navigation = {
  isFocused: () => true,
  addListener: (type: string, listener: () => void) =>
    focusChanges.add(change => change === type && listener()),
};

/** Wraps the hook of a screen, which is in front. */
export const Screen = ({ children }: { children: ReactNode }) => (
  <NavigationContext value={navigation as unknown as NavigationProp<ParamListBase>}>
    <StateProvider>
      <CacheProvider>{children}</CacheProvider>
    </StateProvider>
  </NavigationContext>
);
