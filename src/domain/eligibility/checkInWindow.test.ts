import { FlightStatus, LiftStatus } from '@/model/enumerations';

import {
  makeJourney,
  makePassengerSegment,
  makeSegment,
  makeTrip,
} from '../../../tests/support/bookings';
import { makeBusinessRules } from '../../../tests/support/businessRules';
import { getCheckinEnabled, getIsBookingAvailableForCheckin } from './checkInWindow';

const { CheckedIn, Boarded, Default } = LiftStatus;
const { OnTime, Delayed, Cancelled, Early, Rebooked, OtherAirline } = FlightStatus;

const passengers = (...statuses: LiftStatus[]) =>
  statuses.map(liftStatus => makePassengerSegment({ liftStatus }));

const settings = {
  checkedInOpenOffset: '2.00:00:00',
  checkedInCloseOffset: '01:00:00',
  restrictedSsrCodes: [],
};

test.each([
  // now, flight status, passenger statuses, settings, whether check-in is available
  ['2030-05-01T11:59:59Z', OnTime, [Default], undefined, false],
  ['2030-05-01T12:00:00Z', OnTime, [Default], undefined, true],
  ['2030-05-02T11:58:59Z', OnTime, [Default], undefined, true],
  ['2030-05-02T11:59:30Z', OnTime, [Default], undefined, false],
  ['2030-04-30T12:00:00Z', OnTime, [Default], settings, true],
  ['2030-05-02T11:00:00Z', OnTime, [Default], settings, false],
  ['2030-05-02T09:00:00Z', Delayed, [CheckedIn, Default], undefined, true],
  ['2030-05-02T09:00:00Z', Delayed, [CheckedIn, Boarded], undefined, false],
  ['2030-05-02T09:00:00Z', Early, [Default], undefined, false],
  ['2030-05-02T09:00:00Z', undefined, [Default], undefined, false],
])(
  'at %s, with flight status %s, passenger statuses %j and settings %j, check-in for a flight at noon is available: %s',
  (...row) => {
    const [now, status, liftStatuses, knownSettings, expected] = row;
    const segment = makeSegment({ passengerSegment: passengers(...liftStatuses) });
    const trip = makeTrip({ journey: makeJourney({ segments: [segment] }) });
    expect(getIsBookingAvailableForCheckin(trip, status, knownSettings, new Date(now))).toBe(
      expected,
    );
  },
);

test.each([
  [OnTime, { isCodeShare: true, isQBTicketed: false, firstFlightIsQB: false }, false],
  [OnTime, { isInterline: true, isQBTicketed: false, firstFlightIsQB: true }, true],
  [OnTime, { isCodeShare: true, isQBTicketed: true, firstFlightIsQB: false }, true],
  [Rebooked, {}, true],
  [Cancelled, {}, false],
  [OtherAirline, {}, false],
])(
  'with flight status %s and rules %j, this airline handles the check-in: %s',
  (status, parts, expected) => {
    const [rules] = makeBusinessRules([parts]).result.accessRules.journeys;
    expect(getCheckinEnabled(status, rules)).toBe(expected);
  },
);
