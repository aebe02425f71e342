import type { TextKey } from '@/localization';
import { PaymentType } from '@/model/enumerations';
import {
  getPaymentMethodCode,
  PaymentCardValidationErrors,
  validateCardCVV,
  validateCardExpirationDate,
  validateCardHolderName,
  validateCardNumber,
} from '@/model/validation';
import { clock } from '@/platform/clock';
import type { CardFields } from '@/services/reservations';

/** What the traveller has entered about a card. Never store or log it, and pass it on only to charge the card. */
export interface CardForm {
  cardHolderName: string;
  cardNumber: string;
  /** The first day of the month, in the phone's time zone. */
  cardExpirationDate?: Date;
  cardCVV: string;
}

export const EMPTY_CARD: CardForm = { cardHolderName: '', cardNumber: '', cardCVV: '' };

export const hasCVV = ({ cardNumber }: CardForm): boolean =>
  getPaymentMethodCode(cardNumber) !== PaymentType.AMEX;

export const isCardComplete = (card: CardForm): boolean =>
  card.cardHolderName !== '' &&
  card.cardNumber !== '' &&
  card.cardExpirationDate !== undefined &&
  (card.cardCVV !== '' || !hasCVV(card));

const MESSAGES: Record<PaymentCardValidationErrors, TextKey> = {
  [PaymentCardValidationErrors.CardHolderNameRequired]:
    'paymentDetails.payWithCard.cardHolderName.error',
  [PaymentCardValidationErrors.CardNumberRequired]:
    'paymentDetails.payWithCard.cardNumber.error.empty',
  [PaymentCardValidationErrors.CardExpirationDateRequired]:
    'paymentDetails.payWithCard.cardExpiryDate.error.empty',
  [PaymentCardValidationErrors.CardCVVRequired]: 'paymentDetails.payWithCard.cardCVV.error.empty',
  [PaymentCardValidationErrors.InvalidExpirationDate]:
    'paymentDetails.payWithCard.cardExpiryDate.error.invalid',
  [PaymentCardValidationErrors.InvalidCardNumber]:
    'paymentDetails.payWithCard.cardNumber.error.invalid',
  [PaymentCardValidationErrors.InvalidCardCVV]: 'paymentDetails.payWithCard.cardCVV.error.invalid',
};

const getErrorMessage = (error: PaymentCardValidationErrors | undefined) =>
  error === undefined ? undefined : MESSAGES[error];

export const findCardErrors = (card: CardForm) => ({
  cardHolderName: getErrorMessage(validateCardHolderName(card.cardHolderName)),
  cardNumber: getErrorMessage(validateCardNumber(card.cardNumber)),
  cardExpirationDate: getErrorMessage(
    validateCardExpirationDate(card.cardExpirationDate, clock.now()),
  ),
  cardCVV: hasCVV(card) ? getErrorMessage(validateCardCVV(card.cardCVV)) : undefined,
});

export const toCardFields = (card: CardForm): CardFields => ({
  ACCTNO: card.cardNumber,
  'CC::AccountHolderName': card.cardHolderName,
  EXPDAT: card.cardExpirationDate,
  ...(hasCVV(card) && { 'CC::VerificationCode': card.cardCVV }),
});
