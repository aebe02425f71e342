/*
 * Describes the behaviour of the store as plain data, without using a test library. Each case acts
 * on a cache and resolves to a value that can be compared with `expected`, and an expected failure
 * is caught and becomes its message. The cases count all objects of a class, so each needs a cache
 * that starts empty. The helpers build records that meet again under the same key, which the cases
 * about loose writes and late answers depend on.
 */
import type { Booking } from '@/model/records';

import { mapCacheBookingToMemory } from '../mappers/cached/records';
import type { CacheImpl, Load } from './cache';
import { CacheWriteMode } from './writeTransaction';

interface StoreCase {
  name: string;
  /** `restart` closes the store and opens its file anew. */
  run: (cache: CacheImpl, restart: () => Promise<void>) => Promise<unknown>;
  /**
   * What `run` must resolve to.
   */
  expected: unknown;
}

const { STRICT, LOOSE } = CacheWriteMode;

const makeStation = (stationCode: string) => ({
  stationCode,
  locationDetails: { timeZoneCode: 'EST' },
});

const getStationCodes = async (cache: CacheImpl) =>
  (await cache.objects('CacheStation')).map(({ stationCode }) => stationCode);

/**
 * The parts come last, so they win over the defaults. A part given as undefined stays in the
 * record as a field, which a loose write understands as an order to clear it. Unless a part
 * replaces it, the locator is the same for every booking, so a second one changes the first.
 */
const makeBooking = (parts: Partial<Booking>) => ({
  recordLocator: 'ABC123',
  comments: [],
  contacts: [],
  passengers: [],
  journeys: [],
  payments: [],
  ...parts,
});

const storeBooking = (load: Load, parts: Partial<Booking>) =>
  load.write(it => it.create('CacheBooking', makeBooking(parts), LOOSE));

const deleteBooking = async (cache: CacheImpl) => {
  const [booking] = await cache.objects('CacheBooking');
  // A plain write may delete a booking, although only a load may create one.
  await cache.write(it => it.delete(booking));
};

const storeOnlyMember = (load: Load, customerNumber: string) =>
  load.write(it => {
    const member = { customerNumber, programs: [], addresses: [] };
    // Has the moment of the load, like the creation below, so a late answer must not delete a
    // newer member either.
    it.deleteAll('CacheNavitaireUser');
    it.create('CacheNavitaireUser', member, STRICT);
  });

/**
 * Each row holds what overtakes the answer, and the currency codes stored at the end. `storeCases`
 * turns each row into a case of its own.
 */
const overtakenAnswers: [
  meanwhile: string,
  happen: (cache: CacheImpl) => Promise<void>,
  stored: string[],
][] = [
  ['nothing else happened', async () => {}, ['late']],
  ['the traveller signed out', cache => cache.write(it => it.reset()), []],
  ['the booking was deleted', deleteBooking, []],
  [
    'it was loaded again',
    cache => storeBooking(cache.beginLoad(), { currencyCode: 'newer' }),
    ['newer'],
  ],
];

