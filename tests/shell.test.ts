/*
 * Checks what surrounds the screens: tabs, page titles, focus, system bars, the update message and
 * notifications. The tests change the simulated phone from outside, for instance its network or
 * app state, and then wait for the app to react. Since these changes are made in the browser, they
 * go through a helper that carries small functions over. Several tests depend on the order of
 * fault, change and press, as a recorded request or a fault left over from an earlier step would
 * blur the result.
 */
import type { Page } from 'playwright-core';

import type { BrevanPhone } from '../src/platform/phone.web';
import { clearFaultsAndRequests, injectFault, waitUntilRequested } from './support/airline';
import { closeBrowser, endJourneys, openApp } from './support/openApp';

afterEach(endJourneys);
afterAll(closeBrowser);

/**
 * The function is sent as source text, so phone => phone.alerts.length runs as (phone =>
 * phone.alerts.length)(brevanPhone). It therefore cannot use variables from around it, only its
 * parameter and what exists in the page.
 */
const runOnPhone = <Result>(page: Page, action: (phone: BrevanPhone) => Result) =>
  page.evaluate(`(${String(action)})(brevanPhone)`) as Promise<Result>;

const enterAsGuest = (page: Page) =>
  page.getByRole('button', { name: 'Continue as guest' }).click();

test('tabs cannot be opened offline, and work again when the network returns', async () => {
  const { page } = await openApp();
  const registration = 'Preferences/DeviceNotifications';
  // The first registration has to fail, so that the app has a reason to try again later.
  await injectFault({ path: registration, kind: 'cut' });
  await enterAsGuest(page);
  await page.getByRole('tab', { name: /Home/, selected: true }).waitFor();
  await waitUntilRequested(registration);
  // Also forgets the failed attempt. Otherwise the later wait for a registration would be
  // satisfied by the old request.
  await clearFaultsAndRequests();

  await runOnPhone(page, phone => void (phone.network = 'offline'));
  await page.getByRole('tab', { name: /My trips/ }).click();
  const dialog = page.getByRole('dialog', { name: 'Connection lost' });
  await dialog.waitFor();

  await runOnPhone(page, phone => void (phone.network = 'online'));
  await dialog.waitFor({ state: 'detached' });
  // The press made offline is not carried out afterwards: Home is still selected.
  await page.getByRole('tab', { name: /Home/, selected: true }).waitFor();
  await waitUntilRequested(registration); // otherwise, the phone would get no notifications
  await page.getByRole('tab', { name: /My trips/ }).click();
  await page.getByRole('tab', { name: /My trips/, selected: true }).waitFor();

  // This time the network is lost while another tab is open. The dialog then comes without a
  // press, and its button leads to Home.
  await runOnPhone(page, phone => void (phone.network = 'offline'));
  await dialog.getByRole('button').click();
  await page.getByRole('tab', { name: /Home/, selected: true }).waitFor();

  await page.getByRole('button', { name: 'Menu' }).click();
  await dialog.waitFor();
  await runOnPhone(page, phone => void (phone.network = 'online'));
  await dialog.waitFor({ state: 'detached' });
});

test('only the page in front can be reached by keyboard, and Escape goes back', async () => {
  const { page } = await openApp({ language: 'fr-CA' });
  // The title is passed as an argument because the function runs in the browser, where the outer
  // variable does not exist.
  const waitForTitle = (title: string) => page.waitForFunction(t => document.title === t, title);
  // Matches the beginning of the label, which may continue with further words.
  const waitForFocus = (name: string) => page.locator(`[aria-label^="${name}"]:focus`).waitFor();
  await page.getByRole('button', { name: "Continuer en tant qu'invité" }).press('Enter');
  await waitForTitle('Accueil');

  const menu = page.getByRole('button', { name: 'Menu', exact: true });
  await menu.press('Enter');
  await waitForTitle('Menu');
  expect(await page.getByRole('tab').count()).toBe(0); // visible next to the menu, but not accessible
  await page.keyboard.press('Escape');
  await waitForTitle('Accueil');
  await waitForFocus('Menu');

  await page.getByRole('tab', { name: /Mes voyages/ }).press('Enter');
  await waitForTitle('Mes voyages');
  // The menu button belongs to Home, which is no longer in front.
  expect(await menu.count()).toBe(0);
  await page.getByRole('button', { name: 'Trouver une réservation' }).press('Enter');
  await waitForTitle('Trouver une réservation');
  await page.getByRole('textbox', { name: 'Nom de famille' }).focus();
  await page.keyboard.press('Tab');
  await waitForFocus('Numéro de confirmation');
  // The focus is in a text field at this moment, and the key has to go back from there too.
  await page.keyboard.press('Escape');
  await waitForTitle('Mes voyages');
});

