import Database from 'better-sqlite3';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** Jest takes this for the package of the same name: the part of it that the adapter uses, over an engine for Node.js. */
export const defaultDatabaseDirectory = mkdtempSync(join(tmpdir(), 'brevan-'));
afterAll(() => rmSync(defaultDatabaseDirectory, { recursive: true }));

export async function openDatabaseAsync(name: string) {
  const database = new Database(join(defaultDatabaseDirectory, name));
  return {
    execAsync: async (sql: string) => void database.exec(sql),
    prepareAsync: async (sql: string) => {
      const statement = database.prepare(sql);
      return {
        async executeAsync(parameters: unknown[]) {
          const rows = statement.reader ? statement.all(parameters) : [];
          if (!statement.reader) statement.run(parameters);
          return { getAllAsync: async () => rows };
        },
        finalizeAsync: async () => {},
      };
    },
    closeAsync: async () => void database.close(),
  };
}

export async function deleteDatabaseAsync(name: string) {
  rmSync(join(defaultDatabaseDirectory, name));
}
