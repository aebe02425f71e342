import { AmountCurrencyVariant, formatAmount, roundToCents } from '@/model/amounts';
import type { BundleOffer } from '@/model/records';

interface BundlePrices {
  formattedTotalPrice: string;
  /** Undefined unless it is higher than the total price. */
  formattedUnbundledPrice?: string;
  /** Rounded down to whole dollars. Undefined if it is less than one dollar. */
  formattedSaveAmount?: string;
}

export function getBundlePrices(
  bundle: Pick<BundleOffer, 'baseAmount' | 'taxAmount' | 'unbundledPrice'>,
): BundlePrices {
  const { baseAmount, taxAmount, unbundledPrice } = bundle;
  const totalPrice = roundToCents(baseAmount + taxAmount);
  // Calculated amounts are not exact. Without rounding, a saving of 7 could be shown as 6.
  const saving = roundToCents(unbundledPrice - totalPrice);
  return {
    formattedTotalPrice: format(totalPrice),
    formattedUnbundledPrice: saving > 0 ? format(unbundledPrice) : undefined,
    formattedSaveAmount: saving >= 1 ? format(Math.floor(saving)) : undefined,
  };
}

const format = (amount: number) =>
  formatAmount({ amount, currencyVariant: AmountCurrencyVariant.DollarSign });
