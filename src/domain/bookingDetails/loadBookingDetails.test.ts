/** @sandbox */
import { Cache } from '@/cache';
import { FareType, FlightStatus } from '@/model/enumerations';
import type { UserTrip } from '@/model/records';

import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  injectFault,
} from '../../../tests/support/airline';
import { makeTrip } from '../../../tests/support/bookings';
import { getBoardingPasses } from '../boardingPasses/getBoardingPasses';
import { fetchBookingRetrieve } from '../bookings/retrieveBooking';
import type { BookingDetails } from './bookingDetails';
import { getStoredBookingDetails, loadBookingDetails } from './loadBookingDetails';

const { Cancelled, Delayed, OnTime, Rebooked, SeeDetails } = FlightStatus;

async function findTrips(recordLocator: string): Promise<UserTrip[]> {
  const { userTrips } = await fetchBookingRetrieve(recordLocator, 'Reed');
  await clearFaultsAndRequests();
  return userTrips;
}

afterEach(async () => {
  await clearFaultsAndRequests();
  await Cache.write(transaction => transaction.reset());
});

test.each([
  ['DETOUR', ['Toronto to Vancouver', 'Calgary to Toronto'], OnTime, 'Flexible Fare', undefined],
  ['MIDWAY', ['Vancouver to Toronto'], OnTime, 'Flexible Fare', undefined],
  ['LONDON', ['Ottawa to London'], SeeDetails, 'Flexible Fare', undefined],
  ['AGENCY', ['Toronto to Montreal'], OnTime, FareType.Unavailable, undefined],
  ['REBOOK', ['Toronto to Winnipeg'], Rebooked, FareType.ReAccommodation, 'rebooked'],
  ['SWITCH', ['Fredericton to Vancouver'], Rebooked, FareType.Mixed, 'rebooked'],
  ['RUSHED', ['Charlottetown to Vancouver'], SeeDetails, 'Standard Fare', 'delayed'],
  ['STORMY', ['Toronto to Moncton'], OnTime, 'Standard Fare', 'travelAdvisory'],
  ['CANCEL', ['Toronto to Edmonton'], Cancelled, 'Standard Fare', 'cancelled'],
])('%s has the right trip details', async (recordLocator, ways, status, fareType, iropKind) => {
  const details = await loadBookingDetails(await findTrips(recordLocator));
  const cities = details?.trips.map(({ card }) => `${card.departureCity} to ${card.arrivalCity}`);
  expect(cities).toEqual(ways);
  const [trip] = details?.trips ?? [];
  expect(trip).toMatchObject({ status, card: { fareType } });
  expect(trip?.iropInfo?.kind).toBe(iropKind);
  expect(trip?.mixedFareTabs).toHaveLength(fareType === FareType.Mixed ? 2 : 0);
});

test('a connection to a partner airline is one trip, with a confirmation number for each carrier', async () => {
  const details = await loadBookingDetails(await findTrips('LONDON'));
  expect(details?.trips[0]?.card).toMatchObject({
    flightIds: ['QB121', 'BA92'],
    stopsCount: 1,
    confirmationNumbers: [
      { carrierName: 'Brevan', confirmationNumber: 'LONDON' },
      { carrierName: 'British', confirmationNumber: 'BA7KQ2' },
    ],
  });
});

test('stored details are shown at once, and the business rules are requested once for both trips', async () => {
  // The return trip comes first in the list.
  const userTrips = (await findTrips('RETURN')).reverse();
  const shown: BookingDetails[] = [];
  const details = await loadBookingDetails(userTrips, { show: it => shown.push(it) });
  expect(shown).toMatchObject([{ trips: [{ status: undefined }, { status: undefined }] }]);
  expect(details).toMatchObject({
    isStored: false,
    cart: { hasShoppingCartJourneys: false },
    trips: [{ card: { departureAirportId: 'YYZ' } }, { card: { departureAirportId: 'YVR' } }],
  });

  const asked = (await fetchRecordedRequests()).map(({ path }) => path.split('/').at(-1));
  expect(asked.filter(path => path !== 'AccessToken' && path !== 'checkin').sort()).toEqual([
    'BusinessRules',
    'airports',
    'flightinformation',
    'flightinformation',
    'tripStatusByLegKeys',
    'tripStatusByLegKeys',
  ]);
});

const known = { status: Delayed, iropInfo: { kind: 'delayed' }, card: { arrivalCity: 'Halifax' } };

test.each([
  ['BusinessRules', { ...known, checkInFacts: { isAvailableForCheckin: false } }],
  ['tripStatusByLegKeys', known],
  ['airports', { ...known, card: { arrivalCity: '', arrivalAirportId: 'YHZ' } }],
  ['flightinformation', { ...known, iropInfo: { kind: 'delayed', reason: '' } }],
])('when %s fails, only its own part is missing', async (path, expected) => {
  const userTrips = await findTrips('DELAYS');
  await injectFault({ path, kind: 'status', status: 400, times: 9 });
  const details = await loadBookingDetails(userTrips);
  expect(details?.trips).toMatchObject([expected]);
  expect(await fetchRecordedRequests(path)).toHaveLength(1);
});

test('if the rules cannot be loaded again, the known ones are kept, but not for other flights', async () => {
  const userTrips = await findTrips('ONTIME');
  const shown = (await loadBookingDetails(userTrips))!;
  await injectFault({ path: 'BusinessRules', kind: 'status', status: 400, times: 9 });
  const canCheckIn = async (journeys: typeof shown.booking.journeys) => {
    const opening = { known: { ...shown, booking: { ...shown.booking, journeys } } };
    const details = await loadBookingDetails(userTrips, opening);
    return details?.trips[0]?.checkInFacts.isAvailableForCheckin;
  };
  expect(await canCheckIn(shown.booking.journeys)).toBe(true);
  expect(await canCheckIn([])).toBe(false);
});

test('offline, no request is sent, and a stored boarding pass can be shown', async () => {
  const userTrips = await findTrips('PASSES');
  const canShowPass = async () => {
    const details = await getStoredBookingDetails(userTrips);
    expect(details?.isStored).toBe(true);
    return details?.trips[0]?.checkInFacts.brevanBusinessRulesCanViewBoardingPass;
  };
  expect(await canShowPass()).toBe(false);
  const [trip] = userTrips;
  if (trip) await getBoardingPasses(trip.booking, trip.journey);
  await clearFaultsAndRequests();
  expect(await canShowPass()).toBe(true);
  expect(await fetchRecordedRequests()).toEqual([]);
});

test.each([
  ['the one in between, if it was pressed, and the last', 'second', ['second', 'third']],
  ['the first and the last, if another one was pressed', 'third', ['first', 'third']],
])('of three trips, two are shown: %s', async (_which, selectedJourneyKey, shown) => {
  const userTrips = ['first', 'second', 'third'].map((journeyKey, day) =>
    makeTrip({ journeyKey, utcDeparture: new Date(2030, 4, day + 1) }),
  );
  const details = await getStoredBookingDetails(userTrips, selectedJourneyKey);
  expect(details?.trips.map(({ card }) => card.trip.journeyKey)).toEqual(shown);
});

test('a booking without trips has nothing to show', async () => {
  expect(await loadBookingDetails([])).toBeUndefined();
});
