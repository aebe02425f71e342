/*
 * Checks how cart lines are combined into prices, with their titles, counts and totals.
 */
import { FeeCategory, PriceDetailsType } from '../enumerations/charges';
import { getPriceDetails, getPriceTotalAmount } from './priceDetails';

test('lines with the same title become one price, titled by the fee code, the service code or "Fee"', () => {
  // The two `SET` lines are not adjacent but still add up to 25 + 30 = 55, as the fee code takes
  // precedence over `1BAG`.
  const { children, feeCategory } = getPriceDetails(PriceDetailsType.AddedExtras, [
    { feeCode: 'SET', amount: 25, count: 1 },
    { feeCode: '', ssrCode: '1BAG', amount: 50, count: 2 },
    { amount: 80, count: 1 },
    { feeCode: 'SET', ssrCode: '1BAG', amount: 30, count: 1 },
    { feeCode: 'HST', amount: 5, count: 0 },
  ]);
  expect(feeCategory).toBe(FeeCategory.UncategorizedFees);
  expect(children.map(({ title, count, totalAmount }) => [title, count, totalAmount])).toEqual([
    ['SET', 2, 55],
    ['1BAG', 2, 100],
    ['Fee', 1, 80],
    ['HST', 0, 0],
  ]);
  // Recalculating from the single amounts must give the stored totals.
  expect(children.map(getPriceTotalAmount)).toEqual([55, 100, 80, 0]);
});
