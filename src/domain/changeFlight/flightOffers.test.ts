/** @sandbox */
import { convertLocalToUtc } from '@/model/dates';
import { FlightDirection } from '@/model/enumerations';
import type { AvailableFlight, ReplacementSearch } from '@/model/records';
import { clock } from '@/platform/clock';

import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  injectFault,
  resetSandbox,
} from '../../../tests/support/airline';
import { setDeviceTimeZone } from '../../../tests/support/deviceTimeZone';
import { loadBookingDetails } from '../bookingDetails/loadBookingDetails';
import { fetchBookingRetrieve } from '../bookings/retrieveBooking';
import { fetchBusinessRulesByRecordLocator } from '../businessRules/businessRules';
import { loadDayOfFlights, loadLowFares, loadSelectableDays } from './flightOffers';

const CARRIERS = 'graph/tripInfoByLegSimpleV2';

beforeEach(resetSandbox);

/** The search for flights that can replace one of the booking's upcoming flights. */
async function search(recordLocator: string, place = 0): Promise<ReplacementSearch> {
  const { userTrips } = await fetchBookingRetrieve(recordLocator, 'Reed');
  const details = await loadBookingDetails(userTrips);
  const flight = details?.trips[place]?.changeFlightCard;
  if (!details || !flight) throw new Error(`${recordLocator} has no such flight`);
  const { booking } = details;
  const isFirst = booking.journeys[0]?.journeyKey === flight.journeyKey;
  return {
    booking,
    flight,
    businessRules: await fetchBusinessRulesByRecordLocator(recordLocator),
    direction: isFirst ? FlightDirection.Outbound : FlightDirection.Inbound,
  };
}

const showFares = ({ classicFares, reserveFares }: AvailableFlight) =>
  [...classicFares, ...reserveFares]
    .filter(fare => fare.isPurchasedFare || fare.isRebookedFare)
    .map(fare => `${fare.isRebookedFare ? 'rebooked' : 'purchased'} ${fare.productIdentifier}`);

test.each([
  ['RETURN', 0, 'purchased Flexible'],
  ['RETURN', 1, 'purchased Flexible'],
  ['GOHOME', 1, 'purchased Holdra'],
  ['MIDWAY', 0, 'purchased Flexible'],
  ['DETOUR', 1, 'purchased Flexible'],
  // The partner's flight stays.
  ['LONDON', 0, 'purchased Flexible'],
  ['BASICS', 0, 'purchased Basic'],
  ['CREWED', 1, 'purchased Unavailable'],
  ['STORMY', 0, 'purchased Holdra'],
  ['REBOOK', 0, 'rebooked Reaccommodation'],
  ['SWITCH', 0, 'rebooked Reaccommodation'],
])('%s finds flight %i among those of its day: %s', async (recordLocator, place, fare) => {
  const wanted = await search(recordLocator, place);
  const { departureTimeEstimated } = wanted.flight;
  const day = await loadDayOfFlights(wanted, departureTimeEstimated);
  expect(day.isBookedDay).toBe(true);
  expect(day.flights.flatMap(showFares)).toEqual([fare]);

  const lowFares = await loadLowFares(wanted, departureTimeEstimated);
  expect(lowFares.map(({ date }) => date)).toContainEqual(day.date);
});

test('the operating carriers are requested once for each leg, and flights are shown even without them', async () => {
  const wanted = await search('RETURN');
  await clearFaultsAndRequests();
  const { flights } = await loadDayOfFlights(wanted, wanted.flight.departureTimeEstimated);
  const getLegs = (offered: readonly AvailableFlight[]) =>
    offered.flatMap(flight => flight.availableJourney.segments.flatMap(({ legs }) => legs));
  const getCarriers = (offered: readonly AvailableFlight[]) => [
    ...new Set(getLegs(offered).map(({ legInfo }) => legInfo.operatingCarrier)),
  ];
  expect(getCarriers(flights)).toEqual(['QB']);
  const flightIds = new Set(flights.flatMap(flight => flight.flightIds));
  expect(await fetchRecordedRequests(CARRIERS)).toHaveLength(flightIds.size);

  await injectFault({ path: CARRIERS, kind: 'malformed', times: 99 });
  const without = await loadDayOfFlights(wanted, wanted.flight.departureTimeEstimated);
  expect(without.flights).toHaveLength(flights.length);
  expect(getCarriers(without.flights)).toEqual([undefined]);
});

test('only flights with seats for all passengers are searched', async () => {
  const wanted = await search('COUPLE');
  await clearFaultsAndRequests();
  await loadDayOfFlights(wanted, wanted.flight.departureTimeEstimated);
  const [request] = await fetchRecordedRequests('FlightAvailability/COUPLE');
  expect(request?.query.PassengerCountAdult).toBe('2');
});

test('loading the flights or low fares fails if the airline does not respond', async () => {
  const wanted = await search('RETURN');
  const date = wanted.flight.departureTimeEstimated;
  await injectFault({ path: 'FlightAvailability/*', kind: 'cut', times: 2 });
  await expect(loadDayOfFlights(wanted, date)).rejects.toThrow();
  await expect(loadLowFares(wanted, date)).rejects.toThrow();
});

describe.each(['America/Vancouver', 'America/St_Johns', 'Asia/Tokyo'])('on a phone in %s', zone => {
  setDeviceTimeZone(zone);

  test('all days are in the time zone of the departure station', async () => {
    const wanted = await search('RETURN');
    jest.spyOn(clock, 'now').mockReturnValue(new Date('2030-05-03T03:30:00Z'));
    const days = await loadSelectableDays(wanted);
    jest.restoreAllMocks();
    expect(days).toEqual({
      minDate: convertLocalToUtc('2030-05-02'),
      maxDate: convertLocalToUtc('2031-05-02'),
    });

    await clearFaultsAndRequests();
    const lateEvening = convertLocalToUtc('2030-05-02T23:30');
    expect((await loadDayOfFlights(wanted, lateEvening)).date).toEqual(days.minDate);
    const lowFares = await loadLowFares(wanted, days.minDate);
    expect(lowFares[3]?.date).toEqual(days.minDate);
    const requests = (await fetchRecordedRequests()).filter(({ path }) =>
      path.includes('Availability'),
    );
    const dates = requests.map(({ query }) => [query.departureDate, query.returnDate]);
    expect(dates.flat()).toEqual(Array(4).fill('2030-05-02T00:00:00'));
  });
});
