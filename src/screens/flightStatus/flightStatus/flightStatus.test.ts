import type { FlightSearch } from '@/domain/device';
import type { JourneyListItem } from '@/model/bookings';

import { setDeviceTimeZone } from '../../../../tests/support/deviceTimeZone';
import { FlightStatusDepartureDate, getDateFrom } from './departureDate';
import { getFoundFlights } from './foundFlights';

const { Today, Tomorrow } = FlightStatusDepartureDate;

describe.each([
  ['America/Vancouver', '2030-03-01', '2030-03-02'],
  ['America/Toronto', '2030-03-01', '2030-03-02'],
  ['Asia/Tokyo', '2030-03-02', '2030-03-03'],
])('on a phone in %s', (zone, today, tomorrow) => {
  setDeviceTimeZone(zone);

  test("a search is for a day in the phone's time zone", () => {
    const eveningInToronto = new Date('2030-03-02T01:30:00Z');
    expect(getDateFrom(Today, eveningInToronto)).toBe(today);
    expect(getDateFrom(Tomorrow, eveningInToronto)).toBe(tomorrow);
  });
});

/** "YYZ-YUL 08" is a leg that leaves Toronto at eight. */
const makeSegment = (...legs: string[]) => {
  const designators = legs.map(leg => ({
    origin: leg.slice(0, 3),
    destination: leg.slice(4, 7),
    departure: `2030-03-01T${leg.slice(8)}:00:00`,
  }));
  const designator = { ...designators[0], destination: designators.at(-1)?.destination };
  const identifier = { carrierCode: 'QB', identifier: '330' };
  return {
    designator,
    identifier,
    externalIdentifier: {},
    legs: designators.map(leg => ({ designator: leg, legKey: leg.departure })),
  };
};

const makeFlight = (...legs: string[]): JourneyListItem => {
  const segment = makeSegment(...legs);
  return { ...segment.designator, segments: [segment] };
};

const connection = {
  ...makeFlight('YYZ-YOW 05'),
  destination: 'YYT',
  segments: [makeSegment('YYZ-YOW 05'), makeSegment('YOW-YYT 07')],
};
const withoutTime = { ...makeFlight('YYZ-YYT 00'), departure: '' };
const whole = ['YYZ-YUL 11', 'YUL-YYT 13'];

const byNumber: FlightSearch = { type: 'ByNumber', carrierIdentifier: '330' };
const byRoute: FlightSearch = {
  type: 'ByRoute',
  departure: { code: 'YTO' },
  arrival: { code: 'YYT' },
};

test.each<[string, FlightSearch, JourneyListItem[], string[], boolean]>([
  [
    'the flights of a route are sorted by departure, without connections',
    byRoute,
    [makeFlight('YYZ-YYT 17'), connection, withoutTime, makeFlight(...whole)],
    ['YTO-YYT', 'YYZ-YYT 1', 'YYZ-YYT 2', 'YYZ-YYT 1'],
    false,
  ],
  [
    'a number that the airline lists as one flight and by its legs is a flight with stops',
    byNumber,
    [makeFlight('YUL-YYT 13'), makeFlight('YYZ-YUL 11'), makeFlight(...whole)],
    ['YYZ-YYT', 'YYZ-YYT 2', 'YYZ-YUL 1', 'YUL-YYT 1'],
    true,
  ],
  [
    'a flight with a stop is not split if the airline lists only the complete flight',
    byNumber,
    [makeFlight(...whole)],
    ['YYZ-YYT', 'YYZ-YYT 2'],
    false,
  ],
  [
    'flights with the same number are separate if the airline lists no complete flight',
    byNumber,
    [makeFlight('YUL-YYT 13'), makeFlight('YYZ-YUL 11')],
    ['YYZ-YUL', 'YYZ-YUL 1', 'YUL-YYT 1'],
    false,
  ],
])('%s', (_rule, search, journeys, [route, ...flights], isThrough) => {
  const now = new Date(2030, 2, 1, 9);
  const found = getFoundFlights({ search, journeys, date: '2030-03-01', now });
  const formatFlight = ({ origin, destination, segments }: JourneyListItem) =>
    `${origin}-${destination} ${segments.flatMap(({ legs }) => legs).length}`;
  expect(found?.journeys.map(formatFlight)).toEqual(flights);
  expect(`${found?.statusInfo.flyingFrom}-${found?.statusInfo.flyingTo}`).toBe(route);
  expect(found?.isThrough).toBe(isThrough);
});

test.each([
  ['the airline lists none', []],
  ['the airline lists only connections', [connection]],
  ['its stations are missing', [{ segments: [] }]],
])('no flight is found when %s', (_why, journeys) => {
  const answer = { journeys, date: '2030-03-01', now: new Date() };
  expect(getFoundFlights({ ...answer, search: byNumber })).toBeUndefined();
});
