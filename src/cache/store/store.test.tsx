/*
 * Checks the store on database files: most tests write through a `CacheImpl`, read the objects
 * back, and often read them again after a restart, when they can only come from the file. `tamper`
 * changes a closed file between two openings, to bring about damage, another version or a failing
 * disk. In the tests of late responses the order of calls is the point, because `beginLoad` fixes
 * the place of a load before the competing change happens. The live query is tested with the
 * shared `Cache`, because `CacheProvider` opens that one.
 */
import { act, renderHook } from '@testing-library/react';
import { readFileSync, writeFileSync } from 'node:fs';
import { useEffect } from 'react';

import type { Booking } from '@/model/records';
import { openDatabase } from '@/platform/database';
import { clock } from '@/platform/clock';
import { phone } from '@/platform/phone.web';

import { makeBooking } from '../../../tests/support/bookings';
import { mapCacheBookingToMemory } from '../mappers/cached/records';
import { Cache, CacheImpl, type Load } from './cache';
import { CacheProvider } from './CacheProvider';
import { ObjectStore } from './objectStore';
import { useCacheQuery } from './useCacheQuery';
import { CacheWriteMode } from './writeTransaction';

const { STRICT, LOOSE } = CacheWriteMode;

/**
 * Counts across all tests, so that no test opens the file of another: `store1`, then `store2`.
 */
let fileCount = 0;
const nameFile = () => `store${++fileCount}`;

async function openCache(fileName = nameFile()) {
  // Reassigned by `restart`. The function given to `CacheImpl` reads the variable at each call, so
  // the same cache works with the new store afterwards.
  let store = await ObjectStore.open(fileName);
  const restart = async () => {
    // Closing waits in the queue of the store until earlier writes have ended, so the new store
    // finds them in the file.
    await store.close();
    store = await ObjectStore.open(fileName);
  };
  return { cache: new CacheImpl(async () => store), restart };
}

const makeStation = (stationCode: string) => ({
  stationCode,
  locationDetails: { timeZoneCode: 'EST' },
});

/**
 * All codes go into one write, so either all of these stations are stored or none. A station is
 * identified by its code, and a strict write fails if the code is already stored.
 */
const createStations = (cache: CacheImpl, ...stationCodes: string[]) =>
  cache.write(it => {
    for (const code of stationCodes) it.create('CacheStation', makeStation(code), STRICT);
  });

const getStationCodes = async (cache: CacheImpl) =>
  (await cache.objects('CacheStation')).map(({ stationCode }) => stationCode);

const makeAirport = (iataCode: string) => ({
  iataCode,
  active: true,
  activeOnWeb: true,
  countries: [],
  airportNames: [],
  carriers: [],
  terminals: [],
  securityGates: [],
});

/**
 * Loose, so that a second booking with the same key changes the stored one instead of failing.
 */
const storeBooking = (load: Load, parts: Partial<Booking>) =>
  load.write(it => it.create('CacheBooking', makeBooking(parts), LOOSE));

const storeOnlyMember = (load: Load, customerNumber: string) =>
  load.write(it => {
    const member = { customerNumber, programs: [], addresses: [] };
    // Deleting and creating share one transaction, and so the moment of the load. If the response
    // is late, both steps must be ignored: otherwise, the newer member would be lost or would get
    // a second one beside it.
    it.deleteAll('CacheNavitaireUser');
    it.create('CacheNavitaireUser', member, STRICT);
  });

test('a failed write changes nothing, and objects that it has deleted are still there', async () => {
  const { cache, restart } = await openCache();
  await createStations(cache, 'AKL');
  const repeated = cache.write(it => {
    it.deleteAll('CacheStation');
    it.create('CacheStation', makeStation('YYZ'), STRICT);
    // The second YYZ makes the callback throw. `ObjectStore.write` then reaches neither the file
    // nor its tables, so the deletion of AKL is dropped together with the first YYZ.
    it.create('CacheStation', makeStation('YYZ'), STRICT);
  });
  await expect(repeated).rejects.toThrow('A CacheStation with this key is already stored');
  expect(await getStationCodes(cache)).toEqual(['AKL']);
  // The check before this line reads the tables in memory. After the restart, the same check reads
  // the file.
  await restart();
  expect(await getStationCodes(cache)).toEqual(['AKL']);
});

