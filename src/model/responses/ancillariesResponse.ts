/*
 * Describes the answer that lists the bundles on offer, with their prices and contents. `success`
 * may be null, but the list of bundles is not declared nullable.
 */
import { type Accepted, flag, list, nullable, number, object, sparse, text } from './format';

const bundleOffer = sparse({
  code: text,
  baseAmount: number,
  taxAmount: number,
  journeyOrigin: text,
  journeyDestination: text,
  unbundledPrice: number,
  ancillaryItems: list(sparse({ code: text, name: text, description: text })),
});

export const availableAncillariesResponseSchema = object({
  success: nullable(flag),
  ancillaryWrappers: list(bundleOffer),
});
export interface AvailableAncillariesResponse extends Accepted<
  typeof availableAncillariesResponseSchema
> {}
