import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';

export async function openEngine(name: string): Promise<SQLiteDatabase> {
  const engine = await openDatabaseAsync(name);
  try {
    // One flush for each transaction instead of three.
    await engine.execAsync('PRAGMA journal_mode = WAL');
    return engine;
  } catch (error) {
    await engine.closeAsync();
    throw error;
  }
}
