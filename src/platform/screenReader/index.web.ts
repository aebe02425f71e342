import { phone } from '../phone.web';
import type { ScreenReader } from '.';

export const screenReader: ScreenReader = {
  isOn: async () => phone.isScreenReaderOn,
  announce(text) {
    phone.announcements.push(text);
    getLiveRegion().textContent = text;
  },
  focusOn(view) {
    // Do nothing without a screen reader. Otherwise, the cursor would leave the field in which the traveller is typing.
    if (!phone.isScreenReaderOn || !(view instanceof HTMLElement)) return;
    // A heading accepts the focus only if it has a tab index.
    if (view.tabIndex < 0) view.tabIndex = -1;
    view.focus();
  },
};

/** A real screen reader on this page reads out whatever changes in this element. */
function getLiveRegion(): HTMLElement {
  const id = 'announcements';
  const existing = document.getElementById(id);
  if (existing) return existing;
  const region = document.createElement('div');
  region.id = id;
  region.setAttribute('aria-live', 'assertive');
  region.style.cssText = 'position: absolute; width: 1px; height: 1px; overflow: hidden';
  document.body.append(region);
  return region;
}
