import { chromium, type Locator, type Page } from 'playwright-core';

import { startSandbox } from '../../sandbox/server';
import { buildForBrowser } from '../buildForBrowser';
import { ensureBrowser } from '../ensureBrowser';
import { servePages } from '../servePages';
import { type Figure, median } from './figure';
import { openPhone } from './openPhone';

/** How many times slower a cheap phone is than this machine, roughly. */
const SLOWDOWN = 4;
const ROUNDS = 25;

/** How long the page is busy before it can show the effect of a touch. A frame lasts 16 ms. */
export async function measureComponents(): Promise<Figure[]> {
  const pages = await servePages(await buildForBrowser());
  const airline = await startSandbox({ port: 0 });
  const browser = await chromium.launch({ executablePath: ensureBrowser() });
  try {
    const page = await openPhone(browser, airline.origin);
    const session = await page.context().newCDPSession(page);
    const slowDown = (rate: number) => session.send('Emulation.setCPUThrottlingRate', { rate });

    await page.goto(`${pages.origin}/?playground`);
    await page.getByText('Bare Controls').waitFor();
    await slowDown(SLOWDOWN);
    const bareTab = await measure([press(page, 'Bare tab')]);
    const bareText = await measure([page.getByLabel('Bare text')]);
    const controls = await measureControls(page, { bareTab, bareText });
    const cabin = await measureCabin(page);

    await slowDown(1);
    await page.goto(`${pages.origin}/?screen=bookingDetails&booking=RETURN`);
    await page.getByRole('button', { name: /^Add bags/ }).waitFor();
    await slowDown(SLOWDOWN);
    const direction = {
      name: 'A change of direction in booking details',
      ours: await measure([
        page.getByRole('switch', { name: 'Return' }),
        page.getByRole('switch', { name: 'Departure' }),
      ]),
      yardstick: bareTab,
      unit: 'ms',
    };

    await slowDown(1);
    await page.goto(`${pages.origin}/?screen=paymentDetails&booking=UNPAID`);
    const cardNumber = page.getByLabel('Credit card number');
    await cardNumber.waitFor();
    await slowDown(SLOWDOWN);
    const digit = {
      name: 'A digit typed into the number of a card',
      ours: await measure([cardNumber]),
      yardstick: bareText,
      unit: 'ms',
    };

    await slowDown(1);
    await page.goto(`${pages.origin}/?screen=airportSelection`);
    await page.getByRole('button', { name: /^Toronto, ON/ }).waitFor();
    await slowDown(SLOWDOWN);
    const airportSearch = page.getByLabel('Enter city or airport');
    const letter = {
      name: 'A letter typed into the search for an airport',
      ours: await measure([airportSearch], { typed: 'o', goBack: () => airportSearch.fill('') }),
      yardstick: bareText,
      unit: 'ms',
    };
    const longForms = await measureLongForms(page, pages.origin, slowDown);
    return [...controls, cabin, direction, digit, letter, ...longForms];
  } finally {
    await browser.close();
    await airline.close();
    pages.close();
  }
}

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

interface Yardsticks {
  bareTab: number;
  bareText: number;
}

async function measureControls(page: Page, { bareTab, bareText }: Yardsticks): Promise<Figure[]> {
  const unit = 'ms';
  return [
    {
      name: 'A letter typed into a text field, on a slow phone',
      ours: await measure([page.locator('input[type=password]')]),
      yardstick: bareText,
      unit,
    },
    {
      name: 'A change of tab',
      ours: await measure([page.getByText('Flight Number').first(), page.getByText('By Route')]),
      yardstick: bareTab,
      unit,
    },
    {
      name: 'A sheet that opens',
      ours: await measure([press(page, 'Phone Number')], {
        goBack: () => press(page, 'Close').click(),
      }),
      yardstick: await measure([press(page, 'Bare sheet')], {
        goBack: () => press(page, 'Bare sheet').click(),
      }),
      unit,
    },
  ];
}

/** Taps two seats in turn, so that each tap changes the selection. */
async function measureCabin(page: Page): Promise<Figure> {
  await press(page, 'Cabin of Squares').click();
  const yardstick = await measure([press(page, '5A'), press(page, '20D')]);
  await press(page, 'Cabin of Seats').click();
  const ours = await measure([page.getByLabel('Seat 5A,'), page.getByLabel('Seat 20D,')]);
  return { name: 'A tap on a seat of the larger cabin', ours, yardstick, unit: 'ms' };
}

/** These forms offer a list of all countries. */
const LONG_FORMS = [
  {
    name: 'A letter typed into the travel identification',
    address: 'screen=addTravelId&member=kim@brevan.test',
    field: 'Passport number',
  },
  {
    name: 'A letter typed into a billing address',
    address: 'screen=paymentDetails&booking=UNPAID&member=kim@brevan.test',
    field: 'Street address',
  },
];

/** The yardstick is the same forms on an iPhone, where a list of countries is only drawn when it is opened. */
async function measureLongForms(
  page: Page,
  origin: string,
  slowDown: (rate: number) => Promise<unknown>,
): Promise<Figure[]> {
  const measureLetters = async () => {
    const times: number[] = [];
    for (const { address, field } of LONG_FORMS) {
      await slowDown(1);
      await page.goto(`${origin}/?${address}`);
      await page.getByLabel(field).waitFor();
      await page.waitForLoadState('networkidle'); // the screens under this one are still loading
      await slowDown(SLOWDOWN);
      times.push(await measure([page.getByLabel(field)]));
    }
    return times;
  };
  const ours = await measureLetters();
  await page.addInitScript(`globalThis.brevanPhoneSetup = { operatingSystem: 'ios' }`);
  const yardsticks = await measureLetters();
  return LONG_FORMS.map(({ name }, form) => ({
    name,
    ours: ours[form] ?? NaN,
    yardstick: yardsticks[form] ?? NaN,
    unit: 'ms',
  }));
}

interface Touches {
  /** The text that is typed into a text field. */
  typed?: string;
  /** Runs after each touch. */
  goBack?: () => Promise<void>;
}

/** The median of many touches, which go to the elements in turn. */
async function measure(
  elements: Locator[],
  { typed = '1', goBack }: Touches = {},
): Promise<number> {
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    const element = elements[round % elements.length];
    if (element) times.push(await element.evaluate(touch, typed));
    await goBack?.();
  }
  return median(times);
}

/** Runs in the page. Types into a text field, and clicks any other element. */
async function touch(element: HTMLElement, typed: string): Promise<number> {
  const start = performance.now();
  if (element instanceof HTMLInputElement) {
    // React does not notice a value that is set on the element itself.
    const value = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value');
    value?.set?.call(element, `${element.value}${typed}`);
    element.dispatchEvent(new InputEvent('input', { bubbles: true }));
  } else {
    element.click();
  }
  // The message arrives after React has rendered.
  const { port1, port2 } = new MessageChannel();
  port2.postMessage(null);
  await new Promise(resolve => (port1.onmessage = resolve));
  document.body.getBoundingClientRect();
  return performance.now() - start;
}
