import { type Accepted, list, nullable, number, object, optional, sparse, text } from './format';
import { addressFields } from './personalFields';

export const bookingPrimaryContactResponseSchema = object({
  data: object({
    phoneNumbers: optional(list(object({ number: text, type: number }))),
    cultureCode: nullable(text),
    address: nullable(object(addressFields)),
    emailAddress: nullable(text),
    customerNumber: nullable(text),
    sourceOrganization: nullable(text),
    distributionOption: optional(number),
    notificationPreference: optional(number),
    companyName: nullable(text),
    name: optional(sparse({ first: text, middle: text, last: text, suffix: text, title: text })),
    contactTypeCode: text,
  }),
});
export interface BookingPrimaryContactResponse extends Accepted<
  typeof bookingPrimaryContactResponseSchema
> {}
