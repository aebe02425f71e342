/*
 * Reads, replaces and patches the primary contact of the booking in the session. All three find it
 * by its type code; the two writes change the session's booking directly and answer with an empty
 * response.
 */
import { z } from 'zod';

import type { Booking, Contact } from '../../airline/booking';
import { PHONE_TYPES } from '../../airline/codes';
import { requireFound } from '../../airline/find';
import { bookingInState } from '../../airline/session';
import { data, EMPTY_RESPONSE, type Endpoint, endpoint, parseBody } from '../../http/call';
import { getSession } from '../access';
import { address, codeSchema } from './bodies';
import { buildContactResponse } from './passengerResponse';
import { REST } from './responseFormat';

const PRIMARY = 'P';

/**
 * Has no `typeCode`, and being strict refuses one, so neither write can turn the primary contact
 * into another type.
 */
const contactDetails = z.strictObject({
  name: z.strictObject({ first: z.string().optional(), last: z.string().optional() }).optional(),
  emailAddress: z.string().optional(),
  phoneNumbers: z
    .array(z.strictObject({ type: codeSchema(PHONE_TYPES), number: z.string() }))
    .optional(),
  address: address.optional(),
  cultureCode: z.string().optional(),
  customerNumber: z.string().optional(),
  sourceOrganization: z.string().optional(),
  companyName: z.string().optional(),
  distributionOption: z.int().optional(),
  notificationPreference: z.int().optional(),
});

/**
 * Fills the fields that a PUT leaves out. The spread there is shallow, so contacts may share this
 * `name` and `phoneNumbers`: replace those values, never change them in place.
 */
const EMPTY_CONTACT: Contact = {
  typeCode: PRIMARY,
  name: {},
  emailAddress: null,
  phoneNumbers: [],
  address: null,
  cultureCode: null,
  customerNumber: null,
  sourceOrganization: null,
  companyName: null,
};

export const contacts: Endpoint[] = [
  endpoint('GET', 'v1/booking/contacts/primary', call =>
    data(
      buildContactResponse(
        REST,
        requireFound(findPrimaryContact(bookingInState(getSession(call))), 'Contact'),
      ),
    ),
  ),

  endpoint('PUT', 'v1/booking/contacts/primary', call => {
    const booking = bookingInState(getSession(call));
    const replaced = findPrimaryContact(booking);
    // Also creates the contact when there is none, because the filter then removes nothing. The
    // new contact goes first in the list. The body is parsed before the assignment, so a refused
    // body leaves the old contacts as they were.
    booking.contacts = [
      { ...EMPTY_CONTACT, ...parseBody(call, contactDetails) },
      ...booking.contacts.filter(contact => contact !== replaced),
    ];
    return EMPTY_RESPONSE;
  }),

  endpoint('PATCH', 'v1/booking/contacts/primary', call => {
    const contact = requireFound(findPrimaryContact(bookingInState(getSession(call))), 'Contact');
    // Fields missing from the body keep their value, but those given are replaced whole: a `name`
    // with only `first` loses its `last`, and `phoneNumbers` replaces the full list.
    Object.assign(contact, parseBody(call, contactDetails));
    return EMPTY_RESPONSE;
  }),
];

function findPrimaryContact({ contacts }: Booking): Contact | undefined {
  return contacts.find(({ typeCode }) => typeCode === PRIMARY);
}
