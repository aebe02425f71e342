import { deleteDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';

import { createQueue } from '../queue';
import { openEngine } from './engine';

type SqlValue = string | number | null;

export interface Statement {
  sql: string;
  parameters?: SqlValue[];
}

export interface Database {
  /**
   * All statements take effect, or none. On phones, the promise resolves when they are on disk.
   *
   * Many rows in one statement are written up to ten times as fast as one by one. For JSON texts, use
   * `INSERT OR REPLACE INTO trips SELECT key, value FROM json_each(?)`, with the parameter `{"ABC123":{…},"DEF456":{…}}`.
   *
   * With `erasesDeletedData`, deleted data is also removed from the database's log. If this fails, there is only a warning.
   */
  write(statements: Statement[], options?: { erasesDeletedData: boolean }): Promise<void>;
  read<Row>(sql: string): Promise<Row[]>;
  close(): Promise<void>;
  /**
   * Closes the database and deletes its file. Call this if the file `isDamaged`, or if a newer version of the app has written it.
   */
  discard(): Promise<void>;
}

/** Opens the file, or creates it. If opening it shows that it is damaged, an empty one replaces it. */
export async function openDatabase(name: string): Promise<Database> {
  try {
    return createAdapter(name, await openEngine(name));
  } catch (error) {
    if (!isDamaged(error)) throw error;
    await deleteDatabaseAsync(name);
    return createAdapter(name, await openEngine(name));
  }
}

/** Whether the file is damaged. Other failures, such as a full disk, may be temporary. */
export function isDamaged(error: unknown): boolean {
  return /file is not a database|disk image is malformed/.test(String(error));
}

function createAdapter(name: string, engine: SQLiteDatabase): Database {
  // The engine can run only one transaction at a time. A read during a transaction would see only some of its changes.
  const runInOrder = createQueue();
  return {
    write: (statements, options) =>
      runInOrder(async () => {
        await runInTransaction(engine, statements);
        if (options?.erasesDeletedData) await emptyLog(engine);
      }),
    read: sql => runInOrder(() => runStatement(engine, sql)),
    close: () => runInOrder(() => engine.closeAsync()),
    discard: () =>
      runInOrder(async () => {
        await engine.closeAsync();
        await deleteDatabaseAsync(name);
      }),
  };
}

async function runInTransaction(engine: SQLiteDatabase, statements: Statement[]) {
  await engine.execAsync('BEGIN');
  try {
    for (const { sql, parameters } of statements) await runStatement(engine, sql, parameters);
    await engine.execAsync('COMMIT');
  } catch (error) {
    // After some failures, SQLite has already rolled back, and a second rollback fails.
    await engine.execAsync('ROLLBACK').catch(() => {});
    throw error;
  }
}

/** Empties the engine's log, which still contains deleted rows. If this fails, the write before it remains valid. */
async function emptyLog(engine: SQLiteDatabase) {
  await engine
    .execAsync('PRAGMA wal_checkpoint(TRUNCATE)')
    .catch((error: unknown) => console.warn('Deleted data may still be on the phone:', error));
}

async function runStatement<Row>(engine: SQLiteDatabase, sql: string, parameters: SqlValue[] = []) {
  const statement = await engine.prepareAsync(sql);
  try {
    const result = await statement.executeAsync<Row>(parameters);
    return await result.getAllAsync();
  } finally {
    // If the statement has failed, the browser's engine fails here, too. This second error would hide the first one.
    await statement.finalizeAsync().catch(() => {});
  }
}
