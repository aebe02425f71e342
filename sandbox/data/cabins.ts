/** Two seats on either side of the aisle. Rows count from 1; `from` lists where a fare group begins. */
export interface Cabin {
  rows: number;
  letters: readonly string[];
  groups: readonly { from: number; group: SeatGroup }[];
  exitRows: readonly number[];
}

/** 1 is the plain seat, 2 has more room, 3 belongs to the front cabin. */
export type SeatGroup = 1 | 2 | 3;

const LETTERS = ['A', 'C', 'D', 'F'];

export const CABINS: Readonly<Record<string, Cabin>> = {
  '295': {
    rows: 33,
    letters: LETTERS,
    groups: [
      { from: 1, group: 3 },
      { from: 6, group: 2 },
      { from: 12, group: 1 },
    ],
    exitRows: [14, 15],
  },
  DH4: {
    rows: 20,
    letters: LETTERS,
    groups: [
      { from: 1, group: 3 },
      { from: 3, group: 1 },
    ],
    exitRows: [3],
  },
};