test('a record that lacks a required field is rejected, at any depth', async () => {
  const { cache } = await openCache();
  // Like a response that no schema has checked.
  const passengers = JSON.parse('[{ "travelDocuments": [{ "name": {} }] }]');
  // `JSON.parse` returns `any`, so the compiler accepts the incomplete document. `completeRecord`
  // finds it by descending from the booking through its passengers to their documents.
  const written = storeBooking(cache.beginLoad(), { passengers });
  await expect(written).rejects.toThrow('A PassengerTravelDocument lacks its documentTypeCode');
});

test('a loose write replaces the given fields, clears those given as undefined and keeps the rest', async () => {
  const { cache } = await openCache();
  const load = cache.beginLoad();
  const locators = { recordLocators: [] };
  await storeBooking(load, { bookingKey: 'key', locators, journeys: [{ segments: [] }] });
  // Writes with the same load again. An equal moment is not older, so this write counts.
  // `locators` is present with the value undefined, which clears it, while `bookingKey` is not
  // mentioned and stays.
  await storeBooking(load, { locators: undefined });
  const stored = (await cache.objects('CacheBooking')).map(mapCacheBookingToMemory);
  expect(stored).toEqual([makeBooking({ bookingKey: 'key' })]);
});

test('writing the session defaults again changes their single object', async () => {
  const { cache } = await openCache();
  await cache.write(it => it.create('CacheSessionDefaults', { hasSeenHomepage: false }, LOOSE));
  await cache.write(it => it.create('CacheSessionDefaults', { hasSeenHomepage: true }, LOOSE));
  // The records were given without an `id`. It is filled in with the same value each time, so the
  // second write finds the object of the first.
  expect(await cache.objects('CacheSessionDefaults')).toEqual([
    { id: 'cacheSessionDefaults', hasSeenHomepage: true },
  ]);
});

test('a reset deletes the data of the member, and keeps that of the device', async () => {
  const { cache, restart } = await openCache();
  await storeBooking(cache.beginLoad(), {});
  await storeOnlyMember(cache.beginLoad(), '1');
  await cache.write(it => {
    it.create('CacheSessionDefaults', { hasSeenHomepage: true }, LOOSE);
    it.create('CacheMarket', { locationCode: 'YYZ' }, STRICT);
    // The same market twice, even in strict mode: markets have no key that could collide. When the
    // file is read, `parseEntries` uses their positions as keys instead, so neither replaces the
    // other.
    it.create('CacheMarket', { locationCode: 'YYZ' }, STRICT);
  });
  await cache.write(it => it.reset());
  // Without the restart, the counts would show only that the tables in memory are right, not that
  // the rows are gone from the file.
  await restart();
  expect(await cache.objects('CacheBooking')).toEqual([]);
  expect(await cache.objects('CacheNavitaireUser')).toEqual([]);
  expect(await cache.objects('CacheSessionDefaults')).toHaveLength(1);
  expect(await cache.objects('CacheMarket')).toHaveLength(2);
});

test('dates and the order of a list survive a restart', async () => {
  const { cache, restart } = await openCache();
  const days = { startDate: new Date(0), endDate: new Date(0) };
  // The third write meets the YYZ of the first. It changes that object where it stands, so the
  // list is YYZ, AKL and not AKL, YYZ.
  for (const identifier of ['YYZ', 'AKL', 'YYZ']) {
    const information = { identifier, flights: [], ...days };
    await cache.write(it => it.create('CacheFlightInformation', information, LOOSE));
  }
  await restart();
  const stored = await cache.objects('CacheFlightInformation');
  // `getTime` exists only on a date. JSON keeps the date as a text, so this fails unless
  // `completeRecord` has restored it.
  expect(stored.map(({ identifier, startDate }) => [identifier, startDate.getTime()])).toEqual([
    ['YYZ', 0],
    ['AKL', 0],
  ]);
});

