import type { Database } from '@/platform/database';
import { createListeners, type Unsubscribe } from '@/platform/listeners';
import { createQueue } from '@/platform/queue';

import { type ClassName, getKey, type Key, makeObject, type StoredObject } from './storedObject';
import { openStoreFile, saveChanges, type UnparsedClass } from './storeFile';
import { type Entry, makeTable, type Table } from './table';
import { type KeyedClassName, WriteTransaction } from './writeTransaction';

let latestMoment = 0;

/**
 * Numbers loads and writes in the order in which they begin. A timestamp could be wrong, because the phone's clock can be set
 * back.
 */
export const nextMoment = (): number => ++latestMoment;

/**
 * All stored objects, in memory and on disk. A write is visible only once it is on disk, and the next write begins after that. So
 * a failed write changes nothing, and no other write can depend on it.
 */
export class ObjectStore {
  private readonly tables = new Map<ClassName, Table>();
  private readonly commits = createListeners<readonly ClassName[]>();
  private readonly runInOrder = createQueue();

  private constructor(
    private readonly database: Pick<Database, 'write' | 'close'>,
    /** The content of the file, by class. A class is parsed when it is first used, because the first screen needs only a few. */
    private readonly unparsed: Map<ClassName, UnparsedClass>,
    readonly hasFile = true,
  ) {}

  static async open(fileName: string): Promise<ObjectStore> {
    const { database, unparsed } = await openStoreFile(fileName);
    return new ObjectStore(database, new Map(unparsed.map(each => [each.className, each])));
  }

  /** For a phone that cannot open the file, for example because its storage is full. Trips can still be loaded and shown. */
  static openWithoutFile(): ObjectStore {
    return new ObjectStore({ write: async () => {}, close: async () => {} }, new Map(), false);
  }

  /** Returns the same list every time, until a write changes the class. */
  getObjects<Name extends ClassName>(className: Name): readonly StoredObject<Name>[] {
    return this.getTable(className).objects as readonly StoredObject<Name>[];
  }

  find<Name extends KeyedClassName>(className: Name, key: string): StoredObject<Name> | undefined {
    return this.getTable(className).entries.get(key)?.object as StoredObject<Name> | undefined;
  }

  /** Calls the listener once for each write that has changed the class. */
  subscribe(className: ClassName, listener: () => void): Unsubscribe {
    return this.commits.add(changed => {
      if (changed.includes(className)) listener();
    });
  }

  write(callback: (transaction: WriteTransaction) => void, moment?: number): Promise<void> {
    return this.runInOrder(async () => {
      const getTable = (className: ClassName) => this.getTable(className);
      const transaction = new WriteTransaction(getTable, moment ?? nextMoment());
      callback(transaction);
      const drafts = transaction.end();
      const changes = drafts.flatMap(draft => draft.getChange() ?? []);
      if (changes.length > 0) await saveChanges(this.database, changes);
      drafts.forEach(draft => this.tables.set(draft.className, draft.toTable()));
      this.commits.notify(changes.map(({ className }) => className));
    });
  }

  close(): Promise<void> {
    return this.runInOrder(() => this.database.close());
  }

  private getTable(className: ClassName): Table {
    const existing = this.tables.get(className);
    if (existing) return existing;
    const unparsed = this.unparsed.get(className);
    const table = makeTable(new Map(unparsed && parseEntries(unparsed)));
    this.tables.set(className, table);
    this.unparsed.delete(className);
    return table;
  }
}

function parseEntries({ className, positions, records }: UnparsedClass): [Key, Entry][] {
  return skipUnreadable(className, () => {
    const list: unknown[] = JSON.parse(`[${records}]`);
    return positions.split(',').flatMap((text, index) =>
      skipUnreadable(className, () => {
        const object = makeObject(className, list[index]);
        const position = Number(text);
        return [[getKey(className, object) ?? position, { object, position, moment: 0 }]];
      }),
    );
  });
}

/**
 * Skips objects that cannot be read, for example because an update of the app requires another field. Otherwise, they would stop
 * the app at every start.
 */
function skipUnreadable(className: ClassName, read: () => [Key, Entry][]): [Key, Entry][] {
  try {
    return read();
  } catch {
    console.warn(`A stored ${className} cannot be read`);
    return [];
  }
}
