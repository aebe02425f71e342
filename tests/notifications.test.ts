import type { Page } from 'playwright-core';

import {
  clearFaultsAndRequests,
  injectFault,
  waitUntilIdle,
  waitUntilRequested,
} from './support/airline';
import { closeBrowser, endJourneys, openApp } from './support/openApp';
import { closeDialog, pressTwiceAtOnce } from './support/presses';

afterEach(endJourneys);
afterAll(closeBrowser);

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first();
const waitForHeading = (page: Page, name: string) => page.getByRole('heading', { name }).waitFor();

const deliver = (page: Page, Title: string, data: Record<string, string>) =>
  page.evaluate(message => brevanPhone?.deliverPush(message), {
    messageId: Title,
    data: { ...data, Title, Body: 'Press to see more' },
  });

/** The headings and messages of the inbox, in order. */
const readInbox = (page: Page) =>
  page.getByText(/^(UNREAD|READ|Check-in is open|Thanks for flying)$/).allInnerTexts();

test('a message opens its check-in, which returns to the inbox, and all messages can be cleared', async () => {
  const { page } = await openApp({ address: '?screen=home&booking=ONTIME' });
  const bell = button(page, 'Notifications');
  await bell.waitFor();
  expect(await bell.locator('circle').count()).toBe(0);
  await deliver(page, 'Check-in is open', { Action: 'CheckIn', RecordLocator: 'ONTIME' });
  await deliver(page, 'Thanks for flying', {});
  await bell.locator('circle').waitFor();
  await bell.click();
  await waitForHeading(page, 'UNREAD');

  await pressTwiceAtOnce(button(page, /^Check-in is open/));
  await waitForHeading(page, 'Passenger Eve Reed');
  await page.keyboard.press('Escape');
  await waitForHeading(page, 'Notifications');
  expect(await readInbox(page)).toEqual([
    'UNREAD',
    'Thanks for flying',
    'READ',
    'Check-in is open',
  ]);

  await button(page, /^Thanks/).click();
  await closeDialog(page, 'Flight unavailable');
  await button(page, 'Clear all notifications').click();
  await button(page, 'OK').click();
  await page.getByText("You don't have any notifications").waitFor();
  expect(await button(page, 'Clear all notifications').isVisible()).toBe(false);
});

test('a message that cannot be opened says why, and a notification pressed while another one loads opens next', async () => {
  const { page } = await openApp({
    address: '?screen=notificationsScreen&booking=ONTIME&member=kim@brevan.test',
  });
  const toDetails = { Action: 'FlightDetails', RecordLocator: 'ONTIME' };
  await deliver(page, 'Gate changed', toDetails);
  await deliver(page, 'Gone', { ...toDetails, RecordLocator: 'NOBODY' });
  await deliver(page, 'Check in', { Action: 'CheckIn', RecordLocator: 'CANCEL' });

  for (const name of [/^Gone/, /^Check in/]) {
    await button(page, name).click();
    await closeDialog(page, 'Flight unavailable');
  }
  const retrieval = { path: 'v2/booking/retrieve', times: 10 };
  await injectFault({ ...retrieval, kind: 'cut' });
  await button(page, /^Gate/).click();
  await closeDialog(page, 'Something went wrong');
  await clearFaultsAndRequests();
  // If the airline does not find the booking of a stored trip, an agent may only have corrected the name. So the message is another
  // one than for an unknown trip.
  await injectFault({ ...retrieval, kind: 'status', status: 404 });
  await button(page, /^Gate/).click();
  await closeDialog(page, 'No booking found');
  await clearFaultsAndRequests();

  await injectFault({ path: 'v2/booking/retrieve', kind: 'delay', delayMs: 2000 });
  await button(page, /^Gate/).click();
  await deliver(page, 'Check-in is open', { ...toDetails, Action: 'CheckIn' });
  await page.waitForFunction(() => brevanPhone?.notifications.length === 4);
  await page.evaluate(() => brevanPhone?.notifications.at(-1)?.press());
  await waitForHeading(page, 'Passenger Eve Reed');
  await page.keyboard.press('Escape');
  await button(page, 'Notifications').waitFor();
});

const fill = (page: Page, name: string, text: string) =>
  page.getByRole('textbox', { name }).fill(text);

test.each([
  {
    work: 'a check-in is prepared',
    address: '?screen=home&booking=ONTIME',
    async begin(page: Page) {
      await button(page, 'Manage Booking').waitFor();
      await button(page, 'Check-in').click();
    },
    slow: 'graph/PassengerTypeBusinessModel',
    about: 'ONTIME',
  },
  {
    work: 'a booking is retrieved',
    address: '?screen=retrieveBooking&booking=ONTIME',
    async begin(page: Page) {
      await fill(page, 'Last name', 'Reed');
      await fill(page, 'Confirmation number', 'DETOUR');
      await button(page, 'Retrieve booking').click();
    },
    slow: 'resources/stations/YVR',
    about: 'ONTIME',
  },
  {
    work: 'a member signs in',
    address: '?screen=signIn&isAppLaunch=true',
    async begin(page: Page) {
      await fill(page, 'Quilora', 'kim@brevan.test');
      await fill(page, 'Password', 'Brevan123');
      await button(page, 'Sign In').click();
    },
    slow: 'v1/user/person',
    about: 'TRIP01',
  },
])('a notification that is pressed while $work opens afterwards', async row => {
  const { page } = await openApp({ address: row.address });
  await deliver(page, 'Gate changed', { Action: 'FlightDetails', RecordLocator: row.about });
  await page.waitForFunction(() => brevanPhone?.notifications.length);
  await waitUntilIdle();
  await injectFault({ path: row.slow, kind: 'delay', delayMs: 800 });
  await row.begin(page);
  await waitUntilRequested(row.slow);
  await page.evaluate(() => brevanPhone?.notifications[0]?.press());
  const trip = page.getByText(row.about);
  await trip.waitFor();
  await waitUntilIdle();
  await trip.click({ trial: true }); // no other page has opened over it
});

test('a notification that is pressed offline shows that the connection is lost, and Home stays open', async () => {
  const { page } = await openApp({ address: '?screen=home&booking=ONTIME' });
  await button(page, 'Notifications').waitFor();
  await deliver(page, 'Your flight is late', { Action: 'FlightDetails', RecordLocator: 'ONTIME' });
  await injectFault({ path: '*', kind: 'cut', times: 1000 });
  await page.evaluate(() => void Object.assign(brevanPhone ?? {}, { network: 'offline' }));
  await page.evaluate(() => brevanPhone?.notifications[0]?.press());
  await closeDialog(page, 'Connection lost');
  await page.getByText('Montreal').first().waitFor();
  expect(await page.getByRole('dialog').count()).toBe(0);
});

test('notifications can be turned on again if the response to turning them off was lost', async () => {
  const { page } = await openApp({ address: '?screen=settings' });
  const toggle = page.getByRole('switch', { name: 'Notifications' });
  const save = button(page, 'Update Settings');
  await toggle.click();
  await save.click();
  await save.and(page.locator(':disabled, [aria-disabled=true]')).waitFor();

  await toggle.click();
  await injectFault({ path: 'Preferences/DeviceNotifications', kind: 'cutAfter' });
  await save.click();
  await closeDialog(page, 'Something went wrong');
  await toggle.click();
  await save.click();
  await save.and(page.locator(':disabled, [aria-disabled=true]')).waitFor();
  await page.reload();
  await toggle.and(page.getByRole('switch', { checked: true })).waitFor();
});
