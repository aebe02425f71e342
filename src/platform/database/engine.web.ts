import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';

// In a browser, reading or writing one page of the database takes up to a millisecond, so a few large pages are five times as fast.
// The app does not wait until data is on disk. A closed tab loses nothing, but a power failure can.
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
