/*
 * Describes the people on a booking, with their documents, fees and charges, and its contacts.
 * Adults and lap infants share the helpers for documents and fees, so both come out alike. The
 * form writes the codes, and the booking's currency is passed down to each charge, which does not
 * get it from elsewhere.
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
import type { Form } from './form';

/**
 * Without a `programLevel`, `program` takes that empty value instead of an object, and `infant`
 * works the same way.
 */
export function describePassenger(form: Form, currencyCode: string, passenger: Passenger) {
  const { passengerKey, customerNumber, programLevel, typeCode, name, infant } = passenger;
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
    fees: passenger.fees.map(fee => describeFee(form, currencyCode, fee)),
    addresses: passenger.addresses.map(({ addressKey, ...address }) => ({
      ...address,
      passengerAddressKey: addressKey,
    })),
    travelDocuments: passenger.documents.map(describeDocument),
    infant: infant && describeInfant(form, currencyCode, infant),
  };
}

/**
 * Everything but the type code and phone numbers passes through the spread, so a field added to
 * `Contact` shows up in the answer by itself.
 */
export function describeContact(form: Form, { typeCode, phoneNumbers, ...details }: Contact) {
  return {
    ...details,
    contactTypeCode: typeCode,
    phoneNumbers: phoneNumbers.map(({ type, number }) => ({
      type: form.code(PHONE_TYPES, type),
      number,
    })),
  };
}

/** Nobody here pays in another currency than the booking's, so the foreign amount is the same. */
export function describeCharge(form: Form, currencyCode: string, charge: Charge) {
  // The spread has to come first: `type` below then overwrites the charge's own value with its
  // coded form.
  return {
    ...charge,
    type: form.code(CHARGE_TYPES, charge.type),
    currencyCode,
    foreignAmount: charge.amount,
    foreignCurrencyCode: currencyCode,
  };
}

function describeInfant(form: Form, currencyCode: string, infant: Infant) {
  const { name, dateOfBirth, gender, documents, fees } = infant;
  return {
    name,
    dateOfBirth,
    gender: form.code(GENDERS, gender),
    travelDocuments: documents.map(describeDocument),
    fees: fees.map(fee => describeFee(form, currencyCode, fee)),
  };
}

/**
 * The key is taken out of the spread so that it appears only under its longer name.
 */
function describeDocument({ documentKey, ...document }: TravelDocument) {
  return { ...document, passengerTravelDocumentKey: documentKey };
}

function describeFee(form: Form, currencyCode: string, fee: Fee) {
  const { feeKey, type, charges, isSaved, ...details } = fee;
  // `isSaved` becomes two opposite flags: a fee not yet saved is confirming, and a saved one is
  // confirmed.
  return {
    ...details,
    type: form.code(FEE_TYPES, type),
    passengerFeeKey: feeKey,
    isConfirmed: isSaved,
    isConfirming: !isSaved,
    serviceCharges: charges.map(charge => describeCharge(form, currencyCode, charge)),
  };
}
