import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';

// Each access to a page of the file costs a browser up to a millisecond, so few large ones are five times as fast.
// A closed tab loses nothing without flushes; only a computer that loses its power could.
const SETTINGS = 'PRAGMA page_size = 65536; PRAGMA synchronous = OFF; PRAGMA user_version';

export async function openEngine(name: string): Promise<SQLiteDatabase> {
  const engine = await openDatabaseAsync(name).catch(throwOpenError);
  try {
    await engine.execAsync(SETTINGS);
    return engine;
  } catch (error) {
    await engine.closeAsync();
    throw error;
  }
}

function throwOpenError(error: unknown): never {
  if (!/Access Handle|VFS state/.test(String(error))) throw error;
  throw new Error('Another tab holds the stored data. Close it and load this page again.');
}
