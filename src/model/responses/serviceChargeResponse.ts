/*
 * Describes one service charge, with an amount and a foreign amount, each with a currency code.
 */
import { number, sparse, text } from './format';

export const serviceChargeSchema = sparse({
  amount: number,
  code: text,
  detail: text,
  type: number,
  currencyCode: text,
  foreignCurrencyCode: text,
  foreignAmount: number,
  ticketCode: text,
});
