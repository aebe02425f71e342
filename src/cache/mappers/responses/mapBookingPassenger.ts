/*
 * Maps a booking's passenger together with the infant, fees, addresses and travel documents.
 * `mapPassenger` is the way in. The passenger and the infant share the helpers for names and
 * documents, and a passenger's fee extends an infant's fee, so a change to a shared helper shows
 * up in both.
 */
import { FeeType } from '@/model/codes';
import type {
  BookingPassenger,
  PassengerFee,
  PassengerInfantFee,
  PassengerName,
  PassengerTravelDocument,
} from '@/model/records';
import { mapIfDefined } from '@/model/utilities';
import { normalizePhoneNumber } from '@/model/validation';

import {
  type FeeSource,
  findEnumNumber,
  type PassengerSource,
  type TravelDocumentSource,
} from './bookingSource';
import { mapServiceChargeToMemory } from './mapServiceCharge';
import { ADDRESS_FIELDS, TRAVEL_DOCUMENT_FIELDS } from './personalFields';
import { itemsOf, pick, type Sparse } from './sparseResponses';

/** The reservation system's numbers, which differ from those of `Gender`. Our record of a booking contains these numbers. */
enum GenderInReservations {
  XX = 0,
  Male = 1,
  Female = 2,
}

/**
 * The infant is an object even for a passenger who travels without one; its fee and document lists
 * are then empty. Whether there is an infant can't be told from the presence of `infant`. The
 * genders of both are looked up in the reservation numbers above, so they must not be compared
 * with `Gender`.
 */
export function mapPassenger(passenger: PassengerSource): BookingPassenger {
  const { info, infant } = passenger;
  return {
    ...pick(passenger, 'passengerKey', 'customerNumber', 'passengerTypeCode'),
    name: mapName(passenger.name),
    program: pick(passenger.program, 'levelCode'),
    info: {
      gender: findEnumNumber(GenderInReservations, info?.gender),
      ...pick(info, 'dateOfBirth'),
    },
    infant: {
      gender: findEnumNumber(GenderInReservations, infant?.gender),
      ...pick(infant, 'dateOfBirth'),
      name: mapName(infant?.name),
      fees: itemsOf(infant?.fees).map(mapInfantFee),
      travelDocuments: itemsOf(infant?.travelDocuments).map(mapTravelDocument),
    },
    fees: itemsOf(passenger.fees).map(mapFee),
    addresses: itemsOf(passenger.addresses).map(address => ({
      ...pick(address, ...ADDRESS_FIELDS, 'passengerAddressKey'),
      phone: mapIfDefined(address.phone, normalizePhoneNumber),
    })),
    travelDocuments: itemsOf(passenger.travelDocuments).map(mapTravelDocument),
  };
}

/**
 * Serves passengers, infants and travel documents. Titles and suffixes are left out.
 */
const mapName = (name: Sparse<PassengerName> | null | undefined): PassengerName =>
  pick(name, 'first', 'middle', 'last');

/**
 * Starts from the fields of an infant's fee and adds those that a passenger's fee has besides. A
 * field added to `mapInfantFee` therefore appears here as well.
 */
function mapFee(fee: FeeSource): PassengerFee {
  return {
    ...mapInfantFee(fee),
    ...pick(fee, 'ssrCode', 'note', 'passengerFeeKey'),
    type: findEnumNumber(FeeType, fee.type),
  };
}

function mapInfantFee(fee: FeeSource): PassengerInfantFee {
  return {
    ...pick(fee, 'flightReference', 'code', 'detail', 'isConfirmed', 'isConfirming'),
    serviceCharges: itemsOf(fee.serviceCharges).map(mapServiceChargeToMemory),
  };
}

/**
 * The document's key is stored twice, under its own name and as `key`, and the two have to stay in
 * step. A missing type code becomes an empty string.
 */
function mapTravelDocument(document: TravelDocumentSource): PassengerTravelDocument {
  return {
    ...pick(document, ...TRAVEL_DOCUMENT_FIELDS, 'passengerTravelDocumentKey'),
    documentTypeCode: document.documentTypeCode ?? '',
    name: mapName(document.name),
    key: document.passengerTravelDocumentKey ?? undefined,
  };
}
