import { z } from 'zod';

import { found, findPassenger } from '../../airline/find';
import type { Address, TravelDocument } from '../../airline/booking';
import { newKey } from '../../airline/keys';
import { bookingInState } from '../../airline/session';
import { type Call, DONE, type Endpoint, endpoint, readBody } from '../../http/call';
import { Refusal } from '../../refusals';
import { sessionOf } from '../access';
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

const newPassengerAddress = passengerAddress.extend({
  stationCode: z.string().length(3),
  status: z.int().min(0).max(3),
});

const documentChange = z.strictObject({
  number: z.string().min(1).optional(),
  name: name.optional(),
  nationality: z.string().optional(),
  birthCountry: z.string().optional(),
  dateOfBirth: dateTime.optional(),
  expirationDate: dateTime.optional(),
});

const newDocument = documentChange.extend({
  documentTypeCode: z.enum(['P', 'K', 'CTN', 'RN']),
  number: z.string().min(1),
  issuedByCode: z.string(),
  name,
});

export const passengers: Endpoint[] = [
  endpoint('PATCH', 'v3/booking/passengers/:passengerKey', call => {
    const passenger = passengerOf(call);
    const { name: newName, info } = readBody(call, passengerChange);
    // The app leaves an empty middle name out: it is meant to go.
    if (newName) passenger.name = { ...passenger.name, middle: undefined, ...newName };
    Object.assign(passenger, info);
    return DONE;
  }),

  endpoint('POST', 'v2/booking/passengers/:passengerKey/addresses', call => {
    const added = readBody(call, newPassengerAddress);
    const { addresses } = passengerOf(call);
    if (addresses.some(held => isSamePlace(held, added))) {
      throw new Refusal(400, 'nsk:Address:AlreadyExists');
    }
    addresses.push({ addressKey: newKey('ADDRESS'), ...added });
    return DONE;
  }),

  endpoint('PATCH', 'v3/booking/passengers/:passengerKey/addresses/:addressKey', call => {
    const { addresses } = passengerOf(call);
    const changed = addresses.find(({ addressKey }) => addressKey === call.param('addressKey'));
    Object.assign(found(changed, 'Address'), readBody(call, passengerAddress));
    return DONE;
  }),

  ...documents('v2/booking/passengers/:passengerKey/documents', passengerOf),
  ...documents('v2/booking/passengers/:passengerKey/infant/documents', call =>
    found(passengerOf(call).infant ?? undefined, 'Infant'),
  ),
];

/** The same for a passenger and for the infant on the passenger's lap. */
function documents(
  path:
    | 'v2/booking/passengers/:passengerKey/documents'
    | 'v2/booking/passengers/:passengerKey/infant/documents',
  holderOf: (call: Call<'passengerKey'>) => { documents: TravelDocument[] },
): Endpoint[] {
  return [
    endpoint('POST', path, call => {
      const added = readBody(call, newDocument);
      const { documents: held } = holderOf(call);
      if (held.some(document => isSameKind(document, added))) {
        throw new Refusal(400, 'nsk:Document:AlreadyExists');
      }
      held.push({ documentKey: newKey('DOC'), ...added });
      return DONE;
    }),
    endpoint('PATCH', `${path}/:documentKey`, call => {
      const changed = holderOf(call).documents.find(
        ({ documentKey }) => documentKey === call.param('documentKey'),
      );
      Object.assign(found(changed, 'Document'), readBody(call, documentChange));
      return DONE;
    }),
    endpoint('DELETE', `${path}/:documentKey`, call => {
      const holder = holderOf(call);
      const index = holder.documents.findIndex(
        ({ documentKey }) => documentKey === call.param('documentKey'),
      );
      found(holder.documents[index], 'Document');
      holder.documents.splice(index, 1);
      return DONE;
    }),
  ];
}

type Kind = Pick<TravelDocument, 'documentTypeCode' | 'issuedByCode'>;

/** Of passports, somebody may have one of each country. */
function isSameKind(a: Kind, b: Kind): boolean {
  const isPassport = a.documentTypeCode === 'P';
  return (
    a.documentTypeCode === b.documentTypeCode && (!isPassport || a.issuedByCode === b.issuedByCode)
  );
}

/** With another phone number it is still the same address. */
function isSamePlace(a: Address, b: Address): boolean {
  return address.keyof().options.every(part => (a[part] ?? '') === (b[part] ?? ''));
}

function passengerOf(call: Call<'passengerKey'>) {
  return findPassenger(bookingInState(sessionOf(call)), call.param('passengerKey'));
}
