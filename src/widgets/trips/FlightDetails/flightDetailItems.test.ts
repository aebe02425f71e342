import type { JourneyLegDetails } from '@/model/bookings';
import { FlightStatus } from '@/model/enumerations';
import type { BookingSegment, FlightInformationItem } from '@/model/records';

import { makeJourney, makeSegment, makeTimeZone } from '../../../../tests/support/bookings';
import {
  buildFlightDetailItems,
  getJourneyDeparture,
  getLegFlightStatus,
} from './flightDetailItems';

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

/** The time zones of the two stations are an hour apart. */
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

test('a late flight shortens the layover, and there is none if it misses the next flight', () => {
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

test.each([
  ['when it is due, even if it leaves after midnight', '2030-03-05T20:30Z', '2030-03-06T00:40:00'],
  ['when it leaves, if that is the evening before', '2030-03-04T23:50Z', '2030-03-04T23:50:00'],
])('the date above the details of a flight is the day %s', (_what, expected, live) => {
  const leg = makeLeg({ radarFlight: { ...radarFlight, estimatedDepartureTime: live } });
  const items = buildFlightDetailItems([leg], []);
  expect(getJourneyDeparture('2030-03-05T20:30:00', items)).toEqual(new Date(expected));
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
  'a flight with aircraft %s, partner %s and booked operator %s is operated by %s',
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
  ['that is delayed after a rebooking', Delayed, undefined, undefined, Rebooked, Rebooked],
  ['that is cancelled after a rebooking', Cancelled, undefined, undefined, Rebooked, Cancelled],
  ['with a status of its own', OnTime, radarFlight, undefined, SeeDetails, OnTime],
  ['with a live update', undefined, radarFlight, undefined, SeeDetails, Delayed],
  ['that a partner operates', undefined, radarFlight, partner, SeeDetails, OtherAirline],
  [
    'without a status on a cancelled journey',
    undefined,
    undefined,
    undefined,
    Cancelled,
    Cancelled,
  ],
  ['without any information', undefined, undefined, undefined, undefined, OnTime],
  ['whose status is null', null, undefined, undefined, OnTime, undefined],
])('the right status is shown for a leg %s', (_which, own, radar, segment, overall, status) => {
  expect(getLegFlightStatus(own, radar, segment, overall)).toBe(status);
});
