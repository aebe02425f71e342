import { LegStatus } from '@/graphql';
import type { JourneyLegDetails } from '@/model/bookings';
import { FlightStatus } from '@/model/enumerations';
import type { FlightUpdate } from '@/model/flights';
import type { LegOperation } from '@/model/records';

import { makeTimeZone } from '../../../tests/support/bookings';
import { setDeviceTimeZone } from '../../../tests/support/deviceTimeZone';
import { makeFlightInformationItem, makeLegOperation } from '../../../tests/support/flightUpdates';
import { findFlight } from './findFlight';
import { buildFoundFlight } from './foundFlight';
import { resolveLegUpdate } from './legUpdate';

const { Arrived, Cancelled, Delayed, Departed, Early, OnTime, SeeDetails } = FlightStatus;

const segment = {
  designator: {},
  identifier: { carrierCode: 'QB', identifier: '330' },
  externalIdentifier: {},
  legs: [],
};

/** From Toronto to Montreal, planned from 11:10 to 12:30. */
const makeLeg = (radarFlight?: FlightUpdate): JourneyLegDetails => ({
  designator: {
    origin: 'YYZ',
    destination: 'YUL',
    departure: '2030-03-05T11:10:00',
    arrival: '2030-03-05T12:30:00',
  },
  parentSegment: segment,
  departureTimeZone: makeTimeZone(-300),
  arrivalTimeZone: makeTimeZone(-300),
  radarFlight,
});

/** From Montreal to St. John's, where the clocks are an hour and a half ahead, planned from 13:15 to 17:15. */
const makeSecondLeg = (radarFlight?: FlightUpdate): JourneyLegDetails => ({
  ...makeLeg(radarFlight),
  designator: {
    origin: 'YUL',
    destination: 'YYT',
    departure: '2030-03-05T13:15:00',
    arrival: '2030-03-05T17:15:00',
  },
  arrivalTimeZone: makeTimeZone(-210),
});

const makeUpdate = (
  departureStatus: string,
  arrivalStatus = departureStatus,
  times: Partial<FlightUpdate> = {},
): FlightUpdate => ({
  departureStatus,
  arrivalStatus,
  scheduledDepartureTime: '',
  estimatedDepartureTime: '',
  scheduledArrivalTime: '',
  estimatedArrivalTime: '',
  ...times,
});

const at = (time: string) => `2030-03-05T${time}:00`;
const outLate = makeUpdate('Delayed', 'Delayed', {
  estimatedDepartureTime: at('12:00'),
  estimatedArrivalTime: at('13:20'),
});
const late = makeLegOperation({
  scheduledDepartureTime: at('11:10'),
  estimatedDepartureTime: at('11:40'),
  scheduledArrivalTime: at('12:30'),
  estimatedArrivalTime: at('13:00'),
});
const early = makeLegOperation({
  scheduledDepartureTime: at('11:10'),
  estimatedDepartureTime: at('10:50'),
});
const inTheAir = { ...late, takeOffTime: at('11:45') };

describe.each(['America/Toronto', 'America/Vancouver', 'Asia/Tokyo'])('on a phone in %s', zone => {
  setDeviceTimeZone(zone);

  test.each<
    [string, FlightUpdate | undefined, LegOperation | undefined, FlightStatus | undefined, string]
  >([
    ['no service', undefined, undefined, undefined, '11:10-12:30'],
    ['the reservation system, on time', undefined, makeLegOperation(), OnTime, '11:10-12:30'],
    ['the reservation system, late', undefined, late, Delayed, '11:40-13:00'],
    ['the reservation system, early', undefined, early, Early, '10:50-12:30'],
    ['the reservation system, in the air', undefined, inTheAir, Departed, '11:45-13:00'],
    [
      'the reservation system, landed',
      undefined,
      { ...inTheAir, touchGroundTime: at('13:05') },
      Arrived,
      '11:45-13:05',
    ],
    [
      'the reservation system, cancelled',
      undefined,
      { ...late, status: LegStatus.Canceled },
      Cancelled,
      '11:40-13:00',
    ],
    [
      'the live feed',
      makeUpdate('Early', 'Early', {
        estimatedDepartureTime: at('11:00'),
        estimatedArrivalTime: at('12:20'),
      }),
      late,
      Early,
      '11:00-12:20',
    ],
    ['the live feed, without times', makeUpdate('Delayed'), late, Delayed, '11:40-13:00'],
    [
      'the live feed, with only the scheduled departure',
      makeUpdate('On Time', 'On Time', { scheduledDepartureTime: at('11:20') }),
      undefined,
      OnTime,
      '11:20-12:30',
    ],
  ])('a flight according to %s', (_who, liveFlight, operation, status, times) => {
    const receivedAt = Date.now();
    const live = liveFlight && { ...makeFlightInformationItem(), ...liveFlight, receivedAt };
    const { flightUpdate } = resolveLegUpdate(live, operation && { ...operation, receivedAt });
    const flight = buildFoundFlight([makeLeg(flightUpdate)]);
    expect(flight.status).toBe(status);
    expect(flight.legs[0]?.flightStatus).toBe(status ?? null);
    expect(`${flight.times.departure.slice(11, 16)}-${flight.times.arrival.slice(11, 16)}`).toBe(
      times,
    );
  });
});

