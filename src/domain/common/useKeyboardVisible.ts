import { useSyncExternalStore } from 'react';

import { keyboard } from '@/platform/keyboard';

/** Screens hide their bottom bar while the keyboard is open. It would be moved above the keyboard and cover the form. */
export const useKeyboardVisible = () =>
  useSyncExternalStore(keyboard.subscribe, keyboard.isVisible);
