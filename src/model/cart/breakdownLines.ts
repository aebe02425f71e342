import { isSameAmount } from '../amounts/compareAmounts';
import type { ShoppingCartBreakdownItem } from '../records/shoppingCart';
import { groupBy } from '../utilities/lists';
import type { BreakdownList } from './breakdownLists';

export interface BreakdownLine {
  list: BreakdownList;
  item: ShoppingCartBreakdownItem;
}

type Items = readonly ShoppingCartBreakdownItem[];

/** Puts the items into their lists. Items for the same thing are counted together if their amounts are equal. */
export function collectLines(lines: readonly BreakdownLine[]): Record<BreakdownList, Items> {
  const getItems = (list: BreakdownList): Items => {
    const items = lines.filter(line => line.list === list).map(({ item }) => item);
    return [...groupBy(items, getItemKey).values()].flatMap(countItems);
  };
  return {
    ancillariesBreakdown: getItems('ancillariesBreakdown'),
    faresBreakdown: getItems('faresBreakdown'),
    othersBreakdown: getItems('othersBreakdown'),
    taxesAndFeesBreakdown: getItems('taxesAndFeesBreakdown'),
    ignoredBreakdown: getItems('ignoredBreakdown'),
  };
}

/** Identifies what is charged, and to whom. A fare is charged to a passenger type, anything else to a single passenger. */
function getItemKey(item: ShoppingCartBreakdownItem): string {
  const { feeCode, type, passengerType, journeyKey, fareCode } = item;
  return passengerType === undefined
    ? `${feeCode}|${type}|${item.passengerKey}|${item.ssrCode}|${item.forInfant}`
    : `${feeCode}|${type}|${passengerType}|${journeyKey}|${fareCode}`;
}

/**
 * Merges items with equal amounts into one with a count. An item with the opposite amount lowers this count. If the count reaches
 * 0, the amount becomes 0, too. The next new amount replaces an item with the amount 0.
 */
function countItems(items: Items): Items {
  const counted: ShoppingCartBreakdownItem[] = [];
  const findAmount = (amount: number) => counted.find(item => isSameAmount(item.amount, amount));
  for (const item of items) {
    const equal = findAmount(item.amount);
    const opposite = findAmount(-item.amount);
    const empty = findAmount(0);
    if (equal) {
      equal.count += 1;
    } else if (opposite) {
      opposite.count -= 1;
      if (opposite.count === 0) opposite.amount = 0;
    } else if (empty) {
      Object.assign(empty, item);
    } else {
      counted.push({ ...item });
    }
  }
  return counted;
}
