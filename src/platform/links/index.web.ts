import { type OpenedAddress, phone } from '../phone.web';
import type { Links } from '.';

export const links: Links = {
  openOutside: address => open({ where: 'outside', address }),
  canOpenInside: async () => phone.hasInAppBrowser,
  openInside: address => open({ where: 'inside', address }),
  closeInside: async () => {},
  dial: phoneNumber => open({ where: 'dialler', address: `tel:${phoneNumber}` }),
  composeMail: mailbox => open({ where: 'mail', address: `mailto:${mailbox}` }),
};

async function open(opened: OpenedAddress) {
  phone.openedAddresses.push(opened);
  // Tests check only `openedAddresses`, so they need no real tabs.
  if (!navigator.webdriver) window.open(opened.address, '_blank', 'noopener');
}
