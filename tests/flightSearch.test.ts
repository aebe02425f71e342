import type { Page, Request } from 'playwright-core';

import { clearFaultsAndRequests, fetchRecordedRequests, injectFault } from './support/airline';
import { closeBrowser, endJourneys, openApp } from './support/openApp';
import { closeDialog, pressNotification, pressTwiceAtOnce } from './support/presses';

afterEach(endJourneys);
afterAll(closeBrowser);

const SEARCH = 'graph/tripInfoSimple';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const checkStatus = (page: Page) => button(page, 'Check status');
const results = (page: Page) => page.getByRole('heading', { name: /Flight status$/ });

async function chooseAirport(page: Page, field: string, typed: string, airport: RegExp) {
  await button(page, field).click();
  await page.getByRole('textbox', { name: /Enter city or airport/ }).fill(typed);
  await pressTwiceAtOnce(button(page, airport));
}

/** Holds back the search for flights until `release` is called. */
async function holdSearchResponse(page: Page) {
  const isSearch = (request: Request) => !!request.postData()?.includes('tripInfoSimple');
  let resolveRelease = () => {};
  const isReleased = new Promise<void>(resolve => (resolveRelease = resolve));
  const searchRequest = page.waitForRequest(isSearch);
  await page.route('**/*', async route => {
    if (isSearch(route.request())) await isReleased;
    await route.fallback();
  });
  const release = async () => {
    const response = page.waitForResponse(it => isSearch(it.request()));
    resolveRelease();
    await response;
  };
  return { searchRequest, release };
}

test('the airports of a search are filled in again after a restart, but only on the same day', async () => {
  const { page } = await openApp();
  await button(page, 'Continue as guest').click();
  await button(page, /Flight status/).click();
  expect(await checkStatus(page).isDisabled()).toBe(true);

  await injectFault({ path: 'graph/Marketv2BusinessModel', kind: 'cut', times: 10 });
  await button(page, 'Flying to').click();
  await closeDialog(page, 'Something went wrong');
  await clearFaultsAndRequests();
  await button(page, 'Tap to refresh').click();
  await button(page, /^Halifax/).waitFor();
  await page.keyboard.press('Escape');
  await chooseAirport(page, 'Flying to', 'yyj', /^Victoria.*item 1 of 1/);
  await button(page, 'Flying to Victoria, BC (YYJ)').waitFor();
  await chooseAirport(page, 'Flying from', 'montr', /^Montreal/);
  await button(page, 'Flying to Select arrival airport').click();
  await button(page, /^Halifax/).waitFor();
  expect(await button(page, /^(Montreal|Victoria)/).count()).toBe(0);
  await page.keyboard.press('Escape');
  await chooseAirport(page, 'Flying to', 'tor', /^Toronto, ON/);

  await pressTwiceAtOnce(checkStatus(page));
  await results(page).waitFor();
  expect(await fetchRecordedRequests(SEARCH)).toHaveLength(1);
  await page.keyboard.press('Escape');
  await button(page, 'Flying from Montreal, QC (YUL)').waitFor();

  await page.reload();
  await page.getByRole('tab', { name: /Flight Status/ }).click();
  await button(page, 'Flying from Montreal, QC (YUL)').waitFor();
  await button(page, 'Flying to Toronto, ON (YYZ)').waitFor();
  await page.addInitScript(() =>
    Object.assign(brevanPhoneSetup ?? {}, { clockAheadMs: 24 * 3_600_000 }),
  );
  await page.reload();
  await page.getByRole('tab', { name: /Flight Status/ }).click();
  await button(page, 'Flying from Select departure airport').waitFor();
});

test('a search that finds nothing or fails shows a message, and a notification pressed during a search opens after it', async () => {
  const { page } = await openApp({
    address: '?screen=flightStatus&member=kim@brevan.test',
  });
  await page.getByRole('button', { name: 'Flight Number' }).click();
  const number = page.getByRole('textbox', { name: /Flight number/ });
  await number.fill('QB99999');
  await page.getByText('Please enter a flight number').waitFor();
  expect(await checkStatus(page).isDisabled()).toBe(true);
  await number.fill('QB999');
  expect(await page.getByText('Please enter a flight number').count()).toBe(0);
  await checkStatus(page).click();
  await closeDialog(page, 'No flight found');

  await number.fill('QB100');
  await injectFault({ path: SEARCH, kind: 'cut', times: 10 });
  await checkStatus(page).click();
  await closeDialog(page, 'Something went wrong');

  await clearFaultsAndRequests();
  const answer = await holdSearchResponse(page);
  await checkStatus(page).click();
  await answer.searchRequest;
  await page.keyboard.press('Escape');
  await page.getByText('Loading flight status').waitFor();
  await pressNotification(page, 'ONTIME');
  await answer.release();
  await page.getByRole('heading', { name: 'Personal information' }).waitFor();
});
