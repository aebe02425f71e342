import { chromium, type Locator, type Page } from 'playwright-core';

import { buildForBrowser } from '../buildForBrowser';
import { findBrowser } from '../findBrowser';
import { servePages } from '../servePages';
import { type Figure, median } from './figure';
import { openPhone } from './openPhone';

/** About as much slower as a cheap phone is than this machine. */
const SLOWDOWN = 4;
const ROUNDS = 25;

/** How long the page is busy before it can paint what a touch changes. A frame has 16 ms. */
export async function measureComponents(): Promise<Figure[]> {
  const pages = await servePages(await buildForBrowser());
  const browser = await chromium.launch({ executablePath: findBrowser() });
  try {
    const page = await openPhone(browser, 'http://localhost:4010');
    await page.goto(`${pages.origin}/?playground`);
    await page.getByText('Bare Controls').waitFor();
    const session = await page.context().newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
    return await measureTouches(page);
  } finally {
    await browser.close();
    pages.close();
  }
}

async function measureTouches(page: Page): Promise<Figure[]> {
  const press = (name: string) => page.getByRole('button', { name, exact: true });
  const unit = 'ms';
  return [
    {
      name: 'A letter typed into a text field, on a slow phone',
      ours: await measure([page.locator('input[type=password]')]),
      yardstick: await measure([page.getByLabel('Bare text')]),
      unit,
    },
    {
      name: 'A change of tab',
      ours: await measure([page.getByText('Flight Number').first(), page.getByText('By Route')]),
      yardstick: await measure([press('Bare tab')]),
      unit,
    },
    {
      name: 'A sheet that opens',
      ours: await measure([press('Phone Number')], press('Close')),
      yardstick: await measure([press('Bare sheet')], press('Bare sheet')),
      unit,
    },
  ];
}

/** The median of many touches, which go to the elements in turn. */
async function measure(elements: Locator[], goBack?: Locator): Promise<number> {
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    const element = elements[round % elements.length];
    if (element) times.push(await element.evaluate(touch));
    await goBack?.click();
  }
  return median(times);
}

/** Runs in the page. Text fields get a letter, everything else a click. */
async function touch(element: HTMLElement): Promise<number> {
  const start = performance.now();
  if (element instanceof HTMLInputElement) {
    // React overhears a value that is set on the element itself.
    const value = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value');
    value?.set?.call(element, `${element.value}a`);
    element.dispatchEvent(new InputEvent('input', { bubbles: true }));
  } else {
    element.click();
  }
  // The next message comes when React has done its part.
  const { port1, port2 } = new MessageChannel();
  port2.postMessage(null);
  await new Promise(resolve => (port1.onmessage = resolve));
  document.body.getBoundingClientRect();
  return performance.now() - start;
}
