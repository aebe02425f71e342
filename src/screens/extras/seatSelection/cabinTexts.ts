import type { TextKey } from '@/localization';
import { UnitType } from '@/model/enumerations';
import type { SeatRow } from '@/model/records';

/** What is read out for the rows of exits, by their position in the cabin. */
const E195_EXITS: Partial<Record<number, TextKey>> = {
  1: 'seatSelection.e195.exits1',
  16: 'seatSelection.e195.exits2',
  18: 'seatSelection.e195.exits3',
  39: 'seatSelection.e195.exits4',
};
const Q400_EXITS: Partial<Record<number, TextKey>> = { 22: 'seatSelection.q400.exits2' };

/**
 * The text that a screen reader reads out for a row of exits. Undefined for a row with seats: if it were a single element, the
 * seats in it could not be reached.
 */
export function getRowText(
  { units }: SeatRow,
  position: number,
  isE195Aircraft: boolean,
): TextKey | undefined {
  if (!units.every(({ type }) => type === undefined || type === UnitType.Exit)) return undefined;
  return (isE195Aircraft ? E195_EXITS : Q400_EXITS)[position];
}

export function getLavatoryText(position: number, isE195Aircraft: boolean): TextKey {
  if (!isE195Aircraft) return 'seatSelection.q400.lavatory';
  return position === 0 ? 'seatSelection.e195.lavatory1' : 'seatSelection.e195.lavatory2';
}
