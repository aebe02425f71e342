import { phone } from '../phone.web';
import type { Clipboard } from '.';

export const clipboard: Clipboard = {
  async copy(text) {
    phone.clipboard = text;
    // The browser may refuse access to its clipboard. The simulated phone has the text even then.
    await navigator.clipboard?.writeText(text).catch(() => {});
  },
};
