import { keyboardChanges, phone } from '../phone.web';
import type { Keyboard } from '.';

export const keyboard: Keyboard = {
  isVisible: () => phone.isKeyboardVisible,
  subscribe: keyboardChanges.add,
  dismiss() {
    phone.isKeyboardVisible = false;
  },
};
