import { links } from '@/platform/links';

import { noop, sleep } from './values';

/** How long a page takes to close. */
const CLOSING_MS = 500;

let pageRequests = 0;

/**
 * Opens a page, inside the app if `inApp` is set and the device can do that. `referral` adds a parameter by which the airline's
 * site recognizes visitors from the app.
 */
export async function openURL(address: string, inApp = true, referral = true): Promise<void> {
  const request = ++pageRequests;
  const target = referral ? addReferral(address) : address;
  const canOpenInside = await links.canOpenInside();
  if (!inApp || !canOpenInside) return links.openOutside(target);
  links.closeInside().catch(noop); // Usually, no page is open.
  await sleep(CLOSING_MS);
  // Opens nothing if another page was requested or `closePage` was called meanwhile. Android would open the pages of both presses.
  if (request === pageRequests) await links.openInside(target);
}

/** Closes the page that is open or about to open inside the app. On iOS, the page would hide a screen that opens. */
export async function closePage(): Promise<void> {
  pageRequests++;
  // Continue after `CLOSING_MS` even if iOS does not report that the page is closed.
  await Promise.race([links.closeInside().catch(noop), sleep(CLOSING_MS)]);
}

function addReferral(address: string): string {
  const [page = '', ...fragment] = address.split('#');
  const separator = page.includes('?') ? '&' : '?';
  return [`${page}${separator}mobileappreferral=1`, ...fragment].join('#');
}

/** The phone number may be formatted, as in "1 800-555-0100". Only its digits and a "+" are dialled. */
export const openPhoneURL = (phoneNumber: string) => links.dial(phoneNumber.replace(/[^\d+]/g, ''));

/** Like `openPhoneURL`, but does not throw. A tablet has no dialler. The traveller can still read the number on the screen. */
export function dialIfPossible(phoneNumber: string): void {
  openPhoneURL(phoneNumber).catch((error: unknown) =>
    console.error(error instanceof Error ? error.message : error),
  );
}

export const openMailURL = (mailbox: string) => links.composeMail(mailbox);
