import { LegStatus, type TripOperationTimes } from '@/graphql';
import { FlightStatus } from '@/model/enumerations';
import { phone } from '@/platform/phone.web';

import { resolveFlightStatus } from './flightStatus';
import { getStatusFromLegs } from './legStatus';

const { Arrived, Cancelled, Completed, Delayed, Departed, Early, OnTime, Rebooked, SeeDetails } =
  FlightStatus;

const scheduledTimes: TripOperationTimes = {
  departureTimes: { scheduled: '2030-05-02T08:00:00', estimated: null },
  airborneTime: null,
  scheduledArrivalTime: '2030-05-02T09:10:00',
  touchDownTimes: { estimated: null, actual: null },
};

const makeLeg = (status: LegStatus | null, times: Partial<TripOperationTimes> = {}) => ({
  legKey: 'leg',
  status: {
    operationDetails: {
      status,
      equipmentType: null,
      tripOperationTimes: { ...scheduledTimes, ...times },
    },
  },
});

const leavesAt = (estimated: string) => ({
  departureTimes: { scheduled: '2030-05-02T08:00:00', estimated: `2030-05-02T${estimated}` },
});
const landsAt = (estimated: string) => ({
  touchDownTimes: { estimated: `2030-05-02T${estimated}`, actual: null },
});
const { Normal, Closed, Canceled, Suspended, Mishap } = LegStatus;

const departure = new Date('2030-05-02T12:00:00Z');
const arrival = new Date('2030-05-02T13:10:00Z');
const before = '2030-05-02T11:00:00Z';
const inTheAir = '2030-05-02T12:30:00Z';
const after = '2030-05-02T14:00:00Z';

test.each([
  ['planned', before, [makeLeg(Normal)], OnTime],
  ['10 minutes late', before, [makeLeg(Normal, leavesAt('08:10:00'))], OnTime],
  ['11 minutes late', before, [makeLeg(Closed, leavesAt('08:11:00'))], Delayed],
  ['landing late', before, [makeLeg(Normal, landsAt('09:30:00'))], Delayed],
  ['in the air', inTheAir, [makeLeg(Normal)], undefined],
  ['landed', after, [makeLeg(Normal), makeLeg(Suspended)], Completed],
  ['suspended', before, [makeLeg(Suspended)], undefined],
  ['half cancelled', before, [makeLeg(Mishap), makeLeg(Canceled)], Cancelled],
  ['half stranded', before, [makeLeg(Normal), makeLeg(Mishap)], undefined],
  ['of no known status', before, [makeLeg(null)], OnTime],
  ['of no known legs', before, [], OnTime],
])('the legs of a trip that is %s at %s', (_which, now, legs, expected) => {
  expect(getStatusFromLegs(legs, departure, arrival, new Date(now))).toBe(expected);
});

describe('a trip to be shown', () => {
  afterEach(() => (phone.clockAheadMs = 0));

  const toronto = { timeZoneCode: 'ET', standardVariation: -240, timeZoneVariations: [] };
  const route = {
    departure: '2030-05-02T08:00:00',
    arrival: '2030-05-02T09:10:00',
    originTimeZone: toronto,
    destinationTimeZone: toronto,
  };
  const makeFlight = (departureStatus?: FlightStatus, arrivalStatus = departureStatus) => ({
    departureStation: 'YYZ',
    arrivalStation: 'YUL',
    departureStatus,
    arrivalStatus,
  });

  test.each([
    // first flight, last flight, leg, now, shown, underlying
    ['outweighs the legs', [OnTime], [OnTime], Canceled, before, OnTime, OnTime],
    ['says nothing', [], [], Canceled, before, Cancelled, Cancelled],
    [
      'has seen it land',
      [Departed, Arrived],
      [Departed, Arrived],
      Normal,
      before,
      Completed,
      Completed,
    ],
    ['has seen it leave', [Departed], [Departed], Normal, inTheAir, Departed, undefined],
    ['announces it early', [Early], [Early], Normal, before, Early, OnTime],
    ['is behind the legs', [Rebooked], [Rebooked], Normal, after, Completed, Completed],
    ['is outweighed by a rule', [Rebooked], [Rebooked], Normal, before, Rebooked, OnTime],
    ['tells its flights apart', [OnTime], [Delayed], Normal, before, SeeDetails, OnTime],
  ] as const)('when the live service %s', (_what, first, last, leg, now, status, underlying) => {
    phone.clockAheadMs = Date.parse(now) - Date.now();
    expect(
      resolveFlightStatus(route, [makeLeg(leg)], makeFlight(...first), makeFlight(...last)),
    ).toEqual({ status, underlyingStatus: underlying });
  });

  test.each([
    ['the airline itself has cancelled it', Canceled, before, Cancelled],
    ['it is in the air, where the airline itself tells nothing', Normal, inTheAir, OnTime],
  ] as const)('when the live service told long ago that it is on time, and %s', (...given) => {
    const [, leg, now, status] = given;
    phone.clockAheadMs = Date.parse(now) - Date.now();
    const outdated = { ...makeFlight(OnTime), isOutdated: true };
    expect(resolveFlightStatus(route, [makeLeg(leg)], outdated, outdated).status).toBe(status);
  });
});
