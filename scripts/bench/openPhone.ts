import type { Browser, Page } from 'playwright-core';

import { developmentSettings } from '../developmentSettings';

/** A page as large as a phone, with nothing stored yet, whose app will talk to the given airline. */
export async function openPhone(browser: Browser, airline: string): Promise<Page> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const settings = JSON.stringify(developmentSettings(airline));
  await context.addInitScript(`globalThis.brevanSettings = ${settings}`);
  return context.newPage();
}
