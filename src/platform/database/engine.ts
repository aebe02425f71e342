import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';

// With a write-ahead log, a transaction waits for the disk once instead of three times. Deleted rows are overwritten, because they
// may contain private data.
const SETTINGS = 'PRAGMA journal_mode = WAL; PRAGMA secure_delete = ON';

export async function openEngine(name: string): Promise<SQLiteDatabase> {
  const engine = await openDatabaseAsync(name);
  try {
    await engine.execAsync(SETTINGS);
    return engine;
  } catch (error) {
    await engine.closeAsync();
    throw error;
  }
}
