import { AmountCurrencyVariant, formatAmount, roundToCents } from '@/model/amounts';
import type { BundleOffer } from '@/model/records';

interface BundlePrices {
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
  const totalPrice = roundToCents(baseAmount + taxAmount);
  // Sums of amounts are seldom exact: a saving of 7 must not be shown as 6.
  const saving = roundToCents(unbundledPrice - totalPrice);
  return {
    formattedTotalPrice: format(totalPrice),
    formattedUnbundledPrice: saving > 0 ? format(unbundledPrice) : undefined,
    formattedSaveAmount: saving >= 1 ? format(Math.floor(saving)) : undefined,
  };
}

const format = (amount: number) =>
  formatAmount({ amount, currencyVariant: AmountCurrencyVariant.DollarSign });
