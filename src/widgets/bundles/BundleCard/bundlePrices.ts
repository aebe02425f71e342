import { AmountCurrencyVariant, DECIMAL_NUMBERS, formatAmount } from '@/model/amounts';

import type { BundleOffer } from '@/model/records';

export interface BundlePrices {
  formattedTotalPrice: string;
  /** Only when it is higher. */
  formattedUnbundledPrice?: string;
  /** In whole dollars. */
  formattedSaveAmount?: string;
}

export function getBundlePrices(
  bundle: Pick<BundleOffer, 'baseAmount' | 'taxAmount' | 'unbundledPrice'>,
): BundlePrices {
  const { baseAmount, taxAmount, unbundledPrice } = bundle;
  const totalPrice = toCents(baseAmount + taxAmount);
  const saving = toCents(unbundledPrice - totalPrice);
  return {
    formattedTotalPrice: format(totalPrice),
    formattedUnbundledPrice: saving > 0 ? format(unbundledPrice) : undefined,
    formattedSaveAmount: saving >= 1 ? format(Math.floor(saving)) : undefined,
  };
}

/** Sums of amounts are seldom exact: a saving of 7 must not be shown as 6. */
const toCents = (amount: number) => Number(amount.toFixed(DECIMAL_NUMBERS));

const format = (amount: number) =>
  formatAmount({ amount, currencyVariant: AmountCurrencyVariant.DollarSign });
