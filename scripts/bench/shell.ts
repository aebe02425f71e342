import { type Browser, chromium, type Page } from 'playwright-core';

import { startSandbox } from '../../sandbox/server';
import { buildForBrowser } from '../buildForBrowser';
import { developmentSettings } from '../developmentSettings';
import { findBrowser } from '../findBrowser';
import { servePages } from '../servePages';
import type { Figure } from './figure';

const STARTS = 5;

const TRIPS_AHEAD =
  'ONEWAY RETURN DETOUR LONDON ONTIME FAMILY SEARCH ATDESK PASSES BORDER DELAYS REBOOK UNPAID POINTS ' +
  'COUPON BASICS DOUBLE TRIP01 TRIP02 TRIP03';

/** The bundler hands every module to `__d`; from there on it is known when one is evaluated. */
const COUNT_MODULES = `{
  let define;
  globalThis.bundledModules = globalThis.evaluatedModules = 0;
  Object.defineProperty(globalThis, '__d', {
    set: given => void (define = given),
    get: () => define && ((factory, ...rest) => {
      bundledModules++;
      define((...given) => (evaluatedModules++, factory(...given)), ...rest);
    }),
  });
}`;

/** What twenty stored bookings cost whoever opens the app, and how much of it a start has to load. */
export async function measureShell(): Promise<Figure[]> {
  const pages = await servePages(await buildForBrowser());
  const sandbox = await startSandbox({ port: 0 });
  const browser = await chromium.launch({ executablePath: findBrowser() });
  const open = () => openApp(browser, pages.origin, sandbox.origin);
  try {
    const emptyApp = await open();
    const app = await open();
    await retrieveTrips(app);
    return [
      {
        name: 'Home with 20 stored bookings, beside Home with none',
        ours: await measureStart(app),
        yardstick: await measureStart(emptyApp),
        unit: 'ms',
      },
      {
        name: 'Modules evaluated when Home stands, of all in the app',
        ours: Number(await emptyApp.evaluate('evaluatedModules')),
        yardstick: Number(await emptyApp.evaluate('bundledModules')),
        unit: '',
      },
    ];
  } finally {
    await browser.close();
    await sandbox.close();
    pages.close();
  }
}

async function openApp(browser: Browser, app: string, airline: string): Promise<Page> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const settings = JSON.stringify(developmentSettings(airline));
  await context.addInitScript(`globalThis.brevanSettings = ${settings};${COUNT_MODULES}`);
  const page = await context.newPage();
  await page.goto(app);
  await page.getByRole('button', { name: 'Continue as guest' }).click();
  await untilHomeStands(page);
  return page;
}

async function retrieveTrips(page: Page) {
  await page.getByRole('tab', { name: /My trips/ }).click();
  for (const recordLocator of TRIPS_AHEAD.split(' ')) {
    await page.getByRole('button', { name: 'Find a booking' }).click();
    await page.getByRole('textbox', { name: 'Last name' }).fill('Reed');
    await page.getByRole('textbox', { name: 'Confirmation number' }).fill(recordLocator);
    await page.getByRole('button', { name: 'Retrieve booking' }).click();
    await page.getByText('Missing a trip?').waitFor();
  }
}

const untilHomeStands = (page: Page) => page.getByText('Access your bookings').waitFor();

/** The median of several launches, the greeting included. */
async function measureStart(page: Page): Promise<number> {
  const times: number[] = [];
  for (let start = 0; start < STARTS; start++) {
    const begin = performance.now();
    await page.reload();
    await untilHomeStands(page);
    times.push(performance.now() - begin);
  }
  return times.sort((a, b) => a - b)[Math.floor(STARTS / 2)] ?? 0;
}
