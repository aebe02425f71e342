import { LegStatus, type TripOperationTimes, type TripStatus } from '@/graphql';
import { FlightStatus } from '@/model/enumerations';
import type { FlightNews } from '@/model/flights';
import type { JourneyLegDetails } from '@/model/questions';
import type { FlightInformationItem } from '@/model/records';

import { setDeviceTimeZone } from '../../../tests/support/deviceTimeZone';
import { indexFlights } from './flightIndex';
import type { Outdated } from './flightInformation';
import { describeFlight } from './foundFlight';
import { getLegNews } from './legNews';

const { Arrived, Cancelled, Delayed, Departed, Early, OnTime, SeeDetails } = FlightStatus;

const makeZone = (standardVariation: number) => ({
  timeZoneCode: '',
  standardVariation,
  timeZoneVariations: [],
});

const segment = {
  designator: {},
  identifier: { carrierCode: 'QB', identifier: '330' },
  externalIdentifier: {},
  legs: [],
};

/** From Toronto, planned from 11:10 to 12:30 in Montreal. */
const makeLeg = (radarFlight?: FlightNews): JourneyLegDetails => ({
  designator: {
    origin: 'YYZ',
    destination: 'YUL',
    departure: '2030-03-05T11:10:00',
    arrival: '2030-03-05T12:30:00',
  },
  parentSegment: segment,
  departureTimeZone: makeZone(-300),
  arrivalTimeZone: makeZone(-300),
  radarFlight,
});

/** And on to St. John's, half an hour ahead of Atlantic time, from 13:15 to 17:15. */
const makeSecondLeg = (radarFlight?: FlightNews): JourneyLegDetails => ({
  ...makeLeg(radarFlight),
  designator: {
    origin: 'YUL',
    destination: 'YYT',
    departure: '2030-03-05T13:15:00',
    arrival: '2030-03-05T17:15:00',
  },
  arrivalTimeZone: makeZone(-210),
});

const makeNews = (
  departureStatus: string,
  arrivalStatus = departureStatus,
  times: Partial<FlightNews> = {},
): FlightNews => ({
  departureStatus,
  arrivalStatus,
  scheduledDepartureTime: '',
  estimatedDepartureTime: '',
  scheduledArrivalTime: '',
  estimatedArrivalTime: '',
  ...times,
});

const makeStatus = (
  status: LegStatus,
  tripOperationTimes: Partial<TripOperationTimes> = {},
): TripStatus => ({
  operationDetails: {
    status,
    equipmentType: null,
    tripOperationTimes: {
      departureTimes: null,
      airborneTime: null,
      scheduledArrivalTime: null,
      touchDownTimes: null,
      ...tripOperationTimes,
    },
  },
});

const at = (time: string) => `2030-03-05T${time}:00`;
const outLate = makeNews('Delayed', 'Delayed', {
  estimatedDepartureTime: at('12:00'),
  estimatedArrivalTime: at('13:20'),
});
const late = {
  departureTimes: { scheduled: at('11:10'), estimated: at('11:40') },
  scheduledArrivalTime: at('12:30'),
  touchDownTimes: { estimated: at('13:00'), actual: null },
};
const landed = {
  ...late,
  airborneTime: at('11:45'),
  touchDownTimes: { estimated: null, actual: at('13:05') },
};

