import { LegStatus } from '@/graphql';
import { FlightStatus } from '@/model/enumerations';
import type { LegOperation } from '@/model/records';

import { makeSegment, makeTimeZone } from '../../../tests/support/bookings';
import { makeLegOperation } from '../../../tests/support/flightUpdates';
import { resolveLegUpdate } from '../flights/legUpdate';
import { resolveFlightStatus } from './flightStatus';
import { getStatusFromLegs } from './legStatus';

const { Arrived, Cancelled, Completed, Delayed, Departed, Early, OnTime, Rebooked, SeeDetails } =
  FlightStatus;

const at = (time: string) => `2030-05-02T${time}:00`;
const makeLeg = (status: LegStatus | undefined, times: Partial<LegOperation> = {}) =>
  makeLegOperation({
    status,
    scheduledDepartureTime: at('08:00'),
    scheduledArrivalTime: at('09:10'),
    ...times,
  });
const leavesAt = (time: string) => ({ estimatedDepartureTime: at(time) });
const landsAt = (time: string) => ({ estimatedArrivalTime: at(time) });
const { Normal, Closed, ClosedPending, Canceled, Suspended, Mishap } = LegStatus;

const departure = new Date('2030-05-02T12:00:00Z');
const arrival = new Date('2030-05-02T13:10:00Z');
const before = '2030-05-02T11:00:00Z';
const inTheAir = '2030-05-02T12:30:00Z';
const after = '2030-05-02T14:00:00Z';

test.each([
  ['planned', before, [makeLeg(Normal)], OnTime],
  ['10 minutes late', before, [makeLeg(Normal, leavesAt('08:10'))], OnTime],
  ['11 minutes late', before, [makeLeg(Closed, leavesAt('08:11'))], Delayed],
  ['late and about to close', before, [makeLeg(ClosedPending, leavesAt('08:11'))], Delayed],
  ['landing late', before, [makeLeg(Normal, landsAt('09:30'))], Delayed],
  ['in the air', inTheAir, [makeLeg(Normal)], undefined],
  ['landed', after, [makeLeg(Normal), makeLeg(Suspended)], Completed],
  ['suspended', before, [makeLeg(Suspended)], undefined],
  ['half cancelled', before, [makeLeg(Mishap), makeLeg(Canceled)], Cancelled],
  ['half stranded', before, [makeLeg(Normal), makeLeg(Mishap)], undefined],
  ['of unknown status', before, [makeLeg(undefined)], OnTime],
  ['without known legs', before, [], OnTime],
])('the status from the legs of a trip that is %s at %s', (_which, now, legs, expected) => {
  expect(getStatusFromLegs(legs, departure, arrival, new Date(now))).toBe(expected);
});

describe('the status shown for a trip', () => {
  const toronto = makeTimeZone(-240);
  const route = {
    departure: '2030-05-02T08:00:00',
    arrival: '2030-05-02T09:10:00',
    originTimeZone: toronto,
    destinationTimeZone: toronto,
  };
  const makeUpdate = (leg: LegStatus, now: string, statuses: readonly FlightStatus[]) => {
    const [departureStatus, arrivalStatus = departureStatus] = statuses;
    const update = resolveLegUpdate(undefined, { ...makeLeg(leg), receivedAt: Date.parse(now) });
    return { ...update, departureStatus, arrivalStatus, segment: makeSegment() };
  };

  test.each([
    // first flight, last flight, leg, now, shown, underlying
    ['contradicts the legs', [OnTime], [OnTime], Canceled, before, OnTime, OnTime],
    ['has no status', [], [], Canceled, before, Cancelled, Cancelled],
    ['has no status, and a leg is stranded', [], [], Mishap, before, undefined, undefined],
    [
      'reports the arrival',
      [Departed, Arrived],
      [Departed, Arrived],
      Normal,
      before,
      Completed,
      Completed,
    ],
    ['reports the departure', [Departed], [Departed], Normal, inTheAir, Departed, undefined],
    ['reports an early departure', [Early], [Early], Normal, before, Early, OnTime],
    [
      'is replaced by "rebooked", and the trip is over',
      [Rebooked],
      [Rebooked],
      Normal,
      after,
      Completed,
      Completed,
    ],
    ['is replaced by "rebooked"', [Rebooked], [Rebooked], Normal, before, Rebooked, OnTime],
    [
      'has a different status for each flight',
      [OnTime],
      [Delayed],
      Normal,
      before,
      SeeDetails,
      OnTime,
    ],
  ] as const)('when the live feed %s', (_what, first, last, leg, now, status, underlying) => {
    const legs = [makeUpdate(leg, now, first), makeUpdate(leg, now, last)];
    expect(resolveFlightStatus(route, legs)).toEqual({ status, underlyingStatus: underlying });
  });

  const early = leavesAt('07:30');
  test.each([
    ['is shown as early', [early], undefined, Early],
    ['is still shown as rebooked', [early], Rebooked, Rebooked],
    ['after another one is not shown as on time', [{}, early], undefined, SeeDetails],
  ])(
    'a flight that leaves early %s, but counts as on time for check-in',
    (_what, flights, departureStatus, status) => {
      const legs = flights.map(times => {
        const operation = { ...makeLeg(Normal, times), receivedAt: Date.parse(before) };
        return {
          ...resolveLegUpdate(undefined, operation),
          departureStatus,
          segment: makeSegment(),
        };
      });
      expect(resolveFlightStatus(route, legs)).toEqual({ status, underlyingStatus: OnTime });
    },
  );
});
