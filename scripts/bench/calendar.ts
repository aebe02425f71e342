/*
 * Compares the work that the browser does while the calendar is scrolled with the work for a bare
 * list on the same playground page. It reads the browser's own counter of busy time before and
 * after each scroll, so the pauses between frames do not count. The medians of several rounds make
 * up the one figure.
 */
import { type CDPSession, chromium, type Locator } from 'playwright-core';

import { buildForBrowser } from '../buildForBrowser';
import { ensureBrowser } from '../ensureBrowser';
import { servePages } from '../servePages';
import { type Figure, median } from './figure';
import { openPhone } from './openPhone';

const ROUNDS = 5;

/** How long the page is busy while the calendar is scrolled from its first day to its last, about a year later. */
export async function measureCalendar(): Promise<Figure[]> {
  const pages = await servePages(await buildForBrowser());
  const browser = await chromium.launch({ executablePath: ensureBrowser() });
  try {
    const page = await openPhone(browser, 'http://localhost');
    await page.goto(`${pages.origin}/?playground`);
    const session = await page.context().newCDPSession(page);
    // The browser has to be told to collect metrics before they can be read.
    await session.send('Performance.enable');

    const times: Record<'ours' | 'yardstick', number[]> = { ours: [], yardstick: [] };
    for (let round = 0; round < ROUNDS; round++) {
      // The two lists take turns within each round, so that a machine that slows down affects both
      // alike.
      times.yardstick.push(await measureScroll(session, page.getByLabel('Bare list')));
      times.ours.push(await measureScroll(session, page.getByLabel('Date picker carousel')));
    }
    const figure: Figure = {
      name: 'Calendar scrolled through its year, beside a bare list',
      ours: median(times.ours),
      yardstick: median(times.yardstick),
      unit: 'ms',
    };
    return [figure];
  } finally {
    await browser.close();
    pages.close();
  }
}

async function measureScroll(session: CDPSession, group: Locator): Promise<number> {
  // Done before the first reading, so that bringing the list into view is not counted as part of
  // the scroll.
  await group.scrollIntoViewIfNeeded();
  const busyBefore = await readBusyTime(session);
  await group.evaluate(scrollThrough);
  return (await readBusyTime(session)) - busyBefore;
}

async function readBusyTime(session: CDPSession): Promise<number> {
  const { metrics } = await session.send('Performance.getMetrics');
  // The counter is in seconds and only grows, hence the factor and the subtraction above. If the
  // metric is missing, the result is NaN and not a time that looks like a very good one.
  return (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? NaN) * 1000;
}

/** Scrolls by the width of the list every third frame, like a strong swipe. Runs in the page. */
async function scrollThrough(group: Element) {
  const list = group.firstElementChild;
  if (!list) return;
  // A list 1200 pixels wide in a window of 400 stops at 0, 400 and 800, which takes nine frames.
  // The first stop also undoes the scroll of the round before.
  for (let left = 0; left < list.scrollWidth; left += list.clientWidth) {
    list.scrollLeft = left;
    for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
  }
}
