import { Keyboard as NativeKeyboard } from 'react-native';

import type { Unsubscribe } from '../listeners';

/** The on-screen keyboard. */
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
