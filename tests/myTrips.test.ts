import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  injectFault,
  waitUntilRequested,
} from './support/airline';
import { button } from './support/controls';
import { closeBrowser, endJourneys, openApp } from './support/openApp';
import { cancelElsewhere } from './support/otherDevice';
import { closeDialog, pressTwiceAtOnce } from './support/presses';

afterEach(endJourneys);
afterAll(closeBrowser);

const RETRIEVAL = 'v2/booking/retrieve';
const BOOKING_REGISTRATION = 'Preferences/Bookings/Devices';

test('a guest sees why a booking cannot be added, and keeps the one that was added', async () => {
  const { page } = await openApp();
  const retrieve = async (recordLocator: string, lastName = 'Reed') => {
    await page.getByRole('textbox', { name: 'Last name' }).fill(lastName);
    await page.getByRole('textbox', { name: 'Confirmation number' }).fill(recordLocator);
    await pressTwiceAtOnce(button(page, 'Retrieve booking'));
  };
  await cancelElsewhere('ONEWAY');
  await button(page, 'Continue as guest').click();
  await page.getByRole('tab', { name: /My trips/ }).click();
  await button(page, 'Find a booking').click();

  await retrieve('ONTIME', 'Reid');
  await closeDialog(page, 'No booking found');
  await retrieve('ONEWAY');
  await closeDialog(page, 'No booking found');
  await retrieve('LANDED');
  await closeDialog(page, 'Past booking');
  await injectFault({ path: RETRIEVAL, kind: 'cut' });
  await retrieve('ONTIME');
  await closeDialog(page, 'Something went wrong');

  await clearFaultsAndRequests();
  await injectFault({ path: RETRIEVAL, kind: 'delay', delayMs: 1000 });
  await retrieve(' ontime');
  await page.getByText('Retrieving booking').waitFor();
  await page.getByText('Booking added').first().waitFor();
  expect(await fetchRecordedRequests(RETRIEVAL)).toHaveLength(1);
  await waitUntilRequested(BOOKING_REGISTRATION);
  expect(await fetchRecordedRequests(BOOKING_REGISTRATION)).toMatchObject([
    { body: { recordLocator: 'ONTIME' } },
  ]);
  await page.getByRole('button', { name: /Check-in open.*Montreal.*Departing/ }).waitFor();

  await button(page, 'Find a booking').click();
  await retrieve('ONTIME');
  await closeDialog(page, 'Existing booking');

  await injectFault({ path: '*', kind: 'cut', times: 1000 });
  await page.reload();
  await closeDialog(page, 'Something went wrong');
  await page.getByRole('tab', { name: /My trips/ }).click();
  await page.getByRole('button', { name: /Montreal.*cannot be accessed/ }).waitFor();
  await clearFaultsAndRequests();
  await button(page, 'Tap to refresh').click();
  await page.getByRole('button', { name: /Check-in open.*Montreal/ }).waitFor();
});

test('if the outbound flight was some days ago, only the return flight is added', async () => {
  const phone = { clockAheadMs: 2 * 86_400_000 };
  const { page } = await openApp({ language: 'fr-CA', width: 320, height: 568, phone });
  await button(page, "Continuer en tant qu'invité").click();
  await page.getByRole('tab', { name: /Mes voyages/ }).click();
  await button(page, 'Trouver une réservation').click();
  await page.getByRole('textbox', { name: 'Nom de famille' }).fill('Reed');
  await page.getByRole('textbox', { name: 'Numéro de confirmation' }).fill('GOHOME');
  await button(page, 'Trouver la réservation').click();

  await closeDialog(page, 'Vol de retour ajouté');
  const trips = page.getByRole('button', { name: /Voyage vers/ });
  await trips.filter({ hasText: 'Toronto' }).waitFor();
  expect(await trips.count()).toBe(1);
  expect(await page.getByText('Réservation ajoutée').count()).toBe(0);
});
