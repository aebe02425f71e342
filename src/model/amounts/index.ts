export { isSameAmount, roundToCents, signOfAmount } from './compareAmounts';
export {
  AmountCurrencySymbol,
  AmountCurrencyVariant,
  DECIMAL_NUMBERS,
  formatAmount,
  RoundingMethod,
  toCurrencyVariant,
  toScreenReaderLabel,
} from './formatAmount';
