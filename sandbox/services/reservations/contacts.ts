import { z } from 'zod';

import type { Booking, Contact } from '../../airline/booking';
import { PHONE_TYPES } from '../../airline/codes';
import { found } from '../../airline/find';
import { bookingInState } from '../../airline/session';
import { data, DONE, type Endpoint, endpoint, readBody } from '../../http/call';
import { sessionOf } from '../access';
import { address, codeOf } from './bodies';
import { describeContact } from './describePassenger';
import { REST } from './form';

const PRIMARY = 'P';

const contactDetails = z.strictObject({
  name: z.strictObject({ first: z.string().optional(), last: z.string().optional() }).optional(),
  emailAddress: z.string().optional(),
  phoneNumbers: z
    .array(z.strictObject({ type: codeOf(PHONE_TYPES), number: z.string() }))
    .optional(),
  address: address.optional(),
  cultureCode: z.string().optional(),
  customerNumber: z.string().optional(),
  sourceOrganization: z.string().optional(),
  companyName: z.string().optional(),
  distributionOption: z.int().optional(),
  notificationPreference: z.int().optional(),
});

const BLANK: Contact = {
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
    data(describeContact(REST, found(primaryContact(bookingInState(sessionOf(call))), 'Contact'))),
  ),

  endpoint('PUT', 'v1/booking/contacts/primary', call => {
    const booking = bookingInState(sessionOf(call));
    const replaced = primaryContact(booking);
    booking.contacts = [
      { ...BLANK, ...readBody(call, contactDetails) },
      ...booking.contacts.filter(contact => contact !== replaced),
    ];
    return DONE;
  }),

  endpoint('PATCH', 'v1/booking/contacts/primary', call => {
    const contact = found(primaryContact(bookingInState(sessionOf(call))), 'Contact');
    Object.assign(contact, readBody(call, contactDetails));
    return DONE;
  }),
];

function primaryContact({ contacts }: Booking): Contact | undefined {
  return contacts.find(({ typeCode }) => typeCode === PRIMARY);
}
