/*
 * Drives the app's playground, and once a long details dialog, to check how loading pages, dialogs
 * and sheets cover the page beneath them. A test opens its own page, causes an overlay with a
 * press, and then looks at what can still be reached by tap, key or focus. Roles matter here:
 * getByRole skips elements that are hidden from screen readers, so a count of zero can mean
 * covered as well as absent.
 */
import type { Page } from 'playwright-core';

import { closeBrowser, endJourneys, openApp } from './support/openApp';
import { pressTwiceQuickly } from './support/presses';

afterEach(endJourneys);
afterAll(closeBrowser);

/**
 * The void drops the return value, so that nothing has to be sent back from the browser.
 */
const pressBackKey = (page: Page) => page.evaluate(() => void brevanPhone?.pressBack());

test('two quick presses send one request, and the traveller cannot leave before it has ended', async () => {
  const { page } = await openApp({ address: '?playground' });
  const send = page.getByRole('button', { name: 'Send', exact: true });
  const loadingPage = page.getByText('Sending...');

  // Both taps arrive before the loading page can cover the button.
  await send.evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await loadingPage.waitFor();
  // The request is still running here, so this press has to be ignored. The same key works at the
  // end of the test, once the request is over.
  await pressBackKey(page);
  expect(await page.getByRole('button').count()).toBe(0);

  await loadingPage.waitFor({ state: 'detached' });
  // The counter shows 1 after two clicks, so the second click was dropped and not merely delayed.
  await page.getByText('Sent: 1').waitFor();
  await page.getByRole('tab', { name: /Playground/, selected: true }).waitFor();
  await pressBackKey(page);
  await page.getByRole('tab', { name: /Home/, selected: true }).waitFor();
});

test('an error appears above an open sheet, and keeps the focus until it is closed', async () => {
  const { page } = await openApp({ address: '?playground' });
  await page.getByRole('button', { name: 'Send, Open a Sheet and Fail' }).press('Enter');

  const error = page.getByRole('dialog', { name: 'Something went wrong' });
  const sheet = page.getByRole('dialog', { name: 'Bottom Sheet' });
  await error.waitFor();
  expect(await sheet.count()).toBe(0); // visible, but hidden from screen readers
  // Several presses are needed because the focus could leave the dialog only after its last
  // control. Elements under an inert ancestor belong to what lies behind.
  for (let presses = 0; presses < 3; presses++) {
    await page.keyboard.press('Tab');
    const isBehind = page.evaluate(() => document.activeElement?.closest('[inert]') != null);
    expect(await isBehind).toBe(false);
  }
  await error.getByRole('button', { name: 'Got it' }).click();

  await sheet.getByRole('button', { name: 'Close' }).press('Enter');
  await sheet.waitFor({ state: 'detached' });
  await page.keyboard.press('Enter'); // the focus is back on the button that opened the sheet
  // The first send came from opening the sheet, the second from the Enter above. With the focus
  // anywhere else, the counter would stay at 1.
  await page.getByText('Sent: 2').waitFor();
});

test('the second of two quick taps that close a dialog does not reach the page', async () => {
  const { page } = await openApp({ address: '?playground' });
  await page.getByRole('button', { name: 'Offline' }).click();
  const gotIt = page.getByRole('dialog').getByRole('button');
  await gotIt.hover(); // waits until the button has stopped moving
  const reached: string[] = [];
  // The function has to exist in the page before the listener below calls it.
  await page.exposeFunction('noteTap', (where: string) => reached.push(where));
  await page.evaluate(`addEventListener(
    'pointerdown',
    ({ target }) => noteTap(target.closest('main > :first-child') ? 'page' : 'dialog'),
    { capture: true },
  )`);
  await pressTwiceQuickly(page, gotIt);
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  // A tap that fell through the closing dialog would be noted as 'page' in second place.
  expect(reached).toEqual(['dialog', 'dialog']);
});

test('the button of a dialog that is too long for the window stays visible', async () => {
  const height = 360;
  const { page } = await openApp({ address: '?screen=quilora&member=kim@brevan.test', height });
  await page.getByRole('button', { name: 'View qualifying spend details' }).click();
  const gotIt = await page.getByRole('button', { name: 'Got it' }).boundingBox();
  // Without a box the value is null, which fails the comparison instead of passing it.
  expect(gotIt && gotIt.y + gotIt.height).toBeLessThan(height);
});

test('a sheet grows with its content up to the status bar, and shrinks again', async () => {
  const bars = { top: 20, bottom: 0 };
  const { page } = await openApp({ address: '?playground', height: 700, bars });
  await page.getByRole('button', { name: 'Growing Sheet' }).click();
  const sheet = page.getByRole('dialog', { name: 'Growing Sheet' });
  const getHeight = async () => (await sheet.boundingBox())?.height;

  const few = await getHeight();
  await sheet.getByRole('button', { name: 'More' }).click();
  // The window is 700 high and the status bar 20, so a full sheet measures 680.
  expect(await getHeight()).toBe(700 - bars.top);
  await sheet.getByRole('button', { name: 'Less' }).click();
  expect(await getHeight()).toBe(few);
  // Without this limit, a sheet that filled the window from the start would pass the checks above
  // too.
  expect(few).toBeLessThan(300);
});
