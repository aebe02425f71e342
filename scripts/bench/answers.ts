/*
 * Counts how many responses follow one another between the last press of a user flow and the
 * moment its goal is visible. One browser and one page server serve all flows, while each flow
 * gets a sandbox and a phone of its own, so no flow sees bookings that another has changed. The
 * way to the last press is walked first and left to settle, and only then are requests counted.
 * The result is a number of steps and not a time, which is why the yardstick is always 1.
 */
import { type Browser, chromium, type Locator, type Page, type Request } from 'playwright-core';

import { startSandbox } from '../../sandbox/server';
import { fillInCard } from '../../tests/support/creditCard';
import { buildForBrowser } from '../buildForBrowser';
import { ensureBrowser } from '../ensureBrowser';
import { servePages } from '../servePages';
import { delayResponses } from './delayResponses';
import type { Figure } from './figure';
import { openPhone } from './openPhone';

interface UserFlow {
  name: string;
  /**
   * The query string with which the app is opened. If it is empty, no screen or booking is asked
   * for.
   */
  from: string;
  /** The controls to press, one after the other. The measurement begins with the last press. */
  presses: (page: Page) => Locator[];
  /** Fills in the page on which the last press happens. */
  fillIn?: (page: Page) => Promise<unknown>;
  /**
   * Resolves when the goal is visible. The count is read soon after, so slower responses that the
   * goal does not need are mostly left out.
   */
  waitForEnd: (page: Page) => Promise<unknown>;
}

/**
 * Playwright refuses to click a locator that matches several elements, hence the first one. A
 * locator is looked up only when it is used, so it can be created before its control is on the
 * page.
 */
const button = (page: Page, name: RegExp) => page.getByRole('button', { name }).first();

/**
 * Five presses in a row. Where these are the whole flow, the measurement begins with "Review".
 */
const addBag = (page: Page) =>
  [/Checked baggage/, /^plus 1 bag/, /^Confirm/, /^Done/, /^Review/].map(name =>
    button(page, name),
  );

const waitForHeading = (name: string) => (page: Page) =>
  page.getByRole('heading', { name, level: 1 }).waitFor();

const openOtherFlights = (page: Page) => [
  button(page, /^Change or Cancel flights/),
  page.getByRole('switch', { name: 'Change flight' }),
  button(page, /^Continue/),
];

