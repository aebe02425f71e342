/** @sandbox */
import { Cache } from '@/cache';
import { FlightStatus } from '@/model/enumerations';
import { bookingJourneyToJourneyListItem } from '@/model/bookings';
import { phone } from '@/platform/phone.web';

import { clearFaultsAndRequests, changeFlight, injectFault } from '../../../tests/support/airline';
import { retrieveTrip } from '../../../tests/support/retrieveTrip';
import { getJourneyLegs } from './journeyLegs';
import { loadFlightDetails } from './flightDetails';
import { getJourneyInfo } from './journeyInfo';

const { Cancelled, Completed, Delayed, OnTime, OtherAirline, Rebooked, SeeDetails } = FlightStatus;

beforeEach(clearFaultsAndRequests);
afterEach(() => Cache.write(transaction => transaction.reset()));

test.each([
  // status, check-in, boarding pass, fare
  ['ONEWAY', OnTime, false, false, 'Holdra'],
  ['ONTIME', OnTime, true, false, 'Holdra'],
  ['DELAYS', Delayed, expect.any(Boolean), false, 'Holdra'], // flown once a day, so check-in may not be open yet
  ['CANCEL', Cancelled, false, false, 'Holdra'],
  ['REBOOK', Rebooked, false, false, 'Reaccommodation'],
  ['LONDON', SeeDetails, false, false, 'Flexible'],
  ['PASSES', OnTime, false, true, 'Flexible'],
  ['BASICS', OnTime, false, false, 'Basic'],
  ['GOHOME', Completed, false, true, 'Holdra'],
])('%s has the right status, with the live feed or without', async (...row) => {
  const [recordLocator, status, isAvailableForCheckin, boardingPassAvailable, fare] = row;
  const { booking, journey } = await retrieveTrip(recordLocator);
  await injectFault({ path: 'flightinformation', kind: 'status', status: 500, times: 9 });
  expect((await getJourneyInfo(booking, journey)).status).toBe(status);

  await clearFaultsAndRequests();
  expect(await getJourneyInfo(booking, journey)).toMatchObject({
    status,
    isAvailableForCheckin,
    boardingPassAvailable,
    productIdentifier: fare,
  });
});

test('while the live feed is down, its last response does not outweigh newer updates from the reservation system', async () => {
  const { booking, journey } = await retrieveTrip('ONEWAY');
  const getStatus = async () => (await getJourneyInfo(booking, journey)).status;
  expect(await getStatus()).toBe(OnTime);

  await changeFlight('ONEWAY', { isCancelled: true });
  phone.clockAheadMs = 2 * 60_000;
  await injectFault({ path: 'flightinformation', kind: 'status', status: 500, times: 9 });
  expect(await getStatus()).toBe(Cancelled);
  await changeFlight('ONEWAY', { isCancelled: false });
  phone.clockAheadMs = 0;
});

test('without the live feed, flight details show the status from the reservation system', async () => {
  const { journey } = await retrieveTrip('ONEWAY');
  const fetchDepartureStatus = async () => {
    const [leg] = await getJourneyLegs(bookingJourneyToJourneyListItem(journey));
    return leg?.radarFlight?.departureStatus;
  };
  const failLiveService = () =>
    injectFault({ path: 'flightinformation', kind: 'status', status: 500, times: 9 });
  await failLiveService();
  expect(await fetchDepartureStatus()).toBe('On Time');

  await clearFaultsAndRequests();
  expect(await fetchDepartureStatus()).toBe('On Time'); // this also stores the feed
  await changeFlight('ONEWAY', { delayMinutes: 90 });
  phone.clockAheadMs = 2 * 60_000;
  await failLiveService();
  expect(await fetchDepartureStatus()).toBe('Delayed');
  await changeFlight('ONEWAY', { delayMinutes: 0 });
  phone.clockAheadMs = 0;
});

test('each leg of a trip has its own status and details, also with another airline, and offline', async () => {
  const trip = await retrieveTrip('LONDON');
  for (const hasNetwork of [true, false]) {
    if (!hasNetwork) await injectFault({ path: '*', kind: 'cut', times: 100 });
    const { journeyLegs } = await loadFlightDetails({ trip, departureCity: '', arrivalCity: '' });
    expect(journeyLegs).toMatchObject([
      { flightStatus: OnTime, equipmentType: '295', radarFlight: { flightNumber: 'QB121' } },
      {
        flightStatus: OtherAirline,
        radarFlight: undefined,
        arrivalTimeZone: { timeZoneCode: 'UK' },
      },
    ]);
  }
});

test("loading the information fails for a journey that is not among the booking's trips", async () => {
  const { booking } = await retrieveTrip('ONEWAY');
  await expect(getJourneyInfo(booking, { segments: [] })).rejects.toThrow('getJourneyInfo error');
});
