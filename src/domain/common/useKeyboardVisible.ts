import { useSyncExternalStore } from 'react';

import { keyboard } from '@/platform/keyboard';

/** Screens hide their bottom bar while it would stand above the keyboard and cover the form. */
export const useKeyboardVisible = () =>
  useSyncExternalStore(keyboard.subscribe, keyboard.isVisible);