// Each row gives what happens between the start of a load and its response, and the currency codes
// that are stored in the end. If the first load has moment 1 and the late one 2, a reset, a
// deletion or a newer load gets 3. Since 2 is below 3, the late response is ignored. The deleted
// booking is the hardest case, because no object is left to compare with.
test.each<[string, (cache: CacheImpl) => Promise<unknown>, string[]]>([
  ['is stored if nothing else has happened', async () => {}, ['late']],
  ['is ignored if the traveller has signed out', cache => cache.write(it => it.reset()), []],
  [
    'is ignored if the booking was deleted',
    cache => cache.write(it => it.delete(it.find('CacheBooking', 'ABC123'))),
    [],
  ],
  [
    'is ignored if the booking was loaded again',
    cache => storeBooking(cache.beginLoad(), { currencyCode: 'newer' }),
    ['newer'],
  ],
])('a late response %s', async (_meanwhile, happen, expected) => {
  const { cache } = await openCache();
  await storeBooking(cache.beginLoad(), { currencyCode: 'first' });
  // Must come before `happen`. A load begun after it would have the highest moment, and its
  // response would be stored in every row.
  const load = cache.beginLoad();
  await happen(cache);
  await storeBooking(load, { currencyCode: 'late' });
  const stored = await cache.objects('CacheBooking');
  expect(stored.map(({ currencyCode }) => currencyCode)).toEqual(expected);
});

test('a late profile does not replace a newer one', async () => {
  const { cache } = await openCache();
  const late = cache.beginLoad();
  await storeOnlyMember(cache.beginLoad(), 'newer');
  await storeOnlyMember(late, 'late');
  const members = await cache.objects('CacheNavitaireUser');
  expect(members.map(({ customerNumber }) => customerNumber)).toEqual(['newer']);
});

/** Changes a closed file without using the store. Resolves to the path of the file. */
async function tamper(fileName: string, ...statements: string[]): Promise<string> {
  const database = await openDatabase(fileName);
  await database.write(statements.map(sql => ({ sql })));
  // The first row is the main database, and `file` is its path on disk.
  const [main] = await database.read<{ file: string }>('PRAGMA database_list');
  await database.close();
  return main?.file ?? '';
}

test.each([
  {
    accident: 'was written by a newer app',
    // Far above the `schemaVersion` of 3, so this app cannot know the layout. The expected result
    // is an empty store, not a failure.
    happen: (fileName: string) => tamper(fileName, 'PRAGMA user_version = 99'),
    rest: [],
  },
  {
    accident: 'is damaged',
    happen: async (fileName: string) => {
      // Without statements, `tamper` changes nothing and only finds out the path.
      const path = await tamper(fileName);
      // Overwrites everything after the first 4096 bytes. The SQLite header at the start stays
      // intact, so the file still looks like a database.
      writeFileSync(path, readFileSync(path).fill(7, 4096));
    },
    rest: [],
  },
  {
    accident: 'holds an object that cannot be read',
    // The text is still valid JSON, but it lacks the required fields of a station. Only this
    // object is skipped, so YVR remains.
    happen: (fileName: string) =>
      tamper(fileName, `UPDATE objects SET json = '{}' WHERE json LIKE '%YYZ%'`),
    rest: ['YVR'],
  },
])(
  'the app starts, and can store objects again, when its file $accident',
  async ({ happen, rest }) => {
    jest.spyOn(console, 'warn').mockImplementation();
    const fileName = nameFile();
    const store = await ObjectStore.open(fileName);
    await createStations(new CacheImpl(async () => store), 'YYZ', 'YVR');
    await store.close();
    await happen(fileName);

    const { cache, restart } = await openCache(fileName);
    expect(await getStationCodes(cache)).toEqual(rest);
    // An empty list alone would not prove that the file works again. The new station must also
    // survive a restart, behind those that were kept.
    await createStations(cache, 'AKL');
    await restart();
    expect(await getStationCodes(cache)).toEqual([...rest, 'AKL']);
  },
);

