import type { Page } from 'playwright-core';

/** Changes the language in the phone's settings while the app is in the background. */
export const switchToFrench = (page: Page) =>
  page.evaluate(() => {
    const phone = Object.assign(brevanPhone ?? {}, { appState: 'background' });
    Object.assign(phone, { locale: 'fr_CA', appState: 'active' });
  });
