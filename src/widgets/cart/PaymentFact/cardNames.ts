import type { TextKey } from '@/localization';
import { PaymentType } from '@/model/enumerations';

export const CARD_NAMES: Record<PaymentType, TextKey> = {
  [PaymentType.AMEX]: 'paymentSuccess.type.amex',
  [PaymentType.DISCOVER]: 'paymentSuccess.type.discover',
  [PaymentType.MASTERCARD]: 'paymentSuccess.type.mastercard',
  [PaymentType.UATP]: 'paymentSuccess.type.uatp',
  [PaymentType.VISA]: 'paymentSuccess.type.visa',
};
