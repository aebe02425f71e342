import { ChargeType, type FeeCategory } from '../enumerations/charges';
import type { PassengerFee } from '../records/bookingPassenger';
import type { ServiceCharge } from '../records/serviceCharge';
import type { ShoppingCartBreakdownItem } from '../records/shoppingCart';
import { arraySum } from '../utilities/lists';
import { getListOfFareCharge } from './breakdownLists';

/** Lines that are shown together, either in a journey's charges or in its credits. */
export interface ItemGroup {
  category: FeeCategory;
  isCredit: boolean;
  items: readonly ShoppingCartBreakdownItem[];
}

const DISCOUNT_TYPES: readonly (number | undefined)[] = [
  ChargeType.Discount,
  ChargeType.PromotionDiscount,
];

/** One line for each charge, except points and amounts that other charges already include. Discounts become negative amounts. */
export const getItems = (charges: readonly ServiceCharge[]): ShoppingCartBreakdownItem[] =>
  charges
    .filter(charge => getListOfFareCharge(charge) !== 'ignoredBreakdown')
    .map(getBreakdownItemFomServiceCharge);

function getBreakdownItemFomServiceCharge(charge: ServiceCharge): ShoppingCartBreakdownItem {
  const { code, detail, ticketCode, type } = charge;
  return {
    amount: getAdjustedAmount(charge),
    count: 1,
    detail,
    feeCode: code,
    ticketCode,
    type,
  };
}

/** What the charge adds to the price. The airline sends discounts as positive amounts, so they are negated. */
export const getAdjustedAmount = (charge: ServiceCharge): number =>
  isDiscount(charge) ? 0 - (charge.amount ?? 0) : (charge.amount ?? 0);

export const isDiscount = ({ type }: { type?: number }): boolean => DISCOUNT_TYPES.includes(type);

/** The lines as credits, with their amounts negated. */
export const creditItems = (
  items: readonly ShoppingCartBreakdownItem[],
): ShoppingCartBreakdownItem[] => items.map(item => ({ ...item, amount: 0 - item.amount }));

export const sumAmounts = (items: readonly ShoppingCartBreakdownItem[]): number =>
  arraySum(items, ({ amount }) => amount);

export const sumCharges = (charges: readonly ServiceCharge[]): number =>
  sumAmounts(getItems(charges));

export const getFeePrice = ({ serviceCharges }: PassengerFee): number => sumCharges(serviceCharges);
