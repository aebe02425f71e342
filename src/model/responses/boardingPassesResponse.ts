/*
 * Describes the boarding passes of one booking: each pass joins a passenger to a list of segments,
 * and a segment may in turn list its legs. The smaller schemas are constants that the larger ones
 * nest, so they must be declared first.
 */
import { type Accepted, list, nullable, number, object, sparse, text } from './format';

const name = sparse({ first: text, middle: text, last: text, title: text, suffix: text });

/**
 * Plain fields rather than a schema, so that a leg can use them as they are and a segment can
 * spread them and add the station names.
 */
const designatorFields = { destination: text, origin: text, arrival: text, departure: text };

const leg = object({
  seat: nullable(sparse({ designator: text })),
  boarding: nullable(sparse({ boardingSequence: number, boardingZone: number })),
  designator: nullable(sparse(designatorFields)),
  bppr: nullable(text),
  identifier: object({
    carrierName: nullable(text),
    identifier: text,
    carrierCode: text,
    opSuffix: nullable(text),
  }),
});

const segment = object({
  designator: nullable(
    sparse({ ...designatorFields, destinationStationName: text, originStationName: text }),
  ),
  departureGate: nullable(text),
  identifier: object({ identifier: text, carrierCode: text, opSuffix: nullable(text) }),
  legs: nullable(list(leg)),
});

/**
 * An infant has only a name here and shares the pass of the passenger, who holds the `barCode`.
 */
const boardingPass = sparse({
  passenger: sparse({ barCode: text, name, infant: sparse({ name }) }),
  segments: list(segment),
});

export const bookingBoardingPassesResponseSchema = object({
  data: sparse({
    recordLocator: text,
    currencyCode: text,
    contactPhoneNumber: text,
    boardingPasses: list(boardingPass),
  }),
});
export interface BookingBoardingPassesResponse extends Accepted<
  typeof bookingBoardingPassesResponseSchema
> {}
