/** @sandbox */
import { clearFaultsAndRequests, fetchRecordedRequests } from '../../../tests/support/airline';
import { authenticateUser } from '../account/authentication';
import { fetchBookingRetrieve } from '../bookings/retrieveBooking';
import { getTravelAdvisories } from './travelAdvisories';

// Requests are recorded across calls, so each test starts with an empty record and can't find a
// request of the test before it.
beforeEach(clearFaultsAndRequests);

async function getRequestedAirports() {
  const [request] = await fetchRecordedRequests('travelalerts');
  // An empty string means that a request was sent without airports, while "none" means that no
  // request was recorded.
  return request?.query.depAirports ?? 'none';
}

test('a guest gets the advisories for the departure airports of the stored bookings', async () => {
  expect(await getTravelAdvisories()).toEqual([]);
  expect(await getRequestedAirports()).toBe('');

  // The helper reads only the first recorded request, so the one from the call above has to go
  // first.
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

test('a member gets the advisories for all their bookings, and each airport is requested once', async () => {
  await authenticateUser('kim@brevan.test', 'Brevan123');
  await getTravelAdvisories();
  const airports = (await getRequestedAirports()).split(',');
  expect(airports).toContain('YQB');
  // A set drops duplicates, so the lengths are equal only if no airport occurs twice.
  expect(airports).toHaveLength(new Set(airports).size);
});
