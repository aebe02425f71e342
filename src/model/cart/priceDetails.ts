import { FeeCategory, type PriceDetailsType } from '../enumerations/charges';
import type {
  Price,
  PriceAmount,
  PriceDetails,
  ShoppingCartBreakdownItem,
} from '../records/shoppingCart';
import { arraySum, groupBy } from '../utilities/lists';
import { isDiscount } from './chargeItems';

/** Combines lines with the same title into one price. The prices are in the order in which their titles first appear. */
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
      // A discount is a line of its own, but a bag with a discount is still one bag.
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
