/*
 * Checks both summaries of check-in against the same flights, which are built from lift statuses
 * alone.
 */
import { makePassengerSegment } from '../../../tests/support/bookings';
import { LiftStatus } from '../enumerations/flights';
import { areAllPassengersCheckedIn, isAnyPassengerCheckedIn } from './checkInStatus';

const { CheckedIn, Boarded, Default, NoShow } = LiftStatus;

// Each inner list is one flight. A flight without passengers is not fully checked in, whereas no
// flights at all give true for all passengers and false for at least one.
test.each([
  [[[CheckedIn, Boarded], [CheckedIn]], true, true],
  [[[CheckedIn, Default]], false, true],
  [[[CheckedIn], []], false, true],
  [[[Default, NoShow]], false, false],
  [[], true, false],
])('with the lift statuses %j, all passengers are checked in: %s, at least one: %s', (...row) => {
  const [liftStatuses, all, some] = row;
  const flights = liftStatuses.map(statuses => ({
    passengerSegment: statuses.map(liftStatus => makePassengerSegment({ liftStatus })),
  }));
  expect(areAllPassengersCheckedIn(flights)).toBe(all);
  expect(isAnyPassengerCheckedIn(flights)).toBe(some);
});
