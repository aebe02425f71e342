import { PaymentType } from '../enumerations/charges';
import {
  getPaymentMethodCode,
  PaymentCardValidationErrors,
  validateCardCVV,
  validateCardExpirationDate,
  validateCardHolderName,
  validateCardNumber,
} from './paymentCards';

const { MASTERCARD, AMEX, VISA, DISCOVER } = PaymentType;

test.each<[string, string, isValid: boolean, PaymentType | undefined]>([
  ['Mastercard', '5500000000000004', true, MASTERCARD],
  ['Mastercard, new range', '2221000000000009', true, MASTERCARD],
  ['above the new range of Mastercard', '2721000000000009', false, undefined],
  ['American Express', '370000000000002', true, AMEX],
  ['a short Visa', '4000000000006', true, VISA],
  ['a Visa number of a wrong length', '40000000000002', false, undefined],
  ['a long Visa', '4000000000000000006', true, VISA],
  ['Discover', '6011000000000004', true, DISCOVER],
  ['the first of a range that Discover shares with Maestro', '6221260000000000', true, DISCOVER],
  ['the first Maestro number after that range', '6229260000000000', true, undefined],
  ['Maestro', '5018000000000009', true, undefined],
  ['with blanks', '4111 1111 1111 1111', false, undefined],
  ['one digit too many', '41111111111111115', false, undefined],
])('card number: %s', (_which, cardNumber, isValid, brand) => {
  const verdict = isValid ? undefined : PaymentCardValidationErrors.InvalidCardNumber;
  expect(validateCardNumber(cardNumber)).toBe(verdict);
  expect(getPaymentMethodCode(cardNumber)).toBe(brand);
});

test('an empty field is reported as missing, and a wrong CVV as invalid', () => {
  const now = new Date();
  expect([
    validateCardHolderName(''),
    validateCardNumber(''),
    validateCardExpirationDate(undefined, now),
    validateCardCVV(''),
  ]).toEqual([0, 1, 2, 3]);
  expect(['12', '1234', '12a', '123'].map(validateCardCVV)).toEqual([6, 6, 6, undefined]);
  expect(validateCardHolderName(' ')).toBeUndefined();
});

test.each([
  ['is valid until the last evening of that month', new Date(2027, 0, 31, 23, 59), undefined],
  [
    'has expired a moment later',
    new Date(2027, 1, 1),
    PaymentCardValidationErrors.InvalidExpirationDate,
  ],
])('a card for January %s', (_when, now, verdict) => {
  expect(validateCardExpirationDate(new Date(2027, 0), now)).toBe(verdict);
});
