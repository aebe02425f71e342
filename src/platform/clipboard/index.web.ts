import { phone } from '../phone.web';
import type { Clipboard } from '.';

export const clipboard: Clipboard = {
  async copy(text) {
    phone.clipboard = text;
    // A browser may refuse its own clipboard; the pretended phone has the text all the same.
    await navigator.clipboard?.writeText(text).catch(() => {});
  },
};
