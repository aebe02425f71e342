import { phone } from '../phone.web';
import type { ScreenReader } from '.';

export const screenReader: ScreenReader = {
  isOn: async () => phone.isScreenReaderOn,
  announce(text) {
    phone.announcements.push(text);
    getLiveRegion().textContent = text;
  },
  focusOn(view) {
    // Without a screen reader the cursor would leave the field in which somebody types.
    if (!phone.isScreenReaderOn || !(view instanceof HTMLElement)) return;
    // Without a tab index of its own, a heading refuses the focus.
    if (view.tabIndex < 0) view.tabIndex = -1;
    view.focus();
  },
};

/** What changes in here, a real screen reader on this page reads aloud. */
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
