/*
 * Compares how quickly the boarding pass screen shows its first barcode for a large booking and
 * for a single pass. Both bookings are written into one sandbox world, with everybody checked in,
 * before the server starts to listen. The same page then opens each of them several times, and the
 * medians become the figure and its yardstick. The clock runs inside the page, so the time to load
 * the app before the screen opens is left out.
 */
import type { AddressInfo } from 'node:net';

import { chromium, type Page } from 'playwright-core';

import { checkIn } from '../../sandbox/airline/checkIn';
import { addJourney } from '../../sandbox/airline/journeys';
import type { Flight } from '../../sandbox/airline/schedule';
import { createWorld } from '../../sandbox/createWorld';
import { createSandboxServer } from '../../sandbox/http/createSandboxServer';
import { SERVICES } from '../../sandbox/services';
import {
  createBooking,
  createFlightFinder,
  type FlightFinder,
} from '../../sandbox/stories/createBooking';
import { adult } from '../../sandbox/stories/people';
import { buildForBrowser } from '../buildForBrowser';
import { ensureBrowser } from '../ensureBrowser';
import { servePages } from '../servePages';
import { type Figure, median } from './figure';
import { openPhone } from './openPhone';

const ROUNDS = 9;

/** Measures the time from when the boarding pass screen opens until it shows the first barcode. */
export async function measureBoardingPasses(): Promise<Figure[]> {
  const pages = await servePages(await buildForBrowser());
  const airline = startAirline();
  const browser = await chromium.launch({ executablePath: ensureBrowser() });
  try {
    // Port 0 lets the system choose a free port, which only `address` can tell. It gives null
    // until the server is listening, and the launch of the browser above leaves time for that.
    const { port } = airline.address() as AddressInfo;
    const page = await openPhone(browser, `http://127.0.0.1:${port}`);
    // The properties are evaluated in order, so the single pass is measured first and the two
    // series never overlap.
    const figure: Figure = {
      name: 'Passes of nine travellers on three flights, beside one pass',
      yardstick: await measurePasses(page, `${pages.origin}/?screen=boardingPass&booking=SINGLE`),
      ours: await measurePasses(page, `${pages.origin}/?screen=boardingPass&booking=GROUPS`),
      unit: 'ms',
    };
    return [figure];
  } finally {
    await browser.close();
    airline.close();
    pages.close();
  }
}

function startAirline() {
  const world = createWorld();
  const finder = createFlightFinder(world);
  const add = (
    recordLocator: string,
    companions: string[],
    findFlights: (finder: FlightFinder) => Flight[],
  ) =>
    world.bookings.set(
      recordLocator,
      createBooking(world, finder, {
        recordLocator,
        firstName: 'Ann',
        story: 'All checked in',
        companions: () => companions.map(name => adult(name)),
        // The journey has to be added first, because check-in needs its key. All passengers are
        // checked in together, so every one of them has a pass for every flight.
        setUp(booking) {
          const { journeyKey } = addJourney(booking, findFlights(finder), 'FL');
          checkIn(
            booking,
            journeyKey,
            booking.passengers.map(({ passengerKey }) => passengerKey),
          );
        },
      }),
    );

  add('SINGLE', [], ({ soon }) => [soon('YTZ', 'YUL')]);
  // Ann and eight companions on three flights make 27 passes, against one for the booking above.
  add(
    'GROUPS',
    ['Bob', 'Cat', 'Don', 'Eva', 'Fay', 'Gus', 'Hal', 'Ida'],
    ({ soonWithChange, connecting }) => {
      const flights = soonWithChange('YOW', 'YUL');
      // The third flight starts where the last one of the journey ends. `slice` gives a list of at
      // most one flight, so there is no undefined value to handle.
      return [...flights, ...flights.slice(-1).map(last => connecting(last, 'YTZ'))];
    },
  );
  return createSandboxServer(
    { world, requests: [], faults: [], heldResponses: [] },
    SERVICES,
    [],
  ).listen(0);
}

async function measurePasses(page: Page, address: string): Promise<number> {
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    // Every round loads the page anew, so no barcode from the round before can end the wait early.
    await page.goto(address);
    times.push(await page.evaluate(timeFirstPass));
  }
  return median(times);
}

/** Runs in the page. */
async function timeFirstPass(): Promise<number> {
  // The function is sent to the page as text, so it can use nothing from this module. Zero means
  // that the screen has not opened yet.
  let openedAt = 0;
  while (!document.querySelector('img[src^="data:image/png"]')) {
    if (!openedAt && document.title.startsWith('Boarding passes')) openedAt = performance.now();
    // Looks once per frame, so the result is only as fine as a frame, about 16 ms at 60 Hz.
    await new Promise(requestAnimationFrame);
  }
  return performance.now() - openedAt;
}
