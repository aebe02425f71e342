import { type Accepted, list, nullable, object, optional, sparse, text } from './format';

const designator = sparse({ destination: text, origin: text, arrival: text, departure: text });
const identifier = sparse({ identifier: text, carrierCode: text });

const segment = object({
  designator,
  identifier,
  externalIdentifier: nullable(identifier),
  legs: nullable(list(object({ designator }))),
});

export const bookingsByPassengerResponseSchema = object({
  data: nullable(
    list(
      object({
        recordLocator: nullable(text),
        firstName: nullable(text),
        lastName: nullable(text),
        segments: optional(list(segment)),
      }),
    ),
  ),
});
export interface BookingsByPassengerResponse extends Accepted<
  typeof bookingsByPassengerResponseSchema
> {}
