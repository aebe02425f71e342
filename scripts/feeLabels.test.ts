import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { fees as english } from '../src/localization/en/fees';
import { fees as french } from '../src/localization/fr/fees';
import { parseFeeLabels } from './feeLabels';

const HEADING = 'code\tEnglish\tFrench';

test('the tables of both languages match the fee list', () => {
  const list = readFileSync(join(__dirname, '../src/localization/fees.tsv'), 'utf8');

  expect({ english, french }).toEqual(parseFeeLabels(list));
});

test('a list from a spreadsheet is read, and a missing French label is replaced by the English one', () => {
  const list = `${HEADING}\r\nFUEL\tFuel, "by weight" \tCarburant\r\nWIFI\tWi-Fi\t\r\n`;

  expect(parseFeeLabels(list)).toEqual({
    english: { 'feeCode.FUEL': 'Fuel, "by weight"', 'feeCode.WIFI': 'Wi-Fi' },
    french: { 'feeCode.FUEL': 'Carburant', 'feeCode.WIFI': 'Wi-Fi' },
  });
});

test.each([
  ['a missing label', 'SET\tSeat Fee\nHST', 'line 3'],
  ['spaces in place of tabs', 'SET  Seat Fee', 'line 2'],
  ['a repeated code', 'SET\tSeat Fee\nSET\tSeat', 'SET has a label already'],
])('a line with %s throws an error that names it', (_, lines, message) => {
  expect(() => parseFeeLabels(`${HEADING}\n${lines}`)).toThrow(message);
});
