import { defaultDatabaseDirectory } from 'expo-sqlite';
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { isDamaged, openDatabase } from '.';

// These tests use the phones' database engine. The journeys through the app use the browser's engine.
jest.mock('./engine', () => jest.requireActual('./engine.ts'));

const CREATE = 'CREATE TABLE IF NOT EXISTS trips (key TEXT PRIMARY KEY, json TEXT NOT NULL)';
const INSERT = 'INSERT INTO trips SELECT key, value FROM json_each(?)';
const trip = (key: string, pages = 1) =>
  JSON.stringify({ [key]: { text: 'é'.repeat(pages * 65536) } });

const readKeys = async (name: string) => {
  const database = await openDatabase(name);
  await database.write([{ sql: CREATE }]);
  const rows = await database.read<{ key: string }>('SELECT key FROM trips ORDER BY key');
  await database.close();
  return rows.map(row => row.key);
};

test('a batch is stored completely or not at all, even if another one follows at once', async () => {
  const database = await openDatabase('batches');
  await database.write([{ sql: CREATE }, { sql: INSERT, parameters: [trip('KEPT')] }]);

  const failing = database.write([
    { sql: 'DELETE FROM trips' },
    { sql: INSERT, parameters: [trip('LOST')] },
    { sql: INSERT, parameters: [trip('LOST')] },
  ]);
  const following = database.write([{ sql: INSERT, parameters: [trip('NEXT')] }]);

  // Compare only the message. The engine's errors may come from another test's environment, where `Error` is a different class.
  await expect(failing).rejects.toMatchObject({ message: expect.stringContaining('UNIQUE') });
  await following;
  await database.close();
  expect(await readKeys('batches')).toEqual(['KEPT', 'NEXT']);
});

test('a file that is not a database is replaced by an empty one', async () => {
  writeFileSync(join(defaultDatabaseDirectory, 'scrambled'), 'x'.repeat(10_000));

  expect(await readKeys('scrambled')).toEqual([]);
});

test('a file with broken pages is recognised and can be discarded', async () => {
  const path = join(defaultDatabaseDirectory, 'broken');
  const database = await openDatabase('broken');
  await database.write([{ sql: CREATE }, { sql: INSERT, parameters: [trip('ABC123', 4)] }]);
  await database.close();
  const file = readFileSync(path);
  writeFileSync(path, file.fill(7, 65536));

  const reopened = await openDatabase('broken');
  const failure = await reopened.read('SELECT * FROM trips').catch((error: unknown) => error);
  expect(isDamaged(failure)).toBe(true);
  await reopened.discard();

  expect(await readKeys('broken')).toEqual([]);
});
