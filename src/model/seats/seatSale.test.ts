import { makeSeatSelection, type SeatTraveller } from '../../../tests/support/seats';
import { ChargeType } from '../enumerations/charges';
import type { SeatRecords } from '../records/seatSelection';
import { getPassengerSeatsFromBooking } from './seatRecords';
import { getSeatFeeOverrides, dropUnpaidSeats, planSeatSale } from './seatSale';

const choose = (records: SeatRecords, ...seats: (string | undefined)[]): SeatRecords => ({
  F: (records.F ?? []).map((record, place) => ({ ...record, selectedUnitKey: seats[place] })),
});

const moved = { seat: '1A', bought: 5, savedSeat: '2A' };

test.each<[string, SeatTraveller, string | undefined, Record<string, string>]>([
  ['a first seat', {}, '2A', { toSell: '2A' }],
  ['the seat that is in state', { seat: '1A', bought: 5 }, '1A', {}],
  ['no seat', { seat: '1A', bought: 5 }, undefined, { toDelete: '1A' }],
  ['another than the assigned one', { seat: '1A' }, '2A', { toDelete: '1A', toSell: '2A' }],
  [
    'the saved one, which was paid for',
    { ...moved, paid: 25 },
    '2A',
    { toDelete: '1A', toSell: '2A' },
  ],
  ['the saved one, which was free', { ...moved, paid: 0 }, '2A', { toDelete: '1A', toWaive: '2A' }],
  [
    'the saved one, which is still due',
    { ...moved, due: 25 },
    '2A',
    { toDelete: '1A', toSell: '2A' },
  ],
  ['the saved one, which was free and is lost', { savedSeat: '2A' }, '2A', { toWaive: '2A' }],
])('whoever chooses %s', (_what, traveller, chosen, expected) => {
  const { booking, records } = makeSeatSelection({ travellers: [traveller] });
  const plan = planSeatSale(booking, choose(records, chosen)).map(sale =>
    Object.entries(sale).flatMap(([list, seats]) =>
      typeof seats === 'object' && 'P-1' in seats ? [[list, seats['P-1']]] : [],
    ),
  );
  expect(Object.fromEntries(plan.flat())).toEqual(expected);
});

test.each<[string, SeatTraveller, number[]]>([
  ['a dearer one', { seat: '2A', bought: 40, savedSeat: '1A', paid: 25 }, []],
  ['a cheaper one', { seat: '2A', bought: 10, savedSeat: '1A', paid: 25 }, [25]],
  ['an included one', { seat: '2A', bought: 0, savedSeat: '1A', paid: 25 }, [25]],
  ['the saved one, now dearer', { seat: '1A', bought: 40, savedSeat: '1A', paid: 25 }, [25]],
  ['the saved one, as dear as before', { seat: '1A', bought: 25, savedSeat: '1A', paid: 25 }, []],
  [
    'one after a dearer one that is still due',
    { seat: '2A', bought: 10, savedSeat: '1A', due: 25 },
    [],
  ],
  [
    'the saved one, still due, now dearer',
    { seat: '1A', bought: 40, savedSeat: '1A', due: 25 },
    [25],
  ],
  ['one after a free one', { seat: '2A', bought: 10, savedSeat: '1A', paid: 0 }, []],
])('the fee is set for whoever has taken %s', (_what, traveller, expected) => {
  const amounts = getSeatFeeOverrides(makeSeatSelection({ travellers: [traveller] }));
  expect(amounts.map(({ amount }) => amount)).toEqual(expected);
});

test.each<[string, SeatTraveller, string | undefined]>([
  [
    'a dearer one goes back to the saved one',
    { seat: '2A', bought: 40, savedSeat: '1A', paid: 25 },
    '1A',
  ],
  [
    'one as dear as the saved one stays',
    { seat: '2A', bought: 25, savedSeat: '1A', paid: 25 },
    '2A',
  ],
  ['a first one has none again', { seat: '2A', bought: 5 }, undefined],
  ['a free one stays', { seat: '2A', bought: 0 }, '2A'],
])('whoever is not to pay and has taken %s', (_what, traveller, expected) => {
  const { booking, records } = makeSeatSelection({ travellers: [traveller] });
  expect(dropUnpaidSeats(booking, records).F?.[0]?.selectedUnitKey).toBe(expected);
});

test('the fee is set to what was paid, less its discounts and without its tax', () => {
  const travellers = [{ seat: '2A', bought: 10, savedSeat: '1A', paid: 30 }];
  const selection = makeSeatSelection({ travellers });
  selection.settledBooking.passengers[0]?.fees[0]?.serviceCharges.push(
    { type: ChargeType.PromotionDiscount, amount: 5 },
    { type: ChargeType.Tax, amount: 3 },
    { type: ChargeType.IncludedTax, amount: 2 },
  );
  const records = getPassengerSeatsFromBooking({ ...selection, passengerKeys: ['P-1'] });
  expect(getSeatFeeOverrides({ ...selection, records })).toMatchObject([{ amount: 25 }]);
});