test('an update deletes the live flights of a version 1 file, and keeps the rest', async () => {
  const fileName = nameFile();
  const former = await ObjectStore.open(fileName);
  const days = { startDate: new Date(0), endDate: new Date(0) };
  const feed = { identifier: 'YYZ2030-05-02', flights: [], ...days };
  await former.write(it => it.create('CacheFlightInformation', feed, STRICT));
  await createStations(new CacheImpl(async () => former), 'YYZ');
  await former.close();
  // The file was made with the present layout. Only its version number is set back, which is what
  // makes the next opening update it.
  await tamper(fileName, 'PRAGMA user_version = 1');

  const { cache } = await openCache(fileName);
  expect(await cache.objects('CacheFlightInformation')).toEqual([]);
  expect(await getStationCodes(cache)).toEqual(['YYZ']);
});

test('a write that fails on disk is never visible, not even to the next write', async () => {
  const fileName = nameFile();
  // Opening the store once creates the `objects` table, which the trigger needs.
  await (await ObjectStore.open(fileName)).close();
  await tamper(
    fileName,
    `CREATE TRIGGER refuse BEFORE INSERT ON objects WHEN NEW.json LIKE '%YYZ%'
      BEGIN SELECT RAISE(ABORT, 'disk full'); END`,
  );
  const { cache, restart } = await openCache(fileName);

  const refused = createStations(cache, 'AKL', 'YYZ');
  // Begun before the first write has failed. If the AKL of that write were visible, this strict
  // write would be rejected for a repeated key.
  const following = createStations(cache, 'AKL');
  // Only the message is compared. The database engine may use the `Error` class of another test, and `toThrow` would not accept
  // that.
  await expect(refused).rejects.toMatchObject({ message: expect.stringContaining('disk full') });
  // AKL itself was accepted by the trigger, but it shares a write with YYZ and must vanish with
  // it. The AKL of the following write is not on disk yet.
  expect(await getStationCodes(cache)).toEqual([]);
  await following;
  expect(await getStationCodes(cache)).toEqual(['AKL']);
  await restart();
  expect(await getStationCodes(cache)).toEqual(['AKL']);
});

test('a live query renders once for each write that changes its result', async () => {
  const renders: number[] = [];
  const effects: number[] = [];
  function useAirports() {
    // The limit moves with the clock, so every render has a new query.
    const args = [clock.now().getTime() - 30 * 60_000];
    const airports = useCacheQuery('CacheAirport', { predicate: 'lastModified >= $0', args });
    // Runs only when the list itself is another one, not when an equal copy is returned. So it
    // shows whether a new query with the same result keeps the old list.
    useEffect(() => void effects.push(airports.length), [airports]);
    renders.push(airports.length);
  }
  const { rerender } = await act(async () => renderHook(useAirports, { wrapper: CacheProvider }));
  const createAirports = (...iataCodes: string[]) =>
    Cache.write(transaction => {
      for (const iataCode of iataCodes) {
        transaction.create('CacheAirport', makeAirport(iataCode), STRICT);
      }
    });

  await act(() => createAirports('YYZ', 'YVR'));
  await act(() => createStations(Cache, 'YYZ'));
  rerender();
  // The first 2 comes from one write with two airports, the second from `rerender`. The write of a
  // station causes no render, and the unchanged list runs no effect.
  expect(renders).toEqual([0, 2, 2]);
  expect(effects).toEqual([0, 2]);

  // The limit is 30 minutes back. With the clock 31 minutes ahead, it lies one minute after YYZ
  // and YVR were stored, so only AKL is recent enough.
  phone.clockAheadMs = 31 * 60_000;
  await act(() => createAirports('AKL'));
  expect(renders).toEqual([0, 2, 2, 1]);
});
