import { Keyboard as NativeKeyboard } from 'react-native';

import type { Unsubscribe } from '../listeners';

/** The one on the screen. */
export interface Keyboard {
  isVisible(): boolean;
  subscribe(listener: () => void): Unsubscribe;
  dismiss(): void;
}

export const keyboard: Keyboard = {
  isVisible: () => NativeKeyboard.isVisible(),
  subscribe(listener) {
    const subscriptions = [
      NativeKeyboard.addListener('keyboardDidShow', listener),
      NativeKeyboard.addListener('keyboardDidHide', listener),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  },
  dismiss: () => NativeKeyboard.dismiss(),
};
