/*
 * Tests how passengers get lost seats back, and how a choice made on another device is merged with
 * the traveller's own. Each case sets an earlier state against the present booking, both built by
 * `sitOn`.
 */
import { makeSeatSelection } from '../../../tests/support/seats';
import { hasLostSeat, keepSeatsChangedElsewhere, restoreEarlierSeats } from './lostSeats';
import type { SeatSelection } from './seatSelection';
import { updateSelectedSeats } from './selectSeat';

type Seats = (string | undefined)[];

/**
 * The place in the list identifies the passenger, and undefined stands for one without a seat.
 */
const sitOn = (seats: Seats) =>
  makeSeatSelection({ travellers: seats.map(seat => ({ seat, bought: 5 })) });

// In the third case, the first passenger reclaims 1A from the second, who reclaims 2A from the
// third. The third had no seat before, so they end without one.
test.each<[string, (string | undefined)[], (string | undefined)[]]>([
  ['it is still free', [undefined, '5A', undefined], ['1A', '5A', undefined]],
  ['a companion has taken it', [undefined, '1A', '4A'], ['1A', '2A', '4A']],
  [
    "a companion has taken it, and a third passenger has the companion's seat",
    [undefined, '1A', '2A'],
    ['1A', '2A', undefined],
  ],
])('a passenger returns to their lost seat when %s', (_which, inState, expected) => {
  const { records } = sitOn(['1A', '2A', undefined]);
  const earlier = restoreEarlierSeats(sitOn(inState).booking, records, 'inStateUnitKey');
  expect(earlier.F?.map(({ selectedUnitKey }) => selectedUnitKey)).toEqual(expected);
});

// The second passenger's selection still equals their earlier seat, 2A, so it follows the booking
// to 4A.
test('a passenger whose seat the traveller has not changed keeps the one chosen on another device', () => {
  const chosen: SeatSelection = updateSelectedSeats(sitOn(['1A', '2A']), '3A');
  const records = keepSeatsChangedElsewhere(sitOn(['1A', '4A']).booking, chosen.records);
  expect(records.F?.map(({ selectedUnitKey }) => selectedUnitKey)).toEqual(['3A', '4A']);
});

test.each<[string, Seats, boolean]>([
  ['was exchanged', ['3A', undefined], false],
  ['is gone, and the passenger has no other seat', [undefined, undefined], true],
])('whether a saved seat counts as lost if it %s', (_what, inState, isLost) => {
  expect(hasLostSeat(sitOn(inState).booking, sitOn(['1A', undefined]).booking)).toBe(isLost);
});
