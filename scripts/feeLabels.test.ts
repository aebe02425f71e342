import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { fees as english } from '../src/localization/en/fees';
import { fees as french } from '../src/localization/fr/fees';
import { parseFeeLabels } from './feeLabels';

const HEADING = 'code\tEnglish\tFrench';

test('the tables hold what the fee list says', () => {
  const list = readFileSync(join(__dirname, '../src/localization/fees.tsv'), 'utf8');

  expect({ english, french }).toEqual(parseFeeLabels(list));
});

test('a list from a spreadsheet is read, labels without French included', () => {
  const list = `${HEADING}\r\nFUEL\tFuel, "by weight" \tCarburant\r\nWIFI\tWi-Fi\t\r\n`;

  expect(parseFeeLabels(list)).toEqual({
    english: { 'feeCode.FUEL': 'Fuel, "by weight"', 'feeCode.WIFI': 'Wi-Fi' },
    french: { 'feeCode.FUEL': 'Carburant' },
  });
});

test.each([
  ['no label', 'SET\tSeat Fee\nHST', 'line 3'],
  ['blanks in place of tabs', 'SET  Seat Fee', 'line 2'],
  ['the same code twice', 'SET\tSeat Fee\nSET\tSeat', 'SET has a label already'],
])('a line with %s stops the run', (_, lines, message) => {
  expect(() => parseFeeLabels(`${HEADING}\n${lines}`)).toThrow(message);
});
