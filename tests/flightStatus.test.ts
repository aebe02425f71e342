import type { Page } from 'playwright-core';

import { addDays, getWallClockTime } from '../sandbox/airline/time';
import {
  changeAnyFlight,
  clearFaultsAndRequests,
  fetchRecordedRequests,
  injectFault,
} from './support/airline';
import { closeBrowser, endJourneys, openApp } from './support/openApp';
import { closeDialog } from './support/presses';

afterEach(endJourneys);
afterAll(closeBrowser);

const FEED = 'flightinformation';
const LEG_STATUS = 'graph/tripStatusByLegKeys';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** The tests look for tomorrow's flights. None of these has left yet, at whatever time of day the tests run. */
const getTomorrow = () => addDays(getWallClockTime('ET', new Date()), 1);

async function chooseAirport(page: Page, field: string, code: string) {
  await button(page, field).click();
  await page.getByRole('textbox', { name: /Enter city or airport/ }).fill(code);
  await button(page, /item 1 of 1/).click();
}

async function findFlightsTomorrow(page: Page) {
  await page.getByRole('switch', { name: 'Tomorrow' }).click();
  await button(page, 'Check status').click();
}

async function findRouteTomorrow(page: Page, from: string, to: string) {
  await chooseAirport(page, 'Flying from', from);
  await chooseAirport(page, 'Flying to', to);
  await findFlightsTomorrow(page);
}

/** Refreshes the page as if it were pulled down. A browser has no such gesture, so this calls the page's handler. */
const pull = (page: Page) =>
  page.evaluate(() => {
    interface Part {
      memoizedProps?: { refreshControl?: { props: { onRefresh: () => void } } };
      return: Part | null;
    }
    for (const element of document.querySelectorAll('[data-testid], [role=button]')) {
      const [, part] =
        Object.entries(element).find(([name]) => name.startsWith('__reactFiber')) ?? [];
      for (let it: Part | null = part; it; it = it.return) {
        const control = it.memoizedProps?.refreshControl;
        if (control) return control.props.onRefresh();
      }
    }
    throw new Error('Nothing here can be pulled');
  });

const advanceClockOneMinute = (page: Page) =>
  page.evaluate(() => {
    if (brevanPhone) brevanPhone.clockAheadMs += 61_000;
  });

test('the flights of a route show their status, and the latest one when they are refreshed a minute later', async () => {
  const { page } = await openApp({ address: '?screen=flightStatus' });
  await findRouteTomorrow(page, 'YYZ', 'YYG');
  await button(page, /Y Y Z.*10:00am\. Terminal 3\..*Y Y G.*1:05pm\.$/).waitFor();
  const flight = button(page, /^Flight number QB244/);
  await flight.filter({ hasText: 'On time' }).click();
  await page.getByRole('heading', { name: 'Toronto to Charlottetown' }).waitFor();
  await page.getByText('On time').last().waitFor();
  await page.keyboard.press('Escape');

  await changeAnyFlight('QB244', { date: getTomorrow(), isCancelled: true });
  await advanceClockOneMinute(page);
  await pull(page);
  await flight.filter({ hasText: 'Cancelled' }).waitFor();

  await changeAnyFlight('QB244', { date: getTomorrow(), isCancelled: false, delayMinutes: 40 });
  await advanceClockOneMinute(page);
  await injectFault({ path: FEED, kind: 'status', status: 500, times: 9 });
  await pull(page);
  await closeDialog(page, 'Something went wrong');
  await flight.filter({ hasText: 'Delayed' }).filter({ hasText: '10:40am' }).click();
  await page.getByLabel(/^Departs, Revised.*10:40am/).waitFor();
  await page.keyboard.press('Escape');

  await injectFault({ path: '*', kind: 'cut', times: 100 });
  await advanceClockOneMinute(page);
  await pull(page);
  await closeDialog(page, 'Something went wrong');
  await flight.filter({ hasText: 'Delayed' }).waitFor();
});

test('a flight with a stop shows the status of each leg, and can be found by route or by number', async () => {
  const { page } = await openApp({ address: '?screen=flightStatus' });
  await changeAnyFlight('QB330', { date: getTomorrow(), origin: 'YUL', delayMinutes: 45 });
  await findRouteTomorrow(page, 'YYZ', 'YYT');
  const flight = button(page, /^Flight number QB330/);
  await flight.filter({ hasText: 'See details' }).filter({ hasText: '1 stop' }).waitFor();
  await page.keyboard.press('Escape');

  await button(page, 'Flight Number').click();
  await page.getByRole('textbox', { name: /Flight number/ }).fill('330');
  await clearFaultsAndRequests();
  await findFlightsTomorrow(page);
  expect(await flight.getAttribute('aria-label')).toMatch(
    /On time\. Departs, Y Y Z\..*Delayed\. Departs, Y U L\. Revised departing time: 2:00pm/,
  );
  expect(await fetchRecordedRequests(LEG_STATUS)).toHaveLength(2);
  await flight.click();
  await page.getByText('Delayed').last().waitFor();
  await page.getByLabel(/^Departs, Revised.*2:00pm/).waitFor();
});

test('if the flights cannot be loaded, the traveller can try again', async () => {
  const { page } = await openApp({ address: '?screen=flightStatus' });
  await injectFault({ path: 'v1/resources/*', kind: 'status', status: 503, times: 30 });
  await findRouteTomorrow(page, 'YYZ', 'YYG');
  await closeDialog(page, 'Something went wrong');
  await clearFaultsAndRequests();
  await button(page, 'Tap to refresh').click();
  await button(page, /^Flight number QB244/).waitFor();
});

test.each(['en-CA', 'fr-CA'] as const)(
  'on the smallest phone, a flight that arrives the next day fits on one line in %s',
  async language => {
    const { page } = await openApp({
      language,
      width: 320,
      height: 568,
      address: '?screen=flightStatusResults&booking=DELAYS',
    });
    const flight = button(page, /QB316/).filter({ hasText: '+1' });
    const departure = await flight.getByText('YOW').boundingBox();
    const arrival = await flight.getByText('YHZ').boundingBox();
    expect(arrival?.y).toBe(departure?.y);
    expect(arrival?.x).toBeGreaterThan(departure?.x ?? 0);
  },
);
