import { makeSeatSelection } from '../../../tests/support/seats';
import { restoreEarlierSeats, hasLostSeat, keepSeatsChangedElsewhere } from './lostSeats';
import type { SeatSelection } from './seatSelection';
import { updateSelectedSeats } from './selectSeat';

type Seats = (string | undefined)[];

const sitOn = (seats: Seats) =>
  makeSeatSelection({ travellers: seats.map(seat => ({ seat, bought: 5 })) });

test.each<[string, (string | undefined)[], (string | undefined)[]]>([
  ['is free still', [undefined, '5A', undefined], ['1A', '5A', undefined]],
  ['a companion has by now', [undefined, '1A', '4A'], ['1A', '2A', '4A']],
  ['leads to another', [undefined, '1A', '2A'], ['1A', '2A', undefined]],
])('a lost seat that %s', (_which, inState, expected) => {
  const { records } = sitOn(['1A', '2A', undefined]);
  const earlier = restoreEarlierSeats(sitOn(inState).booking, records, 'inStateUnitKey');
  expect(earlier.F?.map(({ selectedUnitKey }) => selectedUnitKey)).toEqual(expected);
});

test('whom the traveller has not touched stays where somebody else has seated them', () => {
  const chosen: SeatSelection = updateSelectedSeats(sitOn(['1A', '2A']), '3A');
  const records = keepSeatsChangedElsewhere(sitOn(['1A', '4A']).booking, chosen.records);
  expect(records.F?.map(({ selectedUnitKey }) => selectedUnitKey)).toEqual(['3A', '4A']);
});

test.each<[string, Seats, boolean]>([
  ['exchanged', ['3A', undefined], false],
  ['lost', [undefined, undefined], true],
])('a saved seat that was %s', (_what, inState, isLost) => {
  expect(hasLostSeat(sitOn(inState).booking, sitOn(['1A', undefined]).booking)).toBe(isLost);
});