/** What the store promises on every engine: unit tests run this in Node.js, and a page can in the browser. */
export const storeCases: StoreCase[] = [
  {
    name: 'a failed write leaves everything as it was, what it deleted too',
    async run(cache, restart) {
      await cache.write(it => it.create('CacheStation', makeStation('AKL'), STRICT));
      const repeated = cache.write(it => {
        it.deleteAll('CacheStation');
        it.create('CacheStation', makeStation('YYZ'), STRICT);
        it.create('CacheStation', makeStation('YYZ'), STRICT);
      });
      // If the write succeeded by mistake, this would be undefined and the case would not match.
      const failure = await repeated.catch((error: Error) => error.message);
      // Read before the restart, to check the memory as well as the file.
      const before = await getStationCodes(cache);
      await restart();
      return [failure, before, await getStationCodes(cache)];
    },
    expected: ['A CacheStation with this key is already stored', ['AKL'], ['AKL']],
  },
  {
    name: 'a record that lacks something required is refused, at any depth',
    run(cache) {
      // As an answer that nobody checked might give it.
      const passengers = JSON.parse('[{ "travelDocuments": [{ "name": {} }] }]');
      const written = storeBooking(cache.beginLoad(), { passengers });
      // A record that is accepted by mistake resolves to undefined, which differs from the
      // expected message.
      return written.catch((error: Error) => error.message);
    },
    expected: 'A PassengerTravelDocument lacks its documentTypeCode',
  },
  {
    name: 'a loose write changes what the record gives, clears what it gives as undefined and keeps the rest',
    async run(cache) {
      const load = cache.beginLoad();
      const locators = { recordLocators: [] };
      await storeBooking(load, { bookingKey: 'key', locators, journeys: [{ segments: [] }] });
      // The defaults of `makeBooking` count as given, so `journeys` goes from one journey to an
      // empty list. `locators` is given as undefined and is cleared. `bookingKey` is absent, so
      // `key` stays.
      await storeBooking(load, { locators: undefined });
      return (await cache.objects('CacheBooking')).map(mapCacheBookingToMemory);
    },
    expected: [makeBooking({ bookingKey: 'key' })],
  },
  {
    name: 'session defaults are one object, however often they are written',
    async run(cache) {
      // No `id` is given here, yet the expected object has one: a fixed value that leads both
      // writes to the same object.
      await cache.write(it => it.create('CacheSessionDefaults', { hasSeenHomepage: false }, LOOSE));
      await cache.write(it => it.create('CacheSessionDefaults', { hasSeenHomepage: true }, LOOSE));
      return cache.objects('CacheSessionDefaults');
    },
    expected: [{ id: 'cacheSessionDefaults', hasSeenHomepage: true }],
  },
  {
    name: 'a reset forgets the member, not the device',
    async run(cache, restart) {
      await storeBooking(cache.beginLoad(), {});
      await storeOnlyMember(cache.beginLoad(), '1');
      await cache.write(it => {
        it.create('CacheSessionDefaults', { hasSeenHomepage: true }, LOOSE);
        it.create('CacheMarket', { locationCode: 'YYZ' }, STRICT);
        // Equal markets are both kept, so the expected count is 2. They also show that a restart
        // does not merge objects without a key.
        it.create('CacheMarket', { locationCode: 'YYZ' }, STRICT);
      });
      // Empties only the classes listed in `clearable`. Session defaults and markets are not among
      // them.
      await cache.write(it => it.reset());
      await restart();
      return {
        bookings: (await cache.objects('CacheBooking')).length,
        members: (await cache.objects('CacheNavitaireUser')).length,
        defaults: (await cache.objects('CacheSessionDefaults')).length,
        markets: (await cache.objects('CacheMarket')).length,
      };
    },
    expected: { bookings: 0, members: 0, defaults: 1, markets: 2 },
  },
  {
    name: 'dates and the order of a list survive a restart',
    async run(cache, restart) {
      const days = { startDate: new Date(0), endDate: new Date(0) };
      // Three writes, but two objects: the last one changes the first YYZ, which keeps its place
      // before AKL.
      for (const identifier of ['YYZ', 'AKL', 'YYZ']) {
        const information = { identifier, flights: [], ...days };
        await cache.write(it => it.create('CacheFlightInformation', information, LOOSE));
      }
      await restart();
      const stored = await cache.objects('CacheFlightInformation');
      // Compares milliseconds, so a date that came back from the file as a text would fail here.
      return stored.map(({ identifier, startDate }) => [identifier, startDate.getTime()]);
    },
    expected: [
      ['YYZ', 0],
      ['AKL', 0],
    ],
  },
  ...overtakenAnswers.map(([meanwhile, happen, expected]) => ({
    name: `an answer that comes late, when ${meanwhile}`,
    async run(cache: CacheImpl) {
      await storeBooking(cache.beginLoad(), { currencyCode: 'first' });
      // Takes its number before `happen` runs. With 1 for the first load and 2 for this one,
      // whatever happens next gets 3 and wins.
      const load = cache.beginLoad();
      await happen(cache);
      await storeBooking(load, { currencyCode: 'late' });
      return (await cache.objects('CacheBooking')).map(({ currencyCode }) => currencyCode);
    },
    expected,
  })),
  {
    name: 'a late profile does not take the place of a newer one',
    async run(cache) {
      // Begun first but written last. Its answer must neither delete the newer member nor add a
      // second one.
      const late = cache.beginLoad();
      await storeOnlyMember(cache.beginLoad(), 'newer');
      await storeOnlyMember(late, 'late');
      return (await cache.objects('CacheNavitaireUser')).map(member => member.customerNumber);
    },
    expected: ['newer'],
  },
];
