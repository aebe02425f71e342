import { act, renderHook } from '@testing-library/react';
import { readFileSync, writeFileSync } from 'node:fs';
import { useEffect } from 'react';

import { openDatabase } from '@/platform/database';
import { clock } from '@/platform/clock';
import { phone } from '@/platform/phone.web';

import { Cache, CacheImpl } from './cache';
import { CacheProvider } from './CacheProvider';
import { ObjectStore } from './objectStore';
import { storeCases } from './storeCases';
import { useCacheQuery } from './useCacheQuery';
import { CacheWriteMode } from './writeTransaction';

let fileCount = 0;
const nameFile = () => `store${++fileCount}`;

async function openCache(fileName = nameFile()) {
  let store = await ObjectStore.open(fileName);
  const restart = async () => {
    await store.close();
    store = await ObjectStore.open(fileName);
  };
  return { cache: new CacheImpl(async () => store), restart };
}

const createStations = (cache: CacheImpl, ...stationCodes: string[]) =>
  cache.write(transaction => {
    for (const stationCode of stationCodes) {
      const station = { stationCode, locationDetails: { timeZoneCode: 'EST' } };
      transaction.create('CacheStation', station, CacheWriteMode.STRICT);
    }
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

test.each(storeCases)('$name', async ({ run, expected }) => {
  const { cache, restart } = await openCache();
  expect(await run(cache, restart)).toEqual(expected);
});

/** Changes a closed file behind the store's back and tells where it lies. */
async function tamper(fileName: string, ...statements: string[]): Promise<string> {
  const database = await openDatabase(fileName);
  await database.write(statements.map(sql => ({ sql })));
  const [main] = await database.read<{ file: string }>('PRAGMA database_list');
  await database.close();
  return main?.file ?? '';
}

test.each([
  {
    accident: 'was written by a newer app',
    happen: (fileName: string) => tamper(fileName, 'PRAGMA user_version = 99'),
    rest: [],
  },
  {
    accident: 'is damaged',
    happen: async (fileName: string) => {
      const path = await tamper(fileName);
      writeFileSync(path, readFileSync(path).fill(7, 4096));
    },
    rest: [],
  },
  {
    accident: 'holds an object that cannot be read',
    happen: (fileName: string) =>
      tamper(fileName, `UPDATE objects SET json = '{}' WHERE json LIKE '%YYZ%'`),
    rest: ['YVR'],
  },
])('the app starts and stores again when its file $accident', async ({ happen, rest }) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const fileName = nameFile();
  const store = await ObjectStore.open(fileName);
  await createStations(new CacheImpl(async () => store), 'YYZ', 'YVR');
  await store.close();
  await happen(fileName);

  const { cache, restart } = await openCache(fileName);
  expect(await getStationCodes(cache)).toEqual(rest);
  await createStations(cache, 'AKL');
  await restart();
  expect(await getStationCodes(cache)).toEqual([...rest, 'AKL']);
});

test('an update forgets the live flights of version 1, whose times may be no dates, and keeps the rest', async () => {
  const fileName = nameFile();
  const former = await ObjectStore.open(fileName);
  const days = { startDate: new Date(0), endDate: new Date(0) };
  const feed = { identifier: 'YYZ2030-05-02', flights: [], ...days };
  await former.write(it => it.create('CacheFlightInformation', feed, CacheWriteMode.STRICT));
  await createStations(new CacheImpl(async () => former), 'YYZ');
  await former.close();
  await tamper(fileName, 'PRAGMA user_version = 1');

  const { cache } = await openCache(fileName);
  expect(await cache.objects('CacheFlightInformation')).toEqual([]);
  expect(await getStationCodes(cache)).toEqual(['YYZ']);
});

test('a write that the disk refuses is never seen, not even by the writes behind it', async () => {
  const fileName = nameFile();
  await (await ObjectStore.open(fileName)).close();
  await tamper(
    fileName,
    `CREATE TRIGGER refuse BEFORE INSERT ON objects WHEN NEW.json LIKE '%YYZ%'
      BEGIN SELECT RAISE(ABORT, 'disk full'); END`,
  );
  const { cache, restart } = await openCache(fileName);

  const refused = createStations(cache, 'AKL', 'YYZ');
  const following = createStations(cache, 'AKL');
  // The engine's errors may come from another test's page, and are no errors here.
  await expect(refused).rejects.toMatchObject({ message: expect.stringContaining('disk full') });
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
    // The query's limit moves at every render.
    const args = [clock.now().getTime() - 30 * 60_000];
    const airports = useCacheQuery('CacheAirport', { predicate: 'lastModified >= $0', args });
    useEffect(() => void effects.push(airports.length), [airports]);
    renders.push(airports.length);
  }
  const { rerender } = await act(async () => renderHook(useAirports, { wrapper: CacheProvider }));
  const createAirports = (...iataCodes: string[]) =>
    Cache.write(transaction => {
      for (const iataCode of iataCodes) {
        transaction.create('CacheAirport', makeAirport(iataCode), CacheWriteMode.STRICT);
      }
    });

  await act(() => createAirports('YYZ', 'YVR'));
  await act(() => createStations(Cache, 'YYZ'));
  rerender();
  expect(renders).toEqual([0, 2, 2]);
  expect(effects).toEqual([0, 2]);

  phone.clockAheadMs = 31 * 60_000;
  await act(() => createAirports('AKL'));
  expect(renders).toEqual([0, 2, 2, 1]);
});
