import { chunks } from '@/model/utilities';
import { type Database, isDamaged, openDatabase, type Statement } from '@/platform/database';

import { omitPrivateData } from '../mappers/cached/omitPrivateData';
import { CacheConfiguration } from './cacheConfiguration';
import type { ClassName } from './storedObject';
import type { TableChange } from './table';

const SET_VERSION: Statement = { sql: `PRAGMA user_version = ${CacheConfiguration.schemaVersion}` };

const CREATE: Statement[] = [
  {
    sql: `CREATE TABLE objects (
      class TEXT, position INTEGER, json TEXT NOT NULL, PRIMARY KEY (class, position)
    )`,
  },
  SET_VERSION,
];

/** Version 1 stored the times of live flights in the format of the service. Some of them are not dates and cannot be shown. */
const DELETE_FLIGHTS: Statement = {
  sql: `DELETE FROM objects WHERE class = 'CacheFlightInformation'`,
};

const READ_BOOKINGS = `SELECT position, json FROM objects WHERE class = 'CacheBooking'`;

/** Returns one row per class. On a phone, reading thousands of rows would take several times as long. */
const READ = `
  SELECT class AS className, group_concat(position) AS positions, group_concat(json) AS records
  FROM (SELECT * FROM objects ORDER BY class, position)
  GROUP BY class`;

/** The objects of a class. `positions` and `records` are lists in JSON, without their brackets. */
export interface UnparsedClass {
  className: ClassName;
  positions: string;
  records: string;
}

interface OpenFile {
  database: Database;
  unparsed: UnparsedClass[];
}

/**
 * Opens the file and reads it. If the file is damaged, or was written by a newer version of the app, an empty one replaces it.
 */
export async function openStoreFile(name: string): Promise<OpenFile> {
  const database = await openDatabase(name);
  const unparsed = await readClasses(database).catch((error: unknown) => {
    if (!isDamaged(error)) throw error;
    return null;
  });
  if (unparsed) return { database, unparsed };

  await database.discard();
  const empty = await openDatabase(name);
  await empty.write(CREATE);
  return { database: empty, unparsed: [] };
}

async function readClasses(database: Database): Promise<UnparsedClass[] | null> {
  const [row] = await database.read<{ user_version: number }>('PRAGMA user_version');
  const version = row?.user_version ?? 0;
  if (version > CacheConfiguration.schemaVersion) return null;
  if (version === 0) await database.write(CREATE);
  // If the phone is too full for the upgrade, it should still show its trips.
  if (version === 1 || version === 2) await upgrade(database, version).catch(() => {});
  return database.read<UnparsedClass>(READ);
}

/** Until version 2, bookings were stored with passport data, and with the numbers of cards and vouchers. */
async function upgrade(database: Database, version: number): Promise<void> {
  const bookings = await database.read<{ position: number; json: string }>(READ_BOOKINGS);
  const written = bookings.flatMap(({ position, json }): TableChange['written'] => {
    try {
      return [[position, JSON.stringify(omitPrivateData(JSON.parse(json)))]];
    } catch {
      return []; // The app cannot show this booking.
    }
  });
  const change: TableChange = { className: 'CacheBooking', isEmptied: true, removed: [], written };
  const statements = [...toDeletions(change), ...toInsertions(change)];
  await database.write(version === 1 ? [DELETE_FLIGHTS, ...statements] : statements, {
    erasesDeletedData: true,
  });
  // Set the version last. If the app ends before this, the next start erases the data again.
  await database.write([SET_VERSION]);
}

export const saveChanges = (
  database: Pick<Database, 'write'>,
  changes: readonly TableChange[],
): Promise<void> =>
  database.write(
    changes.flatMap(change => [...toDeletions(change), ...toInsertions(change)]),
    { erasesDeletedData: changes.some(isCleared) },
  );

/** Whether a write empties the class, as at sign-out. Then the traveller's data must not be readable on the phone any more. */
const isCleared = ({ isEmptied, written }: TableChange) => isEmptied && written.length === 0;

function toDeletions({ className, isEmptied, removed }: TableChange): Statement[] {
  if (isEmptied) return [{ sql: 'DELETE FROM objects WHERE class = ?', parameters: [className] }];
  return removed.map(position => ({
    sql: 'DELETE FROM objects WHERE class = ? AND position = ?',
    parameters: [className, position],
  }));
}

/** Each statement inserts many rows, because every call of the database engine takes time. */
function toInsertions({ className, written }: TableChange): Statement[] {
  return chunks(written, 1000).map(rows => ({
    sql: `INSERT OR REPLACE INTO objects VALUES ${rows.map(() => '(?, ?, ?)').join()}`,
    parameters: rows.flatMap(([position, json]) => [className, position, json]),
  }));
}
