/*
 * Declares one charge as a record, from which both the store's schema and the TypeScript type
 * come. Every field may be undefined, so code that adds up charges must handle a missing `amount`.
 */
import { CachePropertyType as Type, record, type RecordOf } from './record';

export const serviceCharge = record('ServiceCharge', {
  amount: Type.OptionalDouble,
  code: Type.OptionalString,
  detail: Type.OptionalString,
  /** A `ChargeType`. */
  type: Type.OptionalInt,
  currencyCode: Type.OptionalString,
  foreignAmount: Type.OptionalDouble,
  foreignCurrencyCode: Type.OptionalString,
  ticketCode: Type.OptionalString,
});
export interface ServiceCharge extends RecordOf<typeof serviceCharge> {}
