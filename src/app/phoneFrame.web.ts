import { ColorPalette } from '@/theme';

const WIDEST_PHONE = 600;

const STYLES = `
  body { margin: 0; display: grid; place-items: center; background: ${ColorPalette.darkBlue50}; }
  iframe {
    width: 390px;
    height: min(844px, 100vh - 48px);
    border: 0;
    border-radius: 24px;
    box-shadow: 0 8px 40px ${ColorPalette.darkBlue200};
  }
  @media (max-width: ${WIDEST_PHONE}px) {
    iframe { width: 100%; height: 100%; border-radius: 0; }
  }
`;

/** In a wide window, shows a frame in the size of a phone, in which the app starts. Returns whether it has shown the frame. */
export function showPhoneFrame(): boolean {
  if (window.innerWidth <= WIDEST_PHONE) return false;
  const styles = document.createElement('style');
  styles.textContent = STYLES;
  const frame = document.createElement('iframe');
  frame.src = location.href;
  frame.title = document.title;
  frame.addEventListener('load', () => {
    syncTitle(frame);
    // Makes `brevanPhone` available in the browser's console, which belongs to the outer window.
    globalThis.brevanPhone = frame.contentDocument?.defaultView?.brevanPhone;
    frame.focus();
  });
  // Keeps the focus in the app when the traveller clicks beside it.
  document.addEventListener('mousedown', event => event.preventDefault());
  document.body.replaceChildren(styles, frame);
  return true;
}

function syncTitle({ contentDocument: page }: HTMLIFrameElement) {
  if (!page) return;
  const updateTitle = () => (document.title = page.title);
  new MutationObserver(updateTitle).observe(page.head, { childList: true, subtree: true });
  updateTitle();
}
