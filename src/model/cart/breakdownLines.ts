import { isSameAmount } from '../amounts/compareAmounts';
import type { ShoppingCartBreakdownItem } from '../records/shoppingCart';
import { groupBy } from '../utilities/lists';
import type { BreakdownList } from './breakdownLists';

/** An item on its way into a list. */
export interface BreakdownLine {
  list: BreakdownList;
  item: ShoppingCartBreakdownItem;
}

type Items = readonly ShoppingCartBreakdownItem[];

/** The items of each list, with those for the same thing counted together. */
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

/** Of what is charged, and to whom: a fare to everybody of a type, anything else to one passenger. */
function getItemKey(item: ShoppingCartBreakdownItem): string {
  const { feeCode, type, passengerType, journeyKey, fareCode } = item;
  return passengerType === undefined
    ? `${feeCode}|${type}|${item.passengerKey}|${item.ssrCode}|${item.forInfant}`
    : `${feeCode}|${type}|${passengerType}|${journeyKey}|${fareCode}`;
}

/** Counts equal amounts. Opposite ones cancel out, and leave an item of nothing that the next amount fills. */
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
