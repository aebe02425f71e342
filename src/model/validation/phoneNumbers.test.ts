import { editPhoneNumber, isPhoneNumberValid } from './phoneNumbers';

test.each([
  ['the tenth digit', '647555012', '6475550123', '6475550123', true],
  ['an eleventh digit', '6475550123', '64755501234', '6475550123', true],
  ['a digit in the middle of a whole number', '6475550123', '64795550123', '6475550123', true],
  ['the last digit after a leading 1', '1647555012', '16475550123', '6475550123', true],
  ['a letter', '647', '647a', '647', false],
  ["the phone's own number", '', '+1 647 555 0123', '6475550123', true],
  ["the phone's own number over another one", '4165550100', '1 (647) 555-0123', '6475550123', true],
  ['a number that lacks a digit', '', '+1 647 555 012', '+1647555012', false],
  ['an extension', '', '647 555 0123 ext. 4', '64755501234', false],
  ['a French number over another one', '4165550100', '33 1 23 45 67 89', '33123456789', false],
  ['a Danish number of ten digits', '', '+45 12 34 56 78', '+4512345678', false],
  ['the same, copied on an iPhone', '', '\u202d+45 12 34 56 78\u202c', '+4512345678', false],
  ['a digit that is put back into it', '+451234567', '+4512345678', '+4512345678', false],
  ['a correction of a number that is too long', '64755501234', '6475550123', '6475550123', true],
])('%s', (_what, before, edited, held, isValid) => {
  expect(editPhoneNumber(before, edited)).toBe(held);
  expect(isPhoneNumberValid(held)).toBe(isValid);
});