describe.each(['America/Toronto', 'America/Vancouver', 'Asia/Tokyo'])('on a phone in %s', zone => {
  setDeviceTimeZone(zone);

  test.each<
    [
      string,
      (FlightNews & Outdated) | undefined,
      TripStatus | undefined,
      FlightStatus | undefined,
      string,
    ]
  >([
    ['nobody', undefined, undefined, undefined, '11:10-12:30'],
    ['an empty trip status', undefined, { operationDetails: null }, undefined, '11:10-12:30'],
    ['the trip status, on time', undefined, makeStatus(LegStatus.Normal), OnTime, '11:10-12:30'],
    [
      'the trip status, late',
      undefined,
      makeStatus(LegStatus.Normal, late),
      Delayed,
      '11:40-13:00',
    ],
    [
      'the trip status, in the air',
      undefined,
      makeStatus(LegStatus.Closed, { ...late, airborneTime: at('11:45') }),
      Departed,
      '11:45-13:00',
    ],
    [
      'the trip status, landed',
      undefined,
      makeStatus(LegStatus.Closed, landed),
      Arrived,
      '11:45-13:05',
    ],
    [
      'the trip status, cancelled',
      undefined,
      makeStatus(LegStatus.Canceled, late),
      Cancelled,
      '11:40-13:00',
    ],
    [
      'the live feed',
      makeNews('Early', 'Early', {
        estimatedDepartureTime: at('11:00'),
        estimatedArrivalTime: at('12:20'),
      }),
      makeStatus(LegStatus.Normal, late),
      Early,
      '11:00-12:20',
    ],
    [
      'the live feed, but no times',
      makeNews('Delayed'),
      makeStatus(LegStatus.Normal, late),
      Delayed,
      '11:40-13:00',
    ],
    [
      'the live feed, but only when it should leave',
      makeNews('On Time', 'On Time', { scheduledDepartureTime: at('11:20') }),
      undefined,
      OnTime,
      '11:20-12:30',
    ],
    [
      'the live feed some time ago',
      { ...outLate, isOutdated: true },
      makeStatus(LegStatus.Normal),
      OnTime,
      '11:10-12:30',
    ],
  ])('a flight as told by %s', (_who, liveFlight, tripStatus, status, times) => {
    const flight = describeFlight([makeLeg(getLegNews(liveFlight, tripStatus))]);
    expect(flight.status).toBe(status);
    expect(flight.legs[0]?.flightStatus).toBe(status ?? null);
    expect(`${flight.times.departure.slice(11, 16)}-${flight.times.arrival.slice(11, 16)}`).toBe(
      times,
    );
  });
});

const outLanded = makeNews('Departed', 'Arrived', {
  takeOffTime: at('11:12'),
  touchGroundTime: at('12:25'),
});
const onwardLate = makeNews('Delayed', 'Delayed', {
  estimatedDepartureTime: at('14:15'),
  estimatedArrivalTime: at('18:15'),
});
const onwardInTheAir = makeNews('Departed', 'On Time', {
  takeOffTime: at('13:20'),
  estimatedArrivalTime: at('17:20'),
});

test.each<
  [
    string,
    first: FlightNews | undefined,
    second: FlightNews | undefined,
    whole: FlightNews | undefined,
    FlightStatus | undefined,
    string,
  ]
>([
  ['has landed at its stop', outLanded, makeNews('On Time'), undefined, SeeDetails, '11:12-17:15'],
  ['is on its last leg', outLanded, onwardInTheAir, undefined, Departed, '11:12-17:20'],
  ['is late on both legs', outLate, onwardLate, undefined, Delayed, '12:00-18:15'],
  ['tells only of its first leg', outLate, undefined, undefined, Delayed, '12:00-17:15'],
  ['tells only of its last leg', undefined, onwardLate, undefined, Delayed, '11:10-18:15'],
  ['tells nothing', undefined, undefined, undefined, undefined, '11:10-17:15'],
  ['has news of its own', outLate, outLate, onwardInTheAir, Departed, '13:20-17:20'],
])('a flight with a stop that %s', (_which, first, second, whole, status, times) => {
  const flight = describeFlight([makeLeg(first), makeSecondLeg(second)], whole);
  expect(flight).toMatchObject({ origin: 'YYZ', destination: 'YYT' });
  expect(flight.status).toBe(status);
  expect(`${flight.times.departure.slice(11, 16)}-${flight.times.arrival.slice(11, 16)}`).toBe(
    times,
  );
});

test('the duration counts from clock to clock', () => {
  const { duration } = describeFlight([makeLeg(), makeSecondLeg()]);
  expect(duration).toMatchObject({ hours: 4, minutes: 35 });
  const withoutTimes = { ...makeLeg(), designator: {} };
  expect(() => describeFlight([withoutTimes])).toThrow('malformed');
});

test('a flight is found in the feed by number, day and leg, however the feed writes them', () => {
  const item: FlightInformationItem = {
    ...makeNews('On Time'),
    flightNumber: 'QB 330',
    flightDate: '2030-03-05',
    departureStation: 'YYZ',
    arrivalStation: 'YUL',
  };
  const onward = {
    ...item,
    flightNumber: 'QBX330',
    departureStation: 'YUL',
    arrivalStation: 'YYT',
  };
  const find = indexFlights([
    { ...item, flightDate: '' },
    item,
    onward,
    { ...item, flightDate: '2030-03-06' },
  ]);
  expect(find(segment, makeLeg().designator)).toBe(item);
  expect(find(segment, makeSecondLeg().designator)).toBe(onward);
  expect(find(segment, { ...makeLeg().designator, destination: 'YYT' })).toBeUndefined();
});