// Each screen is paired with a button near its end; if several match, the last one counts.
test.each([
  ['bookingDetails&booking=FAMILY', /^Your rights/],
  ['airportSelection', /^Winnipeg/],
  ['changeFlightResultsScreen&booking=FAMILY', /BrevanReserve/],
])("Android's navigation buttons do not cover the end of %s", async (screen, name) => {
  const buttonsHeight = 48;
  const bars = { top: 24, bottom: buttonsHeight };
  const { page } = await openApp({ address: `?screen=${screen}`, height: 500, bars });

  const last = page.getByRole('button', { name }).last();
  const roomBelow = await last.evaluate(button => {
    // Near the end of a page there is not enough left to scroll for the centre, so the button
    // stays as low as the page allows.
    button.scrollIntoView({ block: 'center' }); // or as far as the page can scroll
    return innerHeight - button.getBoundingClientRect().bottom;
  });
  // In a window of 500 with a bar of 48, the button has to end above 452.
  expect(roomBelow).toBeGreaterThan(buttonsHeight);
});

test('a version that the airline no longer accepts shows one message, which opens the store', async () => {
  const { page } = await openApp({ phone: { version: { name: '1.9.0' } } });
  await page.getByText('Update Required').waitFor();
  // Leaving and returning gives the app an occasion to show the message again, which it must not
  // use.
  await runOnPhone(page, phone => void (phone.appState = 'background'));
  await runOnPhone(page, phone => void (phone.appState = 'active'));
  expect(await runOnPhone(page, phone => phone.alerts.length)).toBe(1);

  await page.getByRole('button', { name: 'Update Now' }).click();
  const [store] = await runOnPhone(page, phone => phone.openedAddresses);
  expect(store).toMatchObject({
    where: 'outside',
    address: expect.stringContaining('details?id='),
  });
});

test('a notification shows an error if its trip cannot be loaded, and can open it from the background or at launch', async () => {
  const { page } = await openApp({ address: '?notifications' });
  await enterAsGuest(page);
  await retrieveBooking(page, 'ONEWAY');

  const data = { Action: 'FlightDetails', RecordLocator: 'ONEWAY', Title: 'Gate B12' };
  // Delivers the message, waits until the phone shows it, and presses it as a traveller would.
  const receiveAndPress = async () => {
    // The message comes from outside the browser, so it is passed as an argument, which runOnPhone
    // does not offer.
    await page.evaluate(message => brevanPhone?.deliverPush(message), { messageId: 'm1', data });
    await page.waitForFunction(() => brevanPhone?.notifications.length);
    await runOnPhone(page, phone => phone.notifications[0]?.press());
  };
  // The first press has to use up all four refusals, because the same notification must load its
  // trip on the second.
  await injectFault({ path: 'v2/booking/retrieve', kind: 'status', status: 503, times: 4 });
  await receiveAndPress();
  // The error may come as an alert of the phone or as a dialog of the app; either is accepted.
  await page.getByRole('alertdialog').or(page.getByRole('dialog')).getByRole('button').click();

  await runOnPhone(page, phone => void (phone.appState = 'background'));
  await receiveAndPress();
  // A Back button is there only if the trip has opened, so this click checks that as well.
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('tab', { name: /Home/, selected: true }).waitFor();

  // If Android has shown a notification by itself, the app gets it without its texts.
  const { Title, ...withoutWords } = data;
  // The title has been taken out of the data too, which leaves the action and the record locator
  // to open the trip with.
  const launchNotification = { id: 'm1', title: '', body: '', data: withoutWords };
  // The script runs before those of the page, and only from the next load on. The reload below
  // thus acts as a launch by the notification.
  await page.addInitScript(press => {
    Object.assign(globalThis.brevanPhoneSetup ?? {}, { launchNotification: press });
  }, launchNotification);
  await page.reload();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('tab', { name: /Home/, selected: true }).waitFor();
});

/**
 * Starts from the tabs and returns once the trip is shown, so that callers can rely on a loaded
 * booking. The last name is fixed, so it suits only bookings under that name.
 */
async function retrieveBooking(page: Page, recordLocator: string) {
  await page.getByRole('tab', { name: /My trips/ }).click();
  await page.getByRole('button', { name: 'Find a booking' }).click();
  await page.getByRole('textbox', { name: 'Last name' }).fill('Reed');
  await page.getByRole('textbox', { name: 'Confirmation number' }).fill(recordLocator);
  await page.getByRole('button', { name: 'Retrieve booking' }).click();
  await page.getByText(/^Trip to/).waitFor();
}
