import { phone } from '../phone.web';
import type { Clipboard } from '.';

export const clipboard: Clipboard = {
  async copy(text) {
    phone.clipboard = text;
    // The browser may refuse access to its clipboard. This is no error, because the simulated phone already has the text.
    await navigator.clipboard?.writeText(text).catch(() => {});
  },
};
