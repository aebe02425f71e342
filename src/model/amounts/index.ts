export { isSameAmount, roundToCents, signOfAmount } from './compareAmounts';
export {
  AmountCurrencySymbol,
  AmountCurrencyVariant,
  formatAmount,
  RoundingMethod,
  toCurrencyVariant,
  toScreenReaderLabel,
} from './formatAmount';
