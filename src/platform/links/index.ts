import {
  dismissBrowser,
  getCustomTabsSupportingBrowsersAsync,
  openBrowserAsync,
} from 'expo-web-browser';
import { Linking, Platform } from 'react-native';

import { overlayState } from '../overlayState';

export interface Links {
  /** Opens the address in the app that the phone has for it. Throws if there is none. */
  openOutside(address: string): Promise<void>;
  canOpenInside(): Promise<boolean>;
  /**
   * Shows the page above the app. On iOS, the promise settles when the page is closed. iOS would show the page behind an open
   * overlay, so in this case it opens outside the app.
   */
  openInside(address: string): Promise<void>;
  /** On iOS, closes the page, because iOS refuses to open a second one. Throws if none is open. Does nothing on Android. */
  closeInside(): Promise<void>;
  dial(phoneNumber: string): Promise<void>;
  composeMail(mailbox: string): Promise<void>;
}

const ANDROID_OPTIONS = {
  // By default, all pages share one task. If the traveller returned from a page through the app's icon, each further link would show
  // that page again.
  useProxyActivity: false,
  // Otherwise, the page would close as soon as the traveller opens another app, for example to confirm a payment.
  showInRecents: true,
};

export const links: Links = {
  async openOutside(address) {
    await Linking.openURL(address);
  },
  async canOpenInside() {
    if (Platform.OS === 'ios') return true;
    return (await getCustomTabsSupportingBrowsersAsync()).browserPackages.length > 0;
  },
  async openInside(address) {
    if (overlayState.isCoveringApp) return links.openOutside(address);
    await openBrowserAsync(address, ANDROID_OPTIONS);
  },
  async closeInside() {
    await dismissBrowser();
  },
  dial: phoneNumber => links.openOutside(`tel:${phoneNumber}`),
  composeMail: mailbox => links.openOutside(`mailto:${mailbox}`),
};
