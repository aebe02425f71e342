import { AmountCurrencyVariant, formatAmount, RoundingMethod } from '@/model/amounts';

/** In whole dollars. The sign stays with its amount where a line breaks. */
export const formatFare = (amount: number): string =>
  formatAmount({
    amount,
    currencyVariant: AmountCurrencyVariant.DollarSign,
    roundingMethod: RoundingMethod.NearestInteger,
  }).replace(' ', '\u00a0');
