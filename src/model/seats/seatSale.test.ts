/*
 * Tests the steps around selling seats: planning what to delete and sell, correcting fees after
 * the sale, and dropping seats that would cost something. The cases build a booking and its
 * records from one traveller on flight F. In these cases `bought` is the price of the new seat,
 * while `paid` and `due` tell whether the saved seat's price has been settled.
 */
import { makeSeatSelection, type SeatTraveller } from '../../../tests/support/seats';
import { ChargeType } from '../enumerations/charges';
import type { SeatRecords } from '../records/seatSelection';
import { getPassengerSeatsFromBooking } from './seatRecords';
import { dropUnpaidSeats, getSeatFeeOverrides, planSeatSale } from './seatSale';

/**
 * Assigns seats by the passengers' position. A passenger without an entry ends up with no seat.
 * The committed seat and the costs stay as they were.
 */
const choose = (records: SeatRecords, ...seats: (string | undefined)[]): SeatRecords => ({
  F: (records.F ?? []).map((record, place) => ({ ...record, selectedUnitKey: seats[place] })),
});

const moved = { seat: '1A', bought: 5, savedSeat: '2A' };

// A saved seat is waived only if its saved cost is 0. With 25 still due it is sold again, although
// nothing has been paid for it. The last case deletes nothing, because the booking holds no seat.
test.each<[string, SeatTraveller, string | undefined, Record<string, string>]>([
  ['a first seat', {}, '2A', { toSell: '2A' }],
  ["the seat in the session's booking", { seat: '1A', bought: 5 }, '1A', {}],
  ['no seat', { seat: '1A', bought: 5 }, undefined, { toDelete: '1A' }],
  ['another seat than the assigned one', { seat: '1A' }, '2A', { toDelete: '1A', toSell: '2A' }],
  [
    'the saved seat, which was paid for',
    { ...moved, paid: 25 },
    '2A',
    { toDelete: '1A', toSell: '2A' },
  ],
  [
    'the saved seat, which was free',
    { ...moved, paid: 0 },
    '2A',
    { toDelete: '1A', toWaive: '2A' },
  ],
  [
    'the saved seat, which is still due',
    { ...moved, due: 25 },
    '2A',
    { toDelete: '1A', toSell: '2A' },
  ],
  ['the saved seat, which was free and is lost', { savedSeat: '2A' }, '2A', { toWaive: '2A' }],
])(
  'which seats are deleted and sold when a passenger chooses %s',
  (_what, traveller, chosen, expected) => {
    const { booking, records } = makeSeatSelection({ travellers: [traveller] });
    // Reduces the plan to the lists that name P-1. `journeyKey` is no object and empty lists lack
    // the key, so both drop out. A plan without changes becomes an empty object.
    const plan = planSeatSale(booking, choose(records, chosen)).map(sale =>
      Object.entries(sale).flatMap(([list, seats]) =>
        typeof seats === 'object' && 'P-1' in seats ? [[list, seats['P-1']]] : [],
      ),
    );
    expect(Object.fromEntries(plan.flat())).toEqual(expected);
  },
);

// A new seat is compared with what was paid: 10 - 25 is negative, so the fee becomes 25, while 40
// - 25 needs no correction. A saved seat is compared with its saved cost and corrected if it
// differs either way, even while it is still due.
test.each<[string, SeatTraveller, number[]]>([
  ['a more expensive seat', { seat: '2A', bought: 40, savedSeat: '1A', paid: 25 }, []],
  ['a cheaper seat', { seat: '2A', bought: 10, savedSeat: '1A', paid: 25 }, [25]],
  ['an included seat', { seat: '2A', bought: 0, savedSeat: '1A', paid: 25 }, [25]],
  [
    'the saved seat, which is more expensive now',
    { seat: '1A', bought: 40, savedSeat: '1A', paid: 25 },
    [25],
  ],
  [
    'the saved seat, at the same price as before',
    { seat: '1A', bought: 25, savedSeat: '1A', paid: 25 },
    [],
  ],
  [
    'a cheaper seat than the saved one, which is still due',
    { seat: '2A', bought: 10, savedSeat: '1A', due: 25 },
    [],
  ],
  [
    'the saved seat, which is still due and more expensive now',
    { seat: '1A', bought: 40, savedSeat: '1A', due: 25 },
    [25],
  ],
  ['a seat in place of a free one', { seat: '2A', bought: 10, savedSeat: '1A', paid: 0 }, []],
])('whether the fee is corrected after a passenger has taken %s', (_what, traveller, expected) => {
  const amounts = getSeatFeeOverrides(makeSeatSelection({ travellers: [traveller] }));
  expect(amounts.map(({ amount }) => amount)).toEqual(expected);
});

// Only a positive difference to the paid amount counts: 40 - 25 = 15 gives the seat up, 25 - 25 =
// 0 keeps it. Without a committed seat, the passenger ends up with none.
test.each<[string, SeatTraveller, string | undefined]>([
  [
    'a more expensive seat is given up for the saved one',
    { seat: '2A', bought: 40, savedSeat: '1A', paid: 25 },
    '1A',
  ],
  [
    'a seat as expensive as the saved one is kept',
    { seat: '2A', bought: 25, savedSeat: '1A', paid: 25 },
    '2A',
  ],
  ['a first seat is given up', { seat: '2A', bought: 5 }, undefined],
  ['a free seat is kept', { seat: '2A', bought: 0 }, '2A'],
])('when new seats that cost something are dropped, %s', (_what, traveller, expected) => {
  const { booking, records } = makeSeatSelection({ travellers: [traveller] });
  expect(dropUnpaidSeats(booking, records).F?.[0]?.selectedUnitKey).toBe(expected);
});

test('the corrected fee is what was paid, less discounts and without tax', () => {
  const travellers = [{ seat: '2A', bought: 10, savedSeat: '1A', paid: 30 }];
  const selection = makeSeatSelection({ travellers });
  selection.settledBooking.passengers[0]?.fees[0]?.serviceCharges.push(
    { type: ChargeType.PromotionDiscount, amount: 5 },
    { type: ChargeType.Tax, amount: 3 },
    { type: ChargeType.IncludedTax, amount: 2 },
  );
  // The records must be built again, because their costs were summed before the charges were
  // added. The corrected fee is then 30 - 5 = 25.
  const records = getPassengerSeatsFromBooking({ ...selection, passengerKeys: ['P-1'] });
  expect(getSeatFeeOverrides({ ...selection, records })).toMatchObject([{ amount: 25 }]);
});
