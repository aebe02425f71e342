/*
 * Checks the English and French tables against each other, the settings, the web pages and the fee
 * codes. The tests start from the union of both tables' keys and compare a list of offending keys
 * or placeholder names with an empty one, so a failure prints what is wrong.
 */
import {
  BAG_FEE_CODES,
  BUNDLE_FEE_CODES,
  CARRY_ON_FEE_CODES,
  CHANGE_CANCEL_FEE_CODES,
  SEAT_FEE_CODES,
  TAX_FEE_CODES,
} from '@/model/codes';
import { LanguageCode } from '@/model/enumerations';
import { BrowserLink } from '@/model/limits';

import { english } from './en';
import { french } from './fr';
import { findSettingText } from './settingTexts';

type Texts = Readonly<Record<string, string | undefined>>;

const TABLES: Texts[] = [english, french];
const KEYS = [...new Set(TABLES.flatMap(texts => Object.keys(texts)))];

test('a text has the same placeholders in both languages', () => {
  // A key in only one table has no counterpart to compare, so it is left out here.
  const translated = KEYS.filter(key => TABLES.every(texts => key in texts));
  const faults = translated.filter(
    key => new Set(TABLES.map(texts => placeholders(texts[key]).join())).size > 1,
  );

  expect(faults).toEqual([]);
});

test('the settings contain every placeholder with a dot in its name', () => {
  const names = TABLES.flatMap(texts => KEYS.flatMap(key => placeholders(texts[key])));
  // A name without a dot, such as `count`, is filled from the caller's options and has no place in
  // the settings.
  const ofSettings = new Set(names.filter(name => name.includes('.')));

  // Without this, the next check would also pass if no names were found at all.
  expect(ofSettings).toContain('phone.callCentre');
  expect([...ofSettings].filter(name => !findSettingText(name, LanguageCode.EN))).toEqual([]);
});

test('a language has both the singular and the plural of a text, or neither', () => {
  const singulars = KEYS.filter(key => KEYS.includes(`${key}_plural`));
  const faults = singulars.filter(key =>
    TABLES.some(texts => key in texts !== `${key}_plural` in texts),
  );

  expect(faults).toEqual([]);
  // Catches a plural whose singular is in neither table: three plurals with two singulars would
  // fail.
  expect(KEYS.filter(key => key.endsWith('_plural'))).toHaveLength(singulars.length);
});

test('a text with a count before a noun has a plural', () => {
  const single = KEYS.filter(key => !/_plural$/.test(key) && !KEYS.includes(`${key}_plural`));
  // "{{count}} bags" matches, but "{{count}}%" does not. `\p{L}` also covers accented letters.
  const faults = single.filter(key =>
    TABLES.some(texts => /\{\{count\}\}\s\p{L}/u.test(texts[key] ?? '')),
  );

  expect(faults).toEqual([]);
});

test('every web page of the app has an address, and every known fee code a label', () => {
  const codes = [
    ...SEAT_FEE_CODES,
    ...BAG_FEE_CODES,
    ...CARRY_ON_FEE_CODES,
    ...CHANGE_CANCEL_FEE_CODES,
    ...BUNDLE_FEE_CODES,
    ...TAX_FEE_CODES,
  ];
  const keys = [...Object.values(BrowserLink), ...codes.map(code => `feeCode.${code}`)];

  expect(keys.filter(key => !KEYS.includes(key))).toEqual([]);
});

function placeholders(text = ''): string[] {
  const names = Array.from(text.matchAll(/\{\{(.+?)\}\}/g), match => match[1] ?? '');
  // Sorted and without repeats, because word order and repetition may differ between the
  // languages.
  return [...new Set(names)].sort();
}
