/** The groups of seats. 1: standard seats, 2: seats with more room, 3: the front cabin. */
export type SeatGroup = 1 | 2 | 3;

export type Place = 'seats' | 'letters' | 'exit' | 'lavatory' | 'galley' | 'closet';

export interface Cabin {
  /** What is left and right of the aisle, from front to back. Only lines with seats count as rows. */
  lines: readonly (readonly [left: Place, right: Place])[];
  /** The row in which each group begins. */
  groups: readonly { from: number; group: SeatGroup }[];
}

export const SEAT_LETTERS = [
  ['A', 'B'],
  ['C', 'D'],
] as const;

export type SeatLetter = (typeof SEAT_LETTERS)[number][number];

export const CABINS: Readonly<Record<string, Cabin>> = {
  '295': {
    lines: [
      ['lavatory', 'galley'],
      ['exit', 'exit'],
      ['closet', 'closet'],
      ['letters', 'letters'],
      ...rows(12),
      ['exit', 'exit'],
      ...rows(1),
      ['exit', 'exit'],
      ...rows(20),
      ['exit', 'exit'],
      ['lavatory', 'galley'],
    ],
    groups: [
      { from: 1, group: 3 },
      { from: 5, group: 2 },
      { from: 8, group: 1 },
    ],
  },
  DH4: {
    lines: [
      ['exit', 'lavatory'],
      ['letters', 'letters'],
      ['seats', 'exit'],
      ...rows(19),
      ['exit', 'exit'],
    ],
    groups: [
      { from: 1, group: 3 },
      { from: 3, group: 1 },
    ],
  },
};

function rows(count: number): ['seats', 'seats'][] {
  return Array.from({ length: count }, () => ['seats', 'seats']);
}
