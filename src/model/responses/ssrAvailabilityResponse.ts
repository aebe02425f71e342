/*
 * Describes the SSRs on offer at three levels: segment, leg and journey. The levels name their key
 * and details differently but share one `ssrs` schema, so a change to it affects all three.
 */
import {
  type Accepted,
  flag,
  list,
  map,
  nullable,
  number,
  object,
  optional,
  sparse,
  text,
} from './format';
import { marketInformationSchema } from './marketInformationResponse';

/**
 * Null is accepted beside a number for `available` and `limitPerPassenger`, so code that reads
 * them must keep null apart from 0.
 */
const ssrs = list(
  object({
    ssrCode: nullable(text),
    ssrType: number,
    available: nullable(number),
    inventoryControlled: flag,
    feeCode: nullable(text),
    limitPerPassenger: nullable(number),
    passengersAvailability: nullable(map(sparse({ ssrKey: text, price: number }))),
  }),
);

export const bookingSsrsAvailabilityResponseSchema = object({
  data: object({
    segmentSsrs: list(
      object({
        segmentKey: nullable(text),
        segmentDetails: optional(marketInformationSchema),
        ssrs,
      }),
    ),
    legSsrs: list(
      object({ legKey: nullable(text), legDetails: optional(marketInformationSchema), ssrs }),
    ),
    journeySsrs: list(
      object({
        journeyKey: nullable(text),
        journeyDetails: optional(marketInformationSchema),
        ssrs,
      }),
    ),
  }),
});
export interface BookingSsrsAvailabilityResponse extends Accepted<
  typeof bookingSsrsAvailabilityResponseSchema
> {}
