import { FeeCategory, type PriceDetailsType } from '../enumerations/charges';
import type {
  Price,
  PriceAmount,
  PriceDetails,
  ShoppingCartBreakdownItem,
} from '../records/shoppingCart';
import { arraySum, groupBy } from '../utilities/lists';
import { isDiscount } from './chargeItems';

/** Gathers lines of the same title into one price each, in the order in which the titles come first. */
export function getPriceDetails(
  type: PriceDetailsType,
  items: readonly ShoppingCartBreakdownItem[],
  feeCategory = FeeCategory.UncategorizedFees,
): PriceDetails {
  const children = [...groupBy(items, getPriceTitle)].map(([title, lines]): Price => {
    const priceAmounts = lines.map(getPriceAmount);
    return {
      title,
      priceAmounts,
      totalAmount: arraySum(priceAmounts, ({ totalAmount }) => totalAmount),
      // A bag with a discount is one bag.
      count: arraySum(priceAmounts, amount => (isDiscount(amount) ? 0 : amount.quantity)),
    };
  });
  return { type, items, feeCategory, children };
}

const getPriceTitle = ({ feeCode, ssrCode }: ShoppingCartBreakdownItem) =>
  feeCode || (ssrCode ?? 'Fee');

function getPriceAmount({
  currencyCode,
  amount,
  count,
  type,
}: ShoppingCartBreakdownItem): PriceAmount {
  return {
    currencyCode,
    amountPerItem: amount,
    quantity: count,
    type,
    totalAmount: amount * count,
  };
}

export const getPriceTotalAmount = ({ priceAmounts }: Price): number =>
  arraySum(priceAmounts, ({ amountPerItem, quantity }) => amountPerItem * quantity);
