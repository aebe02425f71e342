import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';

// In a browser, each access to a page of the file takes up to a millisecond, so a few large pages are five times as fast. Without
// flushes, a closed tab loses nothing. Data is lost only if the computer loses power.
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
