/*
 * Formats cart amounts with a dollar sign and fixed decimals, unlike `formatFare`.
 */
import { AmountCurrencyVariant, formatAmount } from '@/model/amounts';

export const formatPrice = (amount: number) =>
  formatAmount({
    amount,
    currencyVariant: AmountCurrencyVariant.DollarSign,
    setFixedDecimals: true,
  });
