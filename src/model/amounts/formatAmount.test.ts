/*
 * Checks the text of formatted amounts in English and in French, one table row per combination of
 * options. Each row is formatted twice, with the locale mocked in between. The rows concentrate on
 * rounding, on negative amounts that round to zero, and on where the sign and the currency stand.
 */
import * as locale from '../dates/locale';
import { Locales } from '../enumerations/locales';
import {
  AmountCurrencySymbol,
  AmountCurrencyVariant,
  type AmountOptions,
  formatAmount,
  RoundingMethod,
} from './formatAmount';

const { DollarSign, CAD, USD, None } = AmountCurrencyVariant;
const { NearestInteger, Down, Up } = RoundingMethod;
const currencySymbol = AmountCurrencySymbol.Dollar;

// Two rows depend on how JavaScript rounds halves: Math.round(-2.5) is -2, and toFixed(2) turns
// 0.125 into 0.13. The rows with -0.4 and -0.001 end up at zero and must lose their minus sign.
test.each<[number, Omit<AmountOptions, 'amount'>, string, string]>([
  [1234.5, { currencyVariant: DollarSign }, '$1,234.50', '1,234.50 $'],
  [1234, { currencyVariant: DollarSign }, '$1,234', '1,234 $'],
  [1234, { currencyVariant: DollarSign, setFixedDecimals: true }, '$1,234.00', '1,234.00 $'],
  [999.999, { currencyVariant: DollarSign }, '$1,000.00', '1,000.00 $'],
  [-5, { currencyVariant: DollarSign }, '-$5', '-5 $'],
  [99.5, { currencyVariant: DollarSign, roundingMethod: NearestInteger }, '$100', '100 $'],
  [-2.5, { currencyVariant: DollarSign, roundingMethod: NearestInteger }, '-$2', '-2 $'],
  [-0.4, { currencyVariant: DollarSign, roundingMethod: NearestInteger }, '$0', '0 $'],
  [-0.001, { currencyVariant: DollarSign }, '$0.00', '0.00 $'],
  [99.01, { currencyVariant: DollarSign, roundingMethod: Up }, '$100', '100 $'],
  [-99.99, { currencyVariant: DollarSign, roundingMethod: Down }, '-$99', '-99 $'],
  [25, { currencyVariant: CAD }, '25 CAD', '25 CAD'],
  [-25, { currencyVariant: CAD, currencySymbol }, '$-25 CAD', '$-25 CAD'],
  [-12.5, { currencyVariant: CAD, currencySymbol, positive: true }, '$12.50 CAD', '$12.50 CAD'],
  [5, { currencyVariant: USD, currencySymbol, setFixedDecimals: true }, '$5.00 USD', '$5.00 USD'],
  [25, { currencyVariant: None, currencySymbol }, '25', '25'],
  [1234567.891, {}, '1,234,567.89', '1,234,567.89'],
  [0.125, {}, '0.13', '0.13'],
])('%d with %o is %s, in French %s', (amount, options, english, french) => {
  // formatAmount asks for the locale at each call, so a new return value is enough to switch the
  // language.
  const getLocale = jest.spyOn(locale, 'getLocale');
  getLocale.mockReturnValue(Locales.EnglishCA);
  expect(formatAmount({ amount, ...options })).toBe(onOneLine(english));
  getLocale.mockReturnValue(Locales.FrenchCA);
  expect(formatAmount({ amount, ...options })).toBe(onOneLine(french));
});

/**
 * The table is written with ordinary spaces to stay readable, while formatAmount puts out no-break
 * spaces.
 */
const onOneLine = (text: string) => text.replaceAll(' ', '\u00a0');
