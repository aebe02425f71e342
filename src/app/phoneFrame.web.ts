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

/** In a wide window a phone-sized one opens instead of the app, and the app starts in there. */
export function showPhoneFrame(): boolean {
  if (window.innerWidth <= WIDEST_PHONE) return false;
  const styles = document.createElement('style');
  styles.textContent = STYLES;
  const frame = document.createElement('iframe');
  frame.src = location.href;
  frame.title = document.title;
  frame.addEventListener('load', () => {
    syncTitle(frame);
    // The console's own window is the outer one.
    globalThis.brevanPhone = frame.contentDocument?.defaultView?.brevanPhone;
    frame.focus();
  });
  // Keys still reach the app after a click beside it.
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
