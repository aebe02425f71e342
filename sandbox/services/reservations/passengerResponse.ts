/*
 * Turns stored passengers, contacts and charges into the shape that responses use. The `form` is
 * handed down through all levels and decides how codes such as gender and fee type are written.
 * The currency code travels the same way, from passenger to fee to charge, because each charge in
 * the response states it.
 */
import type {
  Charge,
  Contact,
  Fee,
  Infant,
  Passenger,
  TravelDocument,
} from '../../airline/booking';
import { CHARGE_TYPES, FEE_TYPES, GENDERS, PHONE_TYPES } from '../../airline/codes';
import type { ResponseFormat } from './responseFormat';

export function buildPassengerResponse(
  form: ResponseFormat,
  currencyCode: string,
  passenger: Passenger,
) {
  const { passengerKey, customerNumber, programLevel, typeCode, name, infant } = passenger;
  // `program` and `infant` stay empty for a passenger who has none, as `&&` then returns the empty
  // value and builds no object.
  return {
    passengerKey,
    customerNumber,
    passengerTypeCode: typeCode,
    name,
    info: {
      gender: form.code(GENDERS, passenger.gender),
      dateOfBirth: passenger.dateOfBirth,
      residentCountry: passenger.residentCountry,
    },
    program: programLevel && { levelCode: programLevel },
    fees: passenger.fees.map(fee => buildFeeResponse(form, currencyCode, fee)),
    addresses: passenger.addresses.map(({ addressKey, ...address }) => ({
      ...address,
      passengerAddressKey: addressKey,
    })),
    travelDocuments: passenger.documents.map(buildDocumentResponse),
    infant: infant && buildInfantResponse(form, currencyCode, infant),
  };
}

export function buildContactResponse(
  form: ResponseFormat,
  { typeCode, phoneNumbers, ...details }: Contact,
) {
  return {
    ...details,
    contactTypeCode: typeCode,
    phoneNumbers: phoneNumbers.map(({ type, number }) => ({
      type: form.code(PHONE_TYPES, type),
      number,
    })),
  };
}

/** All payments are in the booking's currency, so the foreign amount is always equal to the amount. */
export function buildChargeResponse(form: ResponseFormat, currencyCode: string, charge: Charge) {
  // The spread comes first, so that the formatted type replaces the stored one.
  return {
    ...charge,
    type: form.code(CHARGE_TYPES, charge.type),
    currencyCode,
    foreignAmount: charge.amount,
    foreignCurrencyCode: currencyCode,
  };
}

/**
 * Uses the same builders for documents and fees as the passenger does, so a change to either
 * builder affects both.
 */
function buildInfantResponse(form: ResponseFormat, currencyCode: string, infant: Infant) {
  const { name, dateOfBirth, gender, documents, fees } = infant;
  return {
    name,
    dateOfBirth,
    gender: form.code(GENDERS, gender),
    travelDocuments: documents.map(buildDocumentResponse),
    fees: fees.map(fee => buildFeeResponse(form, currencyCode, fee)),
  };
}

function buildDocumentResponse({ documentKey, ...document }: TravelDocument) {
  return { ...document, passengerTravelDocumentKey: documentKey };
}

function buildFeeResponse(form: ResponseFormat, currencyCode: string, fee: Fee) {
  // The fields that get another name or form are taken out here, so that `details` does not carry
  // them into the response a second time.
  const { feeKey, type, charges, isSaved, ...details } = fee;
  // The one stored flag becomes two opposite ones: a fee that is not yet saved has `isConfirmed`
  // false and `isConfirming` true.
  return {
    ...details,
    type: form.code(FEE_TYPES, type),
    passengerFeeKey: feeKey,
    isConfirmed: isSaved,
    isConfirming: !isSaved,
    serviceCharges: charges.map(charge => buildChargeResponse(form, currencyCode, charge)),
  };
}
