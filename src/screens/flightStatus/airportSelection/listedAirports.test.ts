/*
 * Checks which airports are offered, how they are named and sorted, and how typing narrows them.
 * The shared airports and markets are built so that an airport which must not appear is held back
 * by one particular rule. Most expectations are lists of codes in order, so they test the sorting
 * by city as well.
 */
import { TravelLocationsRequired } from '@/model/enumerations';
import type { Airport, Market } from '@/model/records';

import { filterAirports, getListedAirports } from './listedAirports';

/**
 * Builds an airport that passes the checks on activity and carrier; `parts` overrides single
 * fields to break one of them. The French name differs from the English one, so a mix-up of
 * languages shows.
 */
const makeAirport = (iataCode: string, city: string, parts: Partial<Airport> = {}): Airport => ({
  iataCode,
  active: true,
  activeOnWeb: true,
  countries: [{ countryName: 'Canada' }],
  airportNames: [
    { lang: 'fr', name: `${city} (fr)`, longName: '' },
    { lang: 'en', name: city, longName: '' },
  ],
  carriers: [{ value: 'QB' }],
  terminals: [],
  securityGates: [],
  ...parts,
});

/**
 * YOW is inactive, LHR has another carrier, YTO stands for several airports and YQM is in no
 * market. The first three do have a market from Toronto, so a missing market cannot be what hides
 * them.
 */
const airports = [
  makeAirport('YYZ', 'Toronto'),
  makeAirport('YUL', 'Montreal'),
  makeAirport('YHZ', 'Halifax'),
  makeAirport('YJT', 'Stephenville'),
  makeAirport('YOW', 'Ottawa', { active: false }),
  makeAirport('LHR', 'London', { carriers: [{ value: 'BA' }] }),
  makeAirport('YTO', 'Toronto (all)'),
  makeAirport('YQM', 'Moncton'),
];

const makeMarket = (
  locationCode: string,
  travelLocationCode: string,
  isOneWay = false,
): Market => ({
  locationCode,
  travelLocationCode,
  travelLocationsRequired: isOneWay
    ? TravelLocationsRequired.FromTravel
    : TravelLocationsRequired.BothTravel,
});

/**
 * Toronto's markets run both ways but are listed once, from YYZ. Halifax to Stephenville is
 * one-way, so YJT can be reached but is no place to leave from.
 */
const markets = [
  ...['YUL', 'YHZ', 'YOW', 'LHR', 'YTO'].map(code => makeMarket('YYZ', code)),
  makeMarket('YHZ', 'YJT', true),
];

// From YHZ, the one-way market gives YJT and the reversed Toronto market gives YYZ. Stephenville
// sorts before Toronto, hence that order.
test.each([
  ['to leave from', undefined, ['YHZ', 'YUL', 'YYZ']],
  ['to reach from Toronto', 'YYZ', ['YHZ', 'YUL']],
  ['to reach from Montreal, whose market is only listed from Toronto', 'YUL', ['YYZ']],
  ['to reach from Halifax, even without a return flight', 'YHZ', ['YJT', 'YYZ']],
  ['to reach from an airport without departures', 'YJT', []],
])('only the airports %s are listed, sorted by city', (_what, fromAirportCode, codes) => {
  const listed = getListedAirports({ airports, markets, fromAirportCode, languageCode: 'en' });
  expect(listed.map(({ code }) => code)).toEqual(codes);
});

test("cities have their name in the phone's language, even if only `cities` contains it", () => {
  const cities = [{ names: [{ lang: 'fr', value: 'Halifax' }] }];
  const unnamed = { airportNames: [], cities };
  const listed = getListedAirports({
    airports: [makeAirport('YYZ', 'Toronto'), makeAirport('YHZ', '', unnamed)],
    markets,
    languageCode: 'fr',
  });
  expect(listed.map(({ city }) => city)).toEqual(['Halifax', 'Toronto (fr)']);
});

// Case and accents do not matter, but a leading space does: " tor" finds nothing. Empty text
// matches everything, even XXX, which has no city and shows that a missing name does no harm.
test.each([
  ['TOR', ['YYZ']],
  ['yu', ['YUL']],
  ['al', ['YHZ', 'YUL']],
  ['Montréal', ['YUL']],
  [' tor', []],
  ['', ['YHZ', 'YUL', 'YYZ', 'XXX']],
])('"%s" finds airports by city or code', (typed, codes) => {
  const listed = getListedAirports({ airports, markets, languageCode: 'en' });
  const withUnnamed = [...listed, { code: 'XXX' }];
  expect(filterAirports(withUnnamed, typed).map(({ code }) => code)).toEqual(codes);
});
