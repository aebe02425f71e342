import type { JourneyLegDetails } from '@/model/bookings';
import { FlightStatus } from '@/model/enumerations';
import type { BookingSegment, FlightInformationItem } from '@/model/records';

import { makeJourney, makeSegment, makeTimeZone } from '../../../../tests/support/bookings';
import { buildFlightDetailItems, getLegFlightStatus } from './flightDetailItems';

const radarFlight: FlightInformationItem = {
  flightNumber: 'QB124',
  flightDate: '2030-03-05',
  departureStation: 'YTZ',
  arrivalStation: 'YHZ',
  departureStatus: 'Delayed',
  arrivalStatus: 'Delayed',
  scheduledDepartureTime: '2030-03-05T20:30:00',
  estimatedDepartureTime: '2030-03-05T21:45:00',
  scheduledArrivalTime: '2030-03-05T23:40:00',
  estimatedArrivalTime: '2030-03-06T00:55:00',
};

/** An hour's difference between the clocks of the two stations. */
const makeLeg = (parts: Partial<JourneyLegDetails> = {}): JourneyLegDetails => ({
  legKey: 'leg',
  designator: {
    origin: 'YTZ',
    destination: 'YHZ',
    departure: '2030-03-05T20:30:00',
    arrival: '2030-03-05T23:40:00',
  },
  parentSegment: {
    designator: {},
    identifier: { carrierCode: 'QB', identifier: '124' },
    externalIdentifier: {},
    legs: [],
  },
  departureTimeZone: makeTimeZone(-300),
  arrivalTimeZone: makeTimeZone(-240),
  ...parts,
});

test('a late flight shortens the wait for the next one, or misses it', () => {
  const next = makeLeg({
    designator: {
      origin: 'YHZ',
      destination: 'YYT',
      departure: '2030-03-06T04:20:00',
      arrival: '2030-03-06T06:20:00',
    },
  });
  const missed = { ...radarFlight, estimatedArrivalTime: '2030-03-06T05:00:00' };
  expect(buildFlightDetailItems([makeLeg({ radarFlight: missed }), next], [])).toMatchObject([
    { isNextItemLayover: false },
    { isPreviousItemLayover: false },
  ]);

  const items = buildFlightDetailItems([makeLeg({ radarFlight }), next], []);
  expect(items).toMatchObject([
    {
      departure: { destination: '(YTZ)', actualTime: new Date('2030-03-05T21:45Z') },
      arrival: { originalTime: new Date('2030-03-05T23:40Z') },
      duration: { hours: 2, minutes: 10 },
      status: FlightStatus.Delayed,
    },
    { layoverDuration: { hours: 3, minutes: 25 } },
    { departure: { actualTime: undefined }, status: FlightStatus.OnTime },
  ]);
  const malformed = makeLeg({ designator: {} });
  expect(() => buildFlightDetailItems([malformed], [])).toThrow('malformed');
});

const bookedWith = (operatingCarrier: string) =>
  makeJourney({
    segments: [makeSegment({ legs: [{ legKey: 'leg', legInfo: { operatingCarrier } }] })],
  });

test.each([
  ['295', undefined, undefined, 'QB4', '295'],
  ['DH4', undefined, 'Q2', 'QB3', 'DH4'],
  ['223', undefined, undefined, 'QB', '223'],
  ['295', undefined, 'AS', 'AS', '295'],
  [undefined, 'BA', undefined, 'BA', 'Unavailable'],
  ['295', 'BA', undefined, 'QB4', '295'],
])(
  'an aircraft %s, sold with %s and booked with %s, is flown by %s',
  (equipmentType, carrierCode, bookedCarrier, carrierName, aircraftName) => {
    const { parentSegment } = makeLeg();
    const leg = makeLeg({
      equipmentType,
      parentSegment: { ...parentSegment, externalIdentifier: { carrierCode } },
    });
    const journey = bookedCarrier ? bookedWith(bookedCarrier) : undefined;
    expect(buildFlightDetailItems([leg], [], journey)).toMatchObject([
      { carrierName, aircraftName },
    ]);
  },
);

const { Cancelled, Delayed, OnTime, OtherAirline, Rebooked, SeeDetails } = FlightStatus;
const partner: BookingSegment = makeSegment({ identifier: { carrierCode: 'BA' } });

test.each([
  ['of a rebooked traveller', Delayed, undefined, undefined, Rebooked, Rebooked],
  ['cancelled once more', Cancelled, undefined, undefined, Rebooked, Cancelled],
  ['known already', OnTime, radarFlight, undefined, SeeDetails, OnTime],
  ['on the radar', undefined, radarFlight, undefined, SeeDetails, Delayed],
  ['of a partner', undefined, radarFlight, partner, SeeDetails, OtherAirline],
  ['not told by itself', undefined, undefined, undefined, Cancelled, Cancelled],
  ['of which nothing is known', undefined, undefined, undefined, undefined, OnTime],
  ['that nobody tells', null, undefined, undefined, OnTime, undefined],
])('the status of a leg %s', (_which, own, radar, segment, overall, status) => {
  expect(getLegFlightStatus(own, radar, segment, overall)).toBe(status);
});
