import { useSyncExternalStore } from 'react';

import { keyboard } from '@/platform/keyboard';

/**
 * Screens hide their bottom bar while the keyboard is open, because the phone would move the bar above the keyboard, where it would
 * cover the form.
 */
export const useKeyboardVisible = () =>
  useSyncExternalStore(keyboard.subscribe, keyboard.isVisible);
