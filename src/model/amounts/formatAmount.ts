/*
 * Formats an amount of money as text, with an optional currency and rounding, and maps currency
 * codes to the variants used for that. The amount is rounded first, and everything after that
 * works on the rounded value: the number of decimals, the digits and the sign. The digits are
 * formatted without a sign, so that each variant can put the sign in its own place. Only the
 * dollar sign variant depends on the language.
 */
import { getLocale } from '../dates/locale';
import { LanguageCode } from '../enumerations/locales';
import { DECIMAL_NUMBERS } from './compareAmounts';

export enum AmountCurrencyVariant {
  DollarSign = '$',
  CAD = 'CAD',
  USD = 'USD',
  None = '',
}

export enum AmountCurrencySymbol {
  Dollar = '$',
}

export enum RoundingMethod {
  NearestInteger = 0,
  Down = 1,
  Up = 2,
}

export interface AmountOptions {
  amount: number;
  currencyVariant?: AmountCurrencyVariant;
  /** Stands before an amount with a currency code: "$25 CAD". */
  currencySymbol?: AmountCurrencySymbol;
  /** Writes whole amounts with decimals, too. */
  setFixedDecimals?: boolean;
  roundingMethod?: RoundingMethod;
  /** Leaves the minus sign out. */
  positive?: boolean;
}

/** Keeps an amount and its currency on one line. */
const NO_BREAK_SPACE = '\u00a0';

export function formatAmount({
  amount,
  currencyVariant = AmountCurrencyVariant.None,
  currencySymbol,
  setFixedDecimals = false,
  roundingMethod,
  positive = false,
}: AmountOptions): string {
  const rounded = round(amount, roundingMethod);
  // Without fixed decimals, 1234 has none but 1234.5 becomes "1234.50". An amount such as 999.999
  // is not an integer, so it becomes "1000.00".
  const decimals = setFixedDecimals || !Number.isInteger(rounded) ? DECIMAL_NUMBERS : 0;
  const digits = Math.abs(rounded).toFixed(decimals);
  // Looks at the digits as well, because -0.001 is below zero but is written as "0.00", which must
  // not get a minus sign.
  const sign = rounded < 0 && !positive && Number(digits) > 0 ? '-' : '';
  const number = separateThousands(digits);

  switch (currencyVariant) {
    case AmountCurrencyVariant.DollarSign:
      return getLocale().languageCode === LanguageCode.EN
        ? `${sign}$${number}`
        : `${sign}${number}${NO_BREAK_SPACE}$`;
    case AmountCurrencyVariant.CAD:
    case AmountCurrencyVariant.USD:
      // The minus sign follows the symbol here: "$-25 CAD". The other variants begin with the
      // sign.
      return `${currencySymbol ?? ''}${sign}${number}${NO_BREAK_SPACE}${currencyVariant}`;
    default:
      return sign + number;
  }
}

function round(amount: number, method: RoundingMethod | undefined): number {
  switch (method) {
    case RoundingMethod.NearestInteger:
      return Math.round(amount);
    case RoundingMethod.Down:
      // Cuts the decimals off, towards zero: -99.99 becomes -99.
      return Math.trunc(amount);
    case RoundingMethod.Up:
      return Math.ceil(amount);
    default:
      return amount;
  }
}

function separateThousands(digits: string): string {
  const [whole = '', decimals] = digits.split('.');
  // Puts a comma wherever the number of digits up to the end is a multiple of three: 1234567
  // becomes 1,234,567. \B prevents a comma before the first digit of 123456. The decimals must be
  // split off beforehand, since the groups are counted from the end.
  const separated = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  return decimals ? `${separated}.${decimals}` : separated;
}

/**
 * Codes must be in upper case. Any other code gives None, and the amount is then written without a
 * currency.
 */
export function toCurrencyVariant(currencyCode: string): AmountCurrencyVariant {
  switch (currencyCode) {
    case 'CAD':
      return AmountCurrencyVariant.CAD;
    case 'USD':
      return AmountCurrencyVariant.USD;
    default:
      return AmountCurrencyVariant.None;
  }
}

/** The key of the currency's name, for screen readers. Empty unless the variant is a currency code. */
export function toScreenReaderLabel(currencyVariant: AmountCurrencyVariant): string {
  switch (currencyVariant) {
    case AmountCurrencyVariant.CAD:
      return 'currency.cad.screenReaderLabel';
    case AmountCurrencyVariant.USD:
      return 'currency.usd.screenReaderLabel';
    default:
      return '';
  }
}
