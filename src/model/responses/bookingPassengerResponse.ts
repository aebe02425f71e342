import { flag, list, nullable, number, object, optional, sparse, text } from './format';
import { addressFields, travelDocumentFields } from './personalFields';
import { serviceChargeSchema } from './serviceChargeResponse';

const name = sparse({ first: text, middle: text, last: text });

const infantFeeFields = {
  flightReference: text,
  code: text,
  detail: text,
  isConfirmed: flag,
  isConfirming: flag,
  serviceCharges: list(serviceChargeSchema),
};
const infantFee = sparse(infantFeeFields);
const passengerFee = sparse({
  ...infantFeeFields,
  type: number,
  ssrCode: text,
  note: text,
  passengerFeeKey: text,
});

const travelDocument = object({
  ...travelDocumentFields,
  name: optional(name),
  passengerTravelDocumentKey: nullable(text),
});

const infant = object({
  dateOfBirth: nullable(text),
  gender: nullable(number),
  name: optional(name),
  travelDocuments: nullable(list(travelDocument)),
  fees: nullable(list(infantFee)),
});

const address = object({
  ...addressFields,
  passengerAddressKey: nullable(text),
  phone: nullable(text),
});

export const bookingPassengerSchema = object({
  passengerKey: nullable(text),
  customerNumber: nullable(text),
  fees: nullable(list(passengerFee)),
  program: nullable(sparse({ levelCode: text })),
  name: optional(name),
  passengerTypeCode: nullable(text),
  info: nullable(sparse({ dateOfBirth: text, gender: number, residentCountry: text })),
  infant: nullable(infant),
  addresses: nullable(list(address)),
  travelDocuments: nullable(list(travelDocument)),
});
