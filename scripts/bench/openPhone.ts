import type { Browser, Page } from 'playwright-core';

import { developmentSettings } from '../developmentSettings';

/** Opens a page in the size of a phone, without stored data. Its app will use the given sandbox. */
export async function openPhone(browser: Browser, airline: string): Promise<Page> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const settings = JSON.stringify(developmentSettings(airline));
  await context.addInitScript(`globalThis.brevanSettings = ${settings}`);
  return context.newPage();
}
