import { editPhoneNumber, isPhoneNumberValid } from './phoneNumbers';

test.each([
  ['the tenth digit completes the number', '647555012', '6475550123', '6475550123', true],
  ['an eleventh digit is ignored', '6475550123', '64755501234', '6475550123', true],
  [
    'a digit in the middle of a complete number is ignored',
    '6475550123',
    '64795550123',
    '6475550123',
    true,
  ],
  [
    'a leading 1 is removed once the number is complete',
    '1647555012',
    '16475550123',
    '6475550123',
    true,
  ],
  ['a letter is ignored', '647', '647a', '647', false],
  ['a number that the phone fills in loses its +1', '', '+1 647 555 0123', '6475550123', true],
  [
    'a number that the phone fills in replaces another one',
    '4165550100',
    '1 (647) 555-0123',
    '6475550123',
    true,
  ],
  ['a number that lacks a digit is invalid', '', '+1 647 555 012', '+1647555012', false],
  ['a number with an extension is invalid', '', '647 555 0123 ext. 4', '64755501234', false],
  [
    'a French number replaces another one completely, but is invalid',
    '4165550100',
    '33 1 23 45 67 89',
    '33123456789',
    false,
  ],
  ['a Danish number of ten digits is invalid', '', '+45 12 34 56 78', '+4512345678', false],
  [
    'a Danish number that was copied on an iPhone is invalid',
    '',
    '\u202d+45 12 34 56 78\u202c',
    '+4512345678',
    false,
  ],
  [
    'the last digit of a Danish number can be typed again',
    '+451234567',
    '+4512345678',
    '+4512345678',
    false,
  ],
  ['a number that is too long can be corrected', '64755501234', '6475550123', '6475550123', true],
])('%s', (_what, before, edited, held, isValid) => {
  expect(editPhoneNumber(before, edited)).toBe(held);
  expect(isPhoneNumberValid(held)).toBe(isValid);
});
