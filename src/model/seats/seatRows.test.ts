/*
 * Tests how a seat map becomes rows of seats and fittings. The first test draws two compartments
 * as text for two aircraft types, which makes order, merging and free space visible. The second
 * checks what each seat reports about price, holder and availability, and how this changes with
 * the current passenger.
 */
import { makeSeatMap, makeSeatMapUnit, makeSeatSelection } from '../../../tests/support/seats';
import { EquipmentType } from '../enumerations/airports';
import { ChargeType } from '../enumerations/charges';
import { SeatAvailability, SeatFareType, UnitType } from '../enumerations/seats';
import type { SeatRow } from '../records/seatSelection';
import { convertSeatMapToSeatRows } from './seatRows';
import type { SeatSelection } from './seatSelection';

const { Lavatory, Galley, Exit, Closet, LabelRuler, Wall } = UnitType;

const fit = (type: number, x: number, y: number, text?: string) =>
  makeSeatMapUnit({ type, x, y, text, group: 0, availability: undefined });

/**
 * These `x` values fall into columns 0, 1, 3 and 4. That leaves column 2, the aisle, for the row
 * numbers.
 */
const LETTERS = { A: 0, B: 2, C: 7, D: 9 };
const letters = (y: number) =>
  Object.entries(LETTERS).map(([letter, x]) => fit(LabelRuler, x, y, letter));
const seats = (row: number, y: number) => [
  fit(LabelRuler, 5, y, String(row)),
  ...Object.entries(LETTERS).map(([letter, x]) =>
    makeSeatMapUnit({ designator: `${row}${letter}`, x, y }),
  ),
];

/**
 * Units are listed out of order, and `y` starts again in the second compartment, so rows must be
 * sorted within each compartment. The repeated letters, the wall and the unknown type 99 are not
 * drawn.
 */
const compartments = [
  [
    ...seats(1, 10),
    ...letters(6),
    fit(Closet, 0, 4),
    fit(Closet, 7, 5),
    fit(Exit, 0, 2),
    fit(Exit, 7, 3),
    fit(Galley, 7, 0),
    fit(Lavatory, 0, 0),
  ],
  [...letters(0), ...seats(2, 2), fit(Exit, 7, 3), fit(Wall, 0, 4), fit(99, 0, 5)],
];

/** The contents of a row from left to right. Free space is written as its width in brackets. */
const draw = ({ units }: SeatRow) =>
  units
    .map(({ type, text, designator, width }) =>
      type === undefined ? `(${width})` : (designator ?? text ?? UnitType[type]),
    )
    .join(' ');

// On the 295, exits at 2 and 3 share a line, as do closets at 4 and 5. The DH4 keeps its exits
// apart and omits galley and closets. A row is 10 wide: two exits of 4 leave (2), and a lavatory
// of 2 beside a galley of 4 leaves (4).
test.each([
  [EquipmentType.EQUIPMENT_295, ['Lavatory (4) Galley', 'Exit (2) Exit', 'Closet (2) Closet']],
  [EquipmentType.EQUIPMENT_DH4, ['Lavatory (8)', 'Exit (6)', '(6) Exit']],
])('the cabin of a %s', (equipmentType, front) => {
  const seatMaps = [makeSeatMap({ compartments, equipmentType })];
  const rows = convertSeatMapToSeatRows({ ...makeSeatSelection({ travellers: [{}] }), seatMaps });
  expect(rows.map(draw)).toEqual([
    ...front,
    'A B (2) C D',
    '1A 1B 1 1C 1D',
    '2A 2B 2 2C 2D',
    '(6) Exit',
  ]);
});

test('each seat shows who has chosen it, and its price for the current passenger', () => {
  const prices = { 2: [{ type: ChargeType.ServiceCharge, amount: 30.5 }] };
  const selection = makeSeatSelection({
    travellers: [
      { savedSeat: '1A', seat: '1A' },
      { ssrs: ['WCHR'], seat: '1B' },
    ],
    prices,
    units: [
      makeSeatMapUnit({ designator: '1A', group: 2, x: 0 }),
      makeSeatMapUnit({ designator: '1B', group: 2, x: 2 }),
      makeSeatMapUnit({ designator: '1C', group: 2, x: 7, availability: SeatAvailability.Blocked }),
      makeSeatMapUnit({ unitKey: 'nameless', group: 9, x: 9 }),
      makeSeatMapUnit({ designator: '1E', unitKey: undefined, x: 11 }),
    ],
  });
  const getFirstRow = (current: SeatSelection) => convertSeatMapToSeatRows(current)[0]?.units;
  const Classic = SeatFareType.Classic;
  // The price of 30.5 is rounded to 31. Seat 1A is free for P-1, who has saved it. Seat 1E has no
  // key, so it must not match passengers without a selection.
  expect(getFirstRow(selection)).toMatchObject([
    { price: 0, passengerFirstName: 'P-1', isSSRAssigned: false, seatFareType: Classic },
    { price: 31, passengerFirstName: 'P-2', isSSRAssigned: true, wasSSRAssigned: false },
    { price: 31, passengerFirstName: undefined, isAvailable: false },
    { price: 0, isAvailable: true, seatFareType: undefined },
    { designator: '1E', isAvailable: false },
  ]);
  // `wasSSRAssigned` describes the current passenger, not the seat's holder. P-2 has WCHR and has
  // not saved 1A, so the flag turns true and the full price applies.
  expect(getFirstRow({ ...selection, passengerKey: 'P-2' })?.[0]).toMatchObject({
    price: 31,
    wasSSRAssigned: true,
  });
});
