import { AmountCurrencyVariant, formatAmount, RoundingMethod } from '@/model/amounts';

/** Rounds to whole dollars. */
export const formatFare = (amount: number): string =>
  formatAmount({
    amount,
    currencyVariant: AmountCurrencyVariant.DollarSign,
    roundingMethod: RoundingMethod.NearestInteger,
  });
