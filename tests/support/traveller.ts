import { chromium, type Browser, type BrowserContext, type Page } from 'playwright-core';

import { startSandbox } from '../../sandbox/server';
import { developmentSettings } from '../../scripts/developmentSettings';
import { servePages } from '../../scripts/servePages';

interface Circumstances {
  language?: 'en-CA' | 'fr-CA';
  width?: number;
  height?: number;
  /** Things to put on the page before the app starts. */
  prepare?: (context: BrowserContext) => Promise<void>;
}

export interface Traveller {
  page: Page;
  /** The traveller's own airline, with a state of its own. */
  airline: string;
  leave: () => Promise<void>;
}

let browser: Promise<Browser> | undefined;
let pages: ReturnType<typeof servePages> | undefined;

/** Opens the app as a new traveller on a phone-sized page, with a sandbox airline to themselves. */
export async function openApp(circumstances: Circumstances = {}): Promise<Traveller> {
  const { language = 'en-CA', width = 390, height = 844, prepare } = circumstances;
  browser ??= chromium.launch({ executablePath: process.env.BREVAN_BROWSER });
  pages ??= servePages(process.env.BREVAN_BROWSER_BUILD ?? '');

  const sandbox = await startSandbox({ port: 0 });
  const context = await (
    await browser
  ).newContext({
    viewport: { width, height },
    locale: language,
    timezoneId: 'America/Toronto',
    hasTouch: true,
  });
  await context.addInitScript(settings => {
    (globalThis as { brevanSettings?: unknown }).brevanSettings = settings;
  }, developmentSettings(sandbox.origin));
  await prepare?.(context);

  const page = await context.newPage();
  await page.goto((await pages).origin);
  return {
    page,
    airline: sandbox.origin,
    leave: async () => {
      await context.close();
      await sandbox.close();
    },
  };
}

/** Call once, after all tests of a file. */
export async function closeBrowser() {
  await (await browser)?.close();
  (await pages)?.close();
  browser = undefined;
  pages = undefined;
}