const outLanded = makeUpdate('Departed', 'Arrived', {
  takeOffTime: at('11:12'),
  touchGroundTime: at('12:25'),
});
const onwardLate = makeUpdate('Delayed', 'Delayed', {
  estimatedDepartureTime: at('14:15'),
  estimatedArrivalTime: at('18:15'),
});
const onwardInTheAir = makeUpdate('Departed', 'On Time', {
  takeOffTime: at('13:20'),
  estimatedArrivalTime: at('17:20'),
});

test.each<
  [
    string,
    first: FlightUpdate | undefined,
    second: FlightUpdate | undefined,
    whole: FlightUpdate | undefined,
    FlightStatus | undefined,
    string,
  ]
>([
  [
    'has landed at its stop',
    outLanded,
    makeUpdate('On Time'),
    undefined,
    SeeDetails,
    '11:12-17:15',
  ],
  ['is on its last leg', outLanded, onwardInTheAir, undefined, Departed, '11:12-17:20'],
  ['is late on both legs', outLate, onwardLate, undefined, Delayed, '12:00-18:15'],
  ['has an update only for its first leg', outLate, undefined, undefined, Delayed, '12:00-17:15'],
  ['has an update only for its last leg', undefined, onwardLate, undefined, Delayed, '11:10-18:15'],
  ['has no update', undefined, undefined, undefined, undefined, '11:10-17:15'],
  ['has an update of its own', outLate, outLate, onwardInTheAir, Departed, '13:20-17:20'],
])('a flight with a stop that %s', (_which, first, second, whole, status, times) => {
  const flight = buildFoundFlight([makeLeg(first), makeSecondLeg(second)], whole);
  expect(flight).toMatchObject({ origin: 'YYZ', destination: 'YYT' });
  expect(flight.status).toBe(status);
  expect(`${flight.times.departure.slice(11, 16)}-${flight.times.arrival.slice(11, 16)}`).toBe(
    times,
  );
});

test('the duration takes time zones into account, and a flight without times is refused', () => {
  const { duration } = buildFoundFlight([makeLeg(), makeSecondLeg()]);
  expect(duration).toMatchObject({ hours: 4, minutes: 35 });
  const withoutTimes = { ...makeLeg(), designator: {} };
  expect(() => buildFoundFlight([withoutTimes])).toThrow('malformed');
});

test('a flight is found in the feed by number, day and leg, however the feed writes the number', () => {
  const item = makeFlightInformationItem({
    flightNumber: 'QB 330',
    flightDate: '2030-03-05',
    arrivalStation: 'YUL',
  });
  const stations = { departureStation: 'YUL', arrivalStation: 'YYT' };
  const onward = { ...item, ...stations, flightNumber: 'QBX330' };
  const others = [
    { ...item, flightDate: '' },
    { ...item, flightDate: '2030-03-06' },
  ];
  const feeds = [
    { flights: [item], receivedAt: 1 },
    { flights: [...others, item, onward], receivedAt: 2 },
  ];
  expect(findFlight(feeds, segment, makeLeg().designator)).toEqual({ ...item, receivedAt: 2 });
  expect(findFlight(feeds, segment, makeSecondLeg().designator)).toEqual({
    ...onward,
    receivedAt: 2,
  });
  expect(
    findFlight(feeds, segment, { ...makeLeg().designator, destination: 'YYT' }),
  ).toBeUndefined();
});
