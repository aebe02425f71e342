/*
 * Changes the passengers of the booking that the session holds: their names, details, addresses
 * and travel documents. The handlers find the passenger through the session, check the body
 * against a strict schema and then alter the stored objects in place. The endpoints for documents
 * are generated twice by one function, which is told how to find the holder: the passenger or
 * their infant.
 */
import { z } from 'zod';

import type { Address, TravelDocument } from '../../airline/booking';
import { getPassenger, requireFound } from '../../airline/find';
import { createKey } from '../../airline/keys';
import { bookingInState } from '../../airline/session';
import { type Call, EMPTY_RESPONSE, type Endpoint, endpoint, parseBody } from '../../http/call';
import { Refusal } from '../../refusals';
import { getSession } from '../access';
import { address, dateTime, gender } from './bodies';

const name = z.strictObject({
  first: z.string(),
  middle: z.string().optional(),
  last: z.string(),
});

const passengerChange = z.strictObject({
  name: name.optional(),
  info: z.strictObject({ gender: gender.optional(), dateOfBirth: dateTime.optional() }).optional(),
});

const passengerAddress = address.extend({ phone: z.string().optional() });

/**
 * The station code must have exactly three characters, and the status must be a whole number from
 * 0 to 3.
 */
const newPassengerAddress = passengerAddress.extend({
  stationCode: z.string().length(3),
  status: z.int().min(0).max(3),
});

/**
 * Has no document type or issuer, and a strict object refuses unknown fields. So the two values
 * that `isSameKind` compares stay fixed once a document is added.
 */
const documentChange = z.strictObject({
  number: z.string().min(1).optional(),
  name: name.optional(),
  nationality: z.string().optional(),
  birthCountry: z.string().optional(),
  dateOfBirth: dateTime.optional(),
  expirationDate: dateTime.optional(),
});

/**
 * Number and name become required here, while a change may leave them out.
 */
const newDocument = documentChange.extend({
  documentTypeCode: z.enum(['P', 'K', 'CTN', 'RN']),
  number: z.string().min(1),
  issuedByCode: z.string(),
  name,
});

export const passengers: Endpoint[] = [
  endpoint('PATCH', 'v3/booking/passengers/:passengerKey', call => {
    const passenger = getRequestedPassenger(call);
    const { name: newName, info } = parseBody(call, passengerChange);
    // The app leaves out an empty middle name. So if there is none in the request, the old one is removed.
    if (newName) passenger.name = { ...passenger.name, middle: undefined, ...newName };
    // Copies only the fields that were sent, so a request with just a gender keeps the date of
    // birth. Without `info` this does nothing.
    Object.assign(passenger, info);
    return EMPTY_RESPONSE;
  }),

  endpoint('POST', 'v2/booking/passengers/:passengerKey/addresses', call => {
    const added = parseBody(call, newPassengerAddress);
    const { addresses } = getRequestedPassenger(call);
    // Only this passenger's own addresses are searched, so two passengers may have the same
    // address.
    if (addresses.some(held => isSameAddress(held, added))) {
      throw new Refusal(400, 'nsk:Address:AlreadyExists');
    }
    addresses.push({ addressKey: createKey('ADDRESS'), ...added });
    return EMPTY_RESPONSE;
  }),

  endpoint('PATCH', 'v3/booking/passengers/:passengerKey/addresses/:addressKey', call => {
    const { addresses } = getRequestedPassenger(call);
    const changed = addresses.find(({ addressKey }) => addressKey === call.param('addressKey'));
    // Both arguments are evaluated before anything is copied, so a body that does not fit the
    // schema leaves the address unchanged. Fields that are left out keep their values.
    Object.assign(requireFound(changed, 'Address'), parseBody(call, passengerAddress));
    return EMPTY_RESPONSE;
  }),

  ...createDocumentEndpoints(
    'v2/booking/passengers/:passengerKey/documents',
    getRequestedPassenger,
  ),
  ...createDocumentEndpoints('v2/booking/passengers/:passengerKey/infant/documents', call =>
    requireFound(getRequestedPassenger(call).infant ?? undefined, 'Infant'),
  ),
];

/** The endpoints for the documents of a passenger, or of the infant on their lap. */
function createDocumentEndpoints(
  path:
    | 'v2/booking/passengers/:passengerKey/documents'
    | 'v2/booking/passengers/:passengerKey/infant/documents',
  holderOf: (call: Call<'passengerKey'>) => { documents: TravelDocument[] },
): Endpoint[] {
  return [
    endpoint('POST', path, call => {
      const added = parseBody(call, newDocument);
      const { documents: held } = holderOf(call);
      // Looks only at this holder's documents, so a passenger and their infant can each have a
      // passport from the same country.
      if (held.some(document => isSameKind(document, added))) {
        throw new Refusal(400, 'nsk:Document:AlreadyExists');
      }
      // The key is created here and is what the PATCH and DELETE paths below refer to.
      held.push({ documentKey: createKey('DOC'), ...added });
      return EMPTY_RESPONSE;
    }),
    endpoint('PATCH', `${path}/:documentKey`, call => {
      const changed = holderOf(call).documents.find(
        ({ documentKey }) => documentKey === call.param('documentKey'),
      );
      Object.assign(requireFound(changed, 'Document'), parseBody(call, documentChange));
      return EMPTY_RESPONSE;
    }),
    endpoint('DELETE', `${path}/:documentKey`, call => {
      const holder = holderOf(call);
      const index = holder.documents.findIndex(
        ({ documentKey }) => documentKey === call.param('documentKey'),
      );
      // If no document matches, the index is -1 and the element is undefined. This has to come
      // before the `splice`, which would take -1 as the last document and remove it.
      requireFound(holder.documents[index], 'Document');
      holder.documents.splice(index, 1);
      return EMPTY_RESPONSE;
    }),
  ];
}

type Kind = Pick<TravelDocument, 'documentTypeCode' | 'issuedByCode'>;

/** A passenger can have one passport from each country, but only one document of any other type. */
function isSameKind(a: Kind, b: Kind): boolean {
  // Passports from `CA` and `US` are therefore different kinds, but `RN` documents from `CA` and
  // `US` are the same kind.
  const isPassport = a.documentTypeCode === 'P';
  return (
    a.documentTypeCode === b.documentTypeCode && (!isPassport || a.issuedByCode === b.issuedByCode)
  );
}

/** Compares all fields except the phone number. */
function isSameAddress(a: Address, b: Address): boolean {
  // A missing field equals an empty one, so an address with `lineTwo: ''` matches one without
  // `lineTwo`. The field names come from the shared schema, so a field added there is compared as
  // well.
  return address.keyof().options.every(part => (a[part] ?? '') === (b[part] ?? ''));
}

/**
 * The passenger comes from the booking held in the session, so the path needs only the passenger
 * key and no record locator.
 */
function getRequestedPassenger(call: Call<'passengerKey'>) {
  return getPassenger(bookingInState(getSession(call)), call.param('passengerKey'));
}
