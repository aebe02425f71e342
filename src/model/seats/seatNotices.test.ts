/*
 * Tests which notice a passenger gets when they cannot choose a seat, when a flight counts as
 * full, and when the day of departure begins. Most cases vary the availability of seat 1A, which
 * decides whether anything but the exit-row seat 9A is left.
 */
import { makeTimeZone } from '../../../tests/support/bookings';
import {
  EXIT_ROW,
  makeSeatMapUnit,
  makeSeatSelection,
  type SeatTraveller,
} from '../../../tests/support/seats';
import { SeatAvailability } from '../enumerations/seats';
import { findSeatNotice, isDayOfDeparture, isFlightFull } from './seatNotices';
import { convertSeatMapToSeatRows, isAnySeatOpen } from './seatRows';
import { getCurrentSegment } from './seatSelection';
import { selectSeat } from './selectSeat';

const { Open, Reserved, ReservedForPnr } = SeatAvailability;

/** A seat in an exit row, and another seat. */
const makeUnits = (availability: SeatAvailability) => [
  makeSeatMapUnit({ designator: '1A', availability }),
  makeSeatMapUnit({ designator: '9A', properties: EXIT_ROW }),
];

// A child who already has a seat, booked or saved, gets no notice, because `findSeatNotice` warns
// just those children who still need one.
test.each<[string, SeatTraveller, string | undefined]>([
  ['an adult', {}, undefined],
  ['a child', { typeCode: 'CHD' }, 'exitRowsRemainingChild'],
  ['an adult with an infant', { hasInfant: true }, 'exitRowsRemainingChild'],
  ['a child with a seat', { typeCode: 'CHD', seat: '2A', bought: 5 }, undefined],
  ['a child with a saved seat', { typeCode: 'CHD', savedSeat: '2A' }, undefined],
  ['a passenger barred from exit rows', { ssrs: ['LANG'] }, 'exitRowsRemainingSsr'],
  ['a passenger whose seat the airline assigns', { ssrs: ['WCHR'] }, 'passengerSsr'],
])('if only exit-row seats are left, the notice for %s is %s', (_passenger, traveller, notice) => {
  const travellers = [traveller, { seat: '1A', savedSeat: '1A' }];
  // P-1 is choosing alone, so the companion's 1A is not on offer and 9A is the only seat left.
  const passengerKeys = ['P-1'];
  // The seat of a companion who is not choosing is not available.
  const full = makeSeatSelection({ travellers, passengerKeys, units: makeUnits(ReservedForPnr) });
  expect(findSeatNotice(full)).toBe(notice);
  // Without a seat map there is no notice at all, not even for a passenger whose seat the airline
  // assigns.
  expect(findSeatNotice({ ...full, seatMaps: [] })).toBeUndefined();

  const noneLeft = [makeSeatMapUnit({ designator: '1A', availability: Reserved })];
  // Neither map may cause an exit-row notice. In the first, 1A is open too. In the second the list
  // is empty, and `every` is true for an empty list, so `findSeatNotice` has to check the length
  // first. The restriction notice does not depend on the seats left, so it remains.
  for (const units of [makeUnits(Open), noneLeft]) {
    const selection = makeSeatSelection({ travellers: [traveller], units });
    expect(findSeatNotice(selection)).toBe(notice === 'passengerSsr' ? notice : undefined);
  }
});

test('the last exit-row seats are unavailable only to the passenger who is barred from them', () => {
  const selection = makeSeatSelection({
    travellers: [{ ssrs: ['LANG'] }, {}],
    units: makeUnits(Reserved),
  });
  // A refused seat gives back the same selection with no other defined field.
  expect(selectSeat(selection, '9A')).toEqual({ selection });
  expect(isAnySeatOpen(convertSeatMapToSeatRows(selection))).toBe(false);
  const companion = { ...selection, passengerKey: 'P-2' };
  expect(isAnySeatOpen(convertSeatMapToSeatRows(companion))).toBe(true);
});

// A passenger's saved seat is listed as available to them, so for them a full flight has one
// available seat, not 0. The third case lists only 1A and is full; the fourth lists two seats and
// is not.
test.each<[string, SeatTraveller, SeatAvailability[], boolean]>([
  ['no seat is left', {}, [Reserved, Reserved], true],
  ['one seat is left', {}, [Reserved, Open], false],
  [
    'only their own seat is left',
    { seat: '1A', savedSeat: '1A' },
    [ReservedForPnr, Reserved],
    true,
  ],
  ['another seat is left', { seat: '1A', savedSeat: '1A' }, [ReservedForPnr, Open], false],
])('whether the flight is full for a passenger when %s', (_case, traveller, seats, expected) => {
  const units = seats.map((availability, index) =>
    makeSeatMapUnit({ designator: `${index + 1}A`, availability }),
  );
  const selection = makeSeatSelection({ travellers: [traveller], units });
  expect(isFlightFull(selection)).toBe(expected);
  expect(isFlightFull({ ...selection, seatMaps: [] })).toBe(false);
});

// At 240 minutes behind UTC, 2 May runs from 04:00Z to 03:59Z on 3 May. The cases lie on both
// edges of that day, and the first and last would fail if the day were taken in UTC.
test.each([
  ['2030-05-02T03:59Z', false],
  ['2030-05-02T04:00Z', true],
  ['2030-05-03T03:59Z', true],
])('at %s it is the day of departure in Toronto: %s', (now, expected) => {
  // No travellers are needed, because only the segment's departure is read.
  const segment = getCurrentSegment(makeSeatSelection({ travellers: [] }));
  const toronto = makeTimeZone(-240);
  expect(isDayOfDeparture(segment, toronto, new Date(now))).toBe(expected);
});