const USER_FLOWS: UserFlow[] = [
  {
    name: 'From "Finalize" to the boarding pass',
    from: 'screen=customizeYourTrip&booking=ONTIME',
    // "Finalize" is pressed beforehand, so the count begins with "Continue".
    presses: page => [button(page, /^Finalize/), button(page, /^Continue/)],
    waitForEnd: page => page.locator('img[src^="data:image/png"]').first().waitFor(),
  },
  {
    name: 'From "Review and pay" to the payment review',
    from: 'screen=addBags&booking=ONEWAY',
    presses: addBag,
    waitForEnd: waitForHeading('Review and finalize'),
  },
  {
    name: 'From "Complete Payment" to "Approved"',
    from: 'screen=addBags&booking=ONEWAY',
    // Here the presses for the bag, "Review" and "Pay" only lead to the payment page. The card is
    // filled in there, before the measured press.
    presses: page => [...addBag(page), button(page, /^Pay$/), button(page, /^Complete Payment/)],
    fillIn: page => fillInCard(page, 'Ada Reed'),
    waitForEnd: page => page.getByText('Approved').waitFor(),
  },
  {
    name: 'From "Finalize" to a cancelled flight',
    from: 'screen=bookingDetails&booking=RETURN',
    presses: page => [
      button(page, /^Change or Cancel flights/),
      page.getByRole('switch', { name: 'Cancel flight' }).first(),
      button(page, /^Continue/),
      button(page, /^Finalize/),
    ],
    waitForEnd: waitForHeading('Cancellation Processed'),
  },
  {
    name: 'From "Sign In" to the trips',
    from: '',
    // The same locator twice, but looked up anew for each press: the first leads to the form, and
    // the second sends it after `fillIn` has typed the email and password.
    presses: page => [button(page, /^Sign in/i), button(page, /^Sign in/i)],
    fillIn: async page => {
      await page.getByRole('textbox', { name: /^Email/ }).fill('kim@brevan.test');
      await page.getByRole('textbox', { name: /^Password/ }).fill('Brevan123');
    },
    waitForEnd: page => button(page, /^Manage Booking/).waitFor(),
  },
  {
    name: 'From booking details to the seats',
    from: 'screen=bookingDetails&booking=ONEWAY',
    presses: page => [button(page, /^Change or select seats/)],
    waitForEnd: page =>
      page
        .getByLabel(/^Seat \d+/)
        .first()
        .waitFor(),
  },
  {
    name: 'From booking details to the bags',
    from: 'screen=bookingDetails&booking=ONEWAY',
    presses: page => [button(page, /^Add bags/)],
    waitForEnd: page => button(page, /Checked baggage/).waitFor(),
  },
  {
    name: 'From booking details to a change of flights',
    from: 'screen=bookingDetails&booking=ONEWAY',
    presses: page => [button(page, /^Change or Cancel flights/)],
    waitForEnd: waitForHeading('Change or cancel'),
  },
  {
    name: 'From there to the other flights',
    from: 'screen=bookingDetails&booking=ONEWAY',
    presses: openOtherFlights,
    waitForEnd: page => button(page, /^BrevanReserve/).waitFor(),
  },
  {
    name: 'From a chosen fare to the new flight',
    from: 'screen=bookingDetails&booking=ONEWAY',
    // `nth` counts from 0, so this takes the second of the matching fares. Only the press on "OK"
    // is measured.
    presses: page => [
      ...openOtherFlights(page),
      page.getByRole('button', { name: /^BrevanReserve/ }).nth(1),
      page.getByRole('radio', { name: /^Corvo Fare/ }),
      button(page, /^OK/),
    ],
    waitForEnd: waitForHeading('Selected flights'),
  },
];

/** How many responses the traveller has to wait for, one after the other. If all requests are sent at once, this is 1. */
export async function measureAnswers(): Promise<Figure[]> {
  const pages = await servePages(await buildForBrowser());
  const browser = await chromium.launch({ executablePath: ensureBrowser() });
  try {
    const figures: Figure[] = [];
    for (const flow of USER_FLOWS) {
      const ours = await countResponsesInRow(browser, pages.origin, flow);
      figures.push({ name: flow.name, ours, yardstick: 1, unit: 'in a row' });
    }
    return figures;
  } finally {
    await browser.close();
    pages.close();
  }
}

/**
 * Every request gets a place in the chain: one more than the longest chain that has finished when
 * it is sent. The highest place among the finished requests is the result.
 */
async function countResponsesInRow(browser: Browser, app: string, flow: UserFlow): Promise<number> {
  const airline = await startSandbox({ port: 0 });
  const page = await openPhone(browser, airline.origin);
  await page.goto(`${app}/?${flow.from}`);
  const controls = flow.presses(page);
  // `pop` also removes the last control from the list, so the loop below presses only those before
  // it.
  const last = controls.pop();
  for (const control of controls) await control.click();
  await flow.fillIn?.(page);
  await last?.waitFor();
  // Requests from the earlier steps must be over by now, or their responses would mix with those
  // of the last press.
  await page.waitForLoadState('networkidle');

  await delayResponses(airline.origin);
  let inRow = 0;
  const places = new Map<Request, number>();
  page.on('request', request => {
    // Suppose A and B are sent together: both get place 1. If C is sent after A has finished, it
    // gets place 2, and the result is 2 once C has finished. Requests to other origins, such as
    // the app's own files, get no place.
    if (request.url().startsWith(airline.origin)) places.set(request, inRow + 1);
  });
  page.on('requestfinished', request => {
    // The maximum keeps the count from falling when B finishes after C. Requests without a place
    // count as 0, and those that fail on the network never arrive here.
    inRow = Math.max(inRow, places.get(request) ?? 0);
  });
  await last?.click();
  await flow.waitForEnd(page);
  // The phone goes before its sandbox, so that the page does not lose its server while it is still
  // open.
  await page.context().close();
  await airline.close();
  return inRow;
}
