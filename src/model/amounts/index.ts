export { isSameAmount, signOfAmount } from './compareAmounts';
export {
  AmountCurrencySymbol,
  AmountCurrencyVariant,
  type AmountOptions,
  DECIMAL_NUMBERS,
  formatAmount,
  RoundingMethod,
  toCurrencyVariant,
  toScreenReaderLabel,
} from './formatAmount';
