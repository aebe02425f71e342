import { setStringAsync } from 'expo-clipboard';

export interface Clipboard {
  copy(text: string): Promise<void>;
}

export const clipboard: Clipboard = {
  async copy(text) {
    await setStringAsync(text);
  },
};
