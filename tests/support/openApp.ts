import { type Browser, type BrowserContext, chromium, type Page } from 'playwright-core';

import { type Sandbox, startSandbox } from '../../sandbox/server';
import { developmentSettings } from '../../scripts/developmentSettings';
import { servePages } from '../../scripts/servePages';
import type { PhoneTraits } from '../../src/platform/phone.web';

interface Bars {
  top: number;
  bottom: number;
}

interface AppOptions {
  language?: 'en-CA' | 'fr-CA';
  width?: number;
  height?: number;
  /** How much the phone's bars cover at the top and bottom of the window. By default, its height decides this. */
  bars?: Bars;
  /** The page to open: "?playground" shows every component. */
  address?: string;
  /** The state of the simulated phone before the app starts. */
  phone?: Partial<PhoneTraits>;
}

interface OpenedApp {
  page: Page;
  /** The address of the app's own sandbox airline. */
  airline: string;
}

interface Journey {
  context: BrowserContext;
  sandbox: Sandbox;
}

let browser: Promise<Browser> | undefined;
let pages: ReturnType<typeof servePages> | undefined;
let journeys: Journey[] = [];
let uncaughtErrors: Error[] = [];

/** Tall phones have a notch and a bar for gestures, small ones only a status bar. */
const getBars = (height: number): Bars =>
  height < 750 ? { top: 20, bottom: 0 } : { top: 59, bottom: 34 };

/** Opens the app for a new traveller on a phone-sized page, with its own sandbox airline. */
export async function openApp(options: AppOptions = {}): Promise<OpenedApp> {
  const { language = 'en-CA', width = 390, height = 844 } = options;
  const { bars = getBars(height), address = '', phone = {} } = options;
  browser ??= chromium.launch({ executablePath: process.env.BREVAN_BROWSER });
  pages ??= servePages(process.env.BREVAN_BROWSER_BUILD ?? '');

  const sandbox = await startSandbox({ port: 0 });
  globalThis.airline = sandbox.origin;
  const opened = await browser;
  const context = await opened.newContext({
    viewport: { width, height },
    locale: language,
    timezoneId: 'America/Toronto',
    hasTouch: true,
  });
  journeys.push({ context, sandbox });
  context.setDefaultTimeout(30_000);
  await context.addInitScript(
    ([brevanSettings, brevanPhoneSetup]) =>
      Object.assign(globalThis, { brevanSettings, brevanPhoneSetup }),
    [developmentSettings(sandbox.origin), phone] as const,
  );

  const page = await context.newPage();
  page.on('pageerror', error => uncaughtErrors.push(error));
  const system = await context.newCDPSession(page);
  await system.send('Emulation.setSafeAreaInsetsOverride', { insets: bars });
  await page.goto(`${(await pages).origin}/${address}`);
  return { page, airline: sandbox.origin };
}

/** The errors that the app has not caught since the last call. If a test expects some, it must call this before it ends. */
export const takeUncaughtErrors = () => uncaughtErrors.splice(0).map(String);

/**
 * Call this after each test. It closes all apps and sandboxes, including those of a failed test. Then it fails if the app has
 * thrown an error, or rejected a promise, that nothing caught.
 */
export async function endJourneys() {
  const ended = journeys;
  journeys = [];
  for (const { context, sandbox } of ended) {
    await context.close();
    await sandbox.close();
  }
  const errors = takeUncaughtErrors();
  if (errors.length > 0) throw new Error(`The app did not catch: ${errors.join(', ')}`);
}

/** Call this after all tests of a file. */
export async function closeBrowser() {
  await endJourneys();
  await (await browser)?.close();
  (await pages)?.close();
}
