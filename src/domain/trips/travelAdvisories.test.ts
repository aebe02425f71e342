/** @sandbox */
import { clearFaultsAndRequests, fetchRecordedRequests } from '../../../tests/support/airline';
import { authenticateUser } from '../account/authentication';
import { fetchBookingRetrieve } from '../bookings/retrieveBooking';
import { getTravelAdvisories } from './travelAdvisories';

beforeEach(clearFaultsAndRequests);

async function getRequestedAirports() {
  const [request] = await fetchRecordedRequests('travelalerts');
  return request?.query.depAirports ?? 'none';
}

test('somebody without an account hears of the airports of the bookings on the phone', async () => {
  expect(await getTravelAdvisories()).toEqual([]);
  expect(await getRequestedAirports()).toBe('');

  await clearFaultsAndRequests();
  await fetchBookingRetrieve('CANCEL', 'Reed');
  await fetchBookingRetrieve('REBOOK', 'Reed');
  expect(await getTravelAdvisories()).toMatchObject([
    { id: '0', title: 'Toronto: Snow storm', description: expect.stringContaining('late') },
  ]);
  expect(await getRequestedAirports()).toBe('YYZ');

  Object.assign(globalThis.brevanPhone!, { locale: 'fr_CA', appState: 'active' });
  expect(await getTravelAdvisories()).toMatchObject([{ title: 'Toronto: Tempête de neige' }]);
});

test('a member hears of the airports of all their bookings, each named once', async () => {
  await authenticateUser('kim@brevan.test', 'Brevan123');
  await getTravelAdvisories();
  const airports = (await getRequestedAirports()).split(',');
  expect(airports).toContain('YQB');
  expect(airports).toHaveLength(new Set(airports).size);
});
