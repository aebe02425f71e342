/** @sandbox */
import type { PassengerAddress } from '@/model/records';

import { clearFaultsAndRequests, fetchRecordedRequests } from '../../../tests/support/airline';
import { makeBooking, makePassenger } from '../../../tests/support/bookings';
import { retrieveTrip } from '../../../tests/support/retrieveTrip';
import { updateBookingPrimaryContactAsync } from '../passengers/primaryContact';
import { listCheckInPassengers } from './checkInPassengers';
import { getInitialContact, isContactSaved, saveContact } from './contactDetails';

const OWN = { lineOne: '1 Elm St', city: 'Ottawa', postalCode: 'K1A0B1', countryCode: 'CA' };
const DEFAULT = { lineOne: '123 Brevan Ave', city: 'NYC', postalCode: '12345', countryCode: 'US' };
const INCOMPLETE = { city: 'Toronto' };

test.each<[string, string, object | undefined, PassengerAddress[], object]>([
  ['with both settings keeps an incomplete address', 'ONTIME', INCOMPLETE, [OWN], INCOMPLETE],
  [
    'with one setting missing keeps a complete address',
    'SILENT',
    undefined,
    [OWN],
    { city: 'Toronto' },
  ],
  [
    "with one setting missing gets the passenger's address instead of an incomplete one",
    'SILENT',
    INCOMPLETE,
    [{ ...OWN, phone: '1' }],
    OWN,
  ],
  [
    'with one setting missing gets the default address if the passenger has no complete one',
    'SILENT',
    INCOMPLETE,
    [INCOMPLETE],
    DEFAULT,
  ],
])('a contact %s', async (_rule, recordLocator, address, addresses, expected) => {
  const { booking } = await retrieveTrip(recordLocator);
  const [passenger] = listCheckInPassengers(booking, ['P-1']);
  if (address) await updateBookingPrimaryContactAsync({ address });
  await clearFaultsAndRequests();

  const details = { email: 'new@brevan.test', phoneNumber: '6135550123' };
  await saveContact({ ...passenger!, addresses }, details);
  const [, replacement] = await fetchRecordedRequests('contacts/primary');
  expect(replacement?.body).toEqual({
    name: { first: passenger?.firstName, last: 'Reed' },
    emailAddress: 'new@brevan.test',
    phoneNumbers: [{ type: 1, number: '6135550123' }],
    address: address ? expected : expect.objectContaining(expected),
    cultureCode: 'en-CA',
    distributionOption: 2,
    ...(recordLocator === 'ONTIME' && { notificationPreference: 1 }),
  });
});

test('the contact is found whatever its type code is', () => {
  const makeContact = (contactTypeCode: string, emailAddress: string) => ({
    contactTypeCode,
    emailAddress,
    phoneNumbers: [],
  });
  const contacts = [makeContact('E', 'mum@brevan.test'), makeContact('1', 'ada@brevan.test')];
  const booking = makeBooking({ contacts, passengers: [makePassenger({ passengerKey: 'P-1' })] });
  const known = getInitialContact({ booking, isFirstPassenger: true });
  expect(known.email).toBe('ada@brevan.test');
  const [passenger] = listCheckInPassengers(booking, ['P-1']);
  expect(isContactSaved(booking, passenger!, { ...known, email: 'new@brevan.test' })).toBe(false);
});
