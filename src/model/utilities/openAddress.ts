import { links } from '@/platform/links';

import { noop, sleep } from './values';

/** How long the sheet with the previous page takes to close. */
const CLOSING_MS = 500;

/** Opens a page inside the app where the device can. The airline's site is told that the visitor comes from here. */
export async function openURL(address: string, inApp = true, referral = true): Promise<void> {
  const target = referral ? addReferral(address) : address;
  const canOpenInside = await links.canOpenInside();
  if (!inApp || !canOpenInside) return links.openOutside(target);
  links.closeInside().catch(noop); // Most of the time there is none to close.
  await sleep(CLOSING_MS);
  return links.openInside(target);
}

function addReferral(address: string): string {
  const [page = '', ...fragment] = address.split('#');
  const separator = page.includes('?') ? '&' : '?';
  return [`${page}${separator}mobileappreferral=1`, ...fragment].join('#');
}

/** The number may be written for readers, "1 800-555-0100": a dialler wants its digits. */
export const openPhoneURL = (phoneNumber: string) => links.dial(phoneNumber.replace(/[^\d+]/g, ''));
export const openMailURL = (mailbox: string) => links.composeMail(mailbox);
