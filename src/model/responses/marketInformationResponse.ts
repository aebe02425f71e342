import { nullable, object, optional, sparse, text } from './format';

export const marketInformationSchema = object({
  destination: nullable(text),
  origin: nullable(text),
  departureDate: nullable(text),
  identifier: optional(sparse({ identifier: text, carrierCode: text })),
});
