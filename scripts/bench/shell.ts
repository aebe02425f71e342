import { type Browser, chromium, type Page } from 'playwright-core';

import { startSandbox } from '../../sandbox/server';
import { buildForBrowser } from '../buildForBrowser';
import { ensureBrowser } from '../ensureBrowser';
import { servePages } from '../servePages';
import { delayResponses } from './delayResponses';
import { type Figure, median } from './figure';
import { openPhone } from './openPhone';

const STARTS = 5;

const TRIPS_AHEAD =
  'ONEWAY RETURN DETOUR LONDON ONTIME FAMILY SEARCH ATDESK PASSES BORDER DELAYS REBOOK UNPAID POINTS ' +
  'COUPON BASICS DOUBLE TRIP01 TRIP02 TRIP03';

/** How much longer the app takes to open with twenty stored bookings, and on a slow network. */
export async function measureShell(): Promise<Figure[]> {
  const pages = await servePages(await buildForBrowser());
  const sandbox = await startSandbox({ port: 0 });
  const browser = await chromium.launch({ executablePath: ensureBrowser() });
  const open = () => openHome(browser, pages.origin, sandbox.origin);
  try {
    const appWithoutTrips = await open();
    const app = await open();
    await retrieveTrips(app);
    const home: Figure = {
      name: 'Home with 20 stored bookings, beside Home with none',
      ours: await measureStart(app, waitForHome),
      yardstick: await measureStart(appWithoutTrips, waitForHome),
      unit: 'ms',
    };
    const withPromptResponses = await measureStart(app, waitForUsableCard);
    await delayResponses(sandbox.origin);
    const card: Figure = {
      name: 'First usable card: answers after a second, beside at once',
      ours: await measureStart(app, waitForUsableCard),
      yardstick: withPromptResponses,
      unit: 'ms',
    };
    return [home, card];
  } finally {
    await browser.close();
    await sandbox.close();
    pages.close();
  }
}

async function openHome(browser: Browser, app: string, airline: string): Promise<Page> {
  const page = await openPhone(browser, airline);
  await page.goto(app);
  await page.getByRole('button', { name: 'Continue as guest' }).click();
  await waitForHome(page);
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

const waitForHome = (page: Page) => page.getByText('Access your bookings').waitFor();

/** "Manage Booking" is disabled until the card has all its data from the airline. */
const waitForUsableCard = (page: Page) =>
  page.getByRole('button', { name: 'Manage Booking', disabled: false }).first().waitFor();

/** The median time of several launches. It includes the greeting, which the app shows first. */
async function measureStart(page: Page, waitForStart: (page: Page) => Promise<void>) {
  const times: number[] = [];
  for (let start = 0; start < STARTS; start++) {
    const begin = performance.now();
    await page.reload();
    await waitForStart(page);
    times.push(performance.now() - begin);
  }
  return median(times);
}
