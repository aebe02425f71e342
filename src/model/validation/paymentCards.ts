import { PaymentType } from '../enumerations/charges';
import {
  AMEX_CARD_NUMBER,
  DISCOVER_CARD_NUMBER_VARIATION_1,
  DISCOVER_CARD_NUMBER_VARIATION_2,
  DISCOVER_CARD_NUMBER_VARIATION_3,
  DISCOVER_CARD_NUMBER_VARIATION_4,
  MAESTRO_CARD_NUMBER_VARIATION_1,
  MAESTRO_CARD_NUMBER_VARIATION_2,
  MASTER_CARD_CARD_NUMBER_VARIATION_1,
  MASTER_CARD_NUMBER_VARIATION_2,
  VALID_CARD_CVV,
  VISA_CARD_NUMBER,
} from '../limits/patterns';

export enum PaymentCardValidationErrors {
  CardHolderNameRequired = 0,
  CardNumberRequired = 1,
  CardExpirationDateRequired = 2,
  CardCVVRequired = 3,
  InvalidExpirationDate = 4,
  InvalidCardNumber = 5,
  InvalidCardCVV = 6,
}

/** If a number matches several brands, the first one counts. */
const BRANDS: readonly (readonly [PaymentType, readonly RegExp[]])[] = [
  [PaymentType.MASTERCARD, [MASTER_CARD_CARD_NUMBER_VARIATION_1, MASTER_CARD_NUMBER_VARIATION_2]],
  [PaymentType.AMEX, [AMEX_CARD_NUMBER]],
  [PaymentType.VISA, [VISA_CARD_NUMBER]],
  [
    PaymentType.DISCOVER,
    [
      DISCOVER_CARD_NUMBER_VARIATION_1,
      DISCOVER_CARD_NUMBER_VARIATION_2,
      DISCOVER_CARD_NUMBER_VARIATION_3,
      DISCOVER_CARD_NUMBER_VARIATION_4,
    ],
  ],
];

const MAESTRO = [MAESTRO_CARD_NUMBER_VARIATION_1, MAESTRO_CARD_NUMBER_VARIATION_2];

/** The brand of a complete card number. Undefined if the number is incomplete, or if it has none of these brands. */
export const getPaymentMethodCode = (cardNumber: string): PaymentType | undefined =>
  BRANDS.find(([, patterns]) => matches(cardNumber, patterns))?.[0];

const matches = (text: string, patterns: readonly RegExp[]) =>
  patterns.some(pattern => pattern.test(text));

type ValidationResult = PaymentCardValidationErrors | undefined;

export const validateCardHolderName = (name: string): ValidationResult =>
  name === '' ? PaymentCardValidationErrors.CardHolderNameRequired : undefined;

export function validateCardNumber(cardNumber: string): ValidationResult {
  if (cardNumber === '') return PaymentCardValidationErrors.CardNumberRequired;
  const isCard = getPaymentMethodCode(cardNumber) !== undefined || matches(cardNumber, MAESTRO);
  return isCard ? undefined : PaymentCardValidationErrors.InvalidCardNumber;
}

/** A card is valid until the end of its month, on the phone's calendar. */
export function validateCardExpirationDate(month: Date | undefined, now: Date): ValidationResult {
  if (!month) return PaymentCardValidationErrors.CardExpirationDateRequired;
  const isOver = month < new Date(now.getFullYear(), now.getMonth());
  return isOver ? PaymentCardValidationErrors.InvalidExpirationDate : undefined;
}

export function validateCardCVV(cvv: string): ValidationResult {
  if (cvv === '') return PaymentCardValidationErrors.CardCVVRequired;
  return VALID_CARD_CVV.test(cvv) ? undefined : PaymentCardValidationErrors.InvalidCardCVV;
}
