/** @sandbox */
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import { Cache } from '@/cache';
import type { Booking } from '@/model/records';
import { openDatabase } from '@/platform/database';

import { clearFaultsAndRequests } from '../../../tests/support/airline';
import { fetchBookings } from './fetchBookings';
import { fetchBookingRetrieveAsBooking } from './retrieveBooking';

// The engine of phones, which overwrites deleted data.
jest.mock('@/platform/database/engine', () => jest.requireActual('@/platform/database/engine.ts'));

beforeEach(clearFaultsAndRequests);
afterEach(() => Cache.write(transaction => transaction.reset()));

/** Parents with a child and a lap infant have paid by card, another traveller with a voucher. */
const retrieveBookings = () =>
  Promise.all(['FAMILY', 'COUPON'].map(name => fetchBookingRetrieveAsBooking(name, 'Reed')));

const PRIVATE_FIELDS = ['dateOfBirth', 'gender', 'nationality', 'birthCountry', 'accountNumber'];

/** The names of the private fields, and the numbers of passports, cards and vouchers. */
function listPrivateTexts(bookings: readonly Booking[]): string[] {
  const people = bookings.flatMap(({ passengers }) =>
    passengers.flatMap(({ infant, ...passenger }) => [passenger, infant]),
  );
  const documents = people.flatMap(person => person?.travelDocuments ?? []);
  const accounts = bookings.flatMap(({ payments }) => payments.map(({ detail }) => detail));
  const numbers = [
    ...documents.map(({ number }) => number),
    ...accounts.map(({ accountNumber }) => accountNumber),
  ];
  expect(numbers).toHaveLength(8);
  return [...PRIVATE_FIELDS.map(name => `"${name}"`), ...numbers.map(number => `"${number}"`)];
}

const findIn = (content: string, texts: readonly string[]) =>
  texts.filter(text => content.includes(text));

/** The content of the database and of its log. */
async function readDatabaseFiles(): Promise<string> {
  const database = await openDatabase('cache.db');
  const [main] = await database.read<{ file: string }>('PRAGMA database_list');
  await database.close();
  const folder = dirname(main?.file ?? '');
  const files = readdirSync(folder).filter(name => !name.endsWith('.lock')); // the lock is a folder
  return files.map(name => readFileSync(join(folder, name), 'latin1')).join();
}

test('no passport data and no card or voucher number is written to the phone', async () => {
  const bookings = await retrieveBookings();
  await fetchBookings({ isAnonymousUser: true });

  const written = await readDatabaseFiles();
  expect(written).toContain('FAMILY');
  expect(findIn(written, listPrivateTexts(bookings))).toEqual([]);
});
