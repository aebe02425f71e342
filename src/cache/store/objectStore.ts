import type { Database } from '@/platform/database';
import { createListeners, type Unsubscribe } from '@/platform/listeners';
import { createQueue } from '@/platform/queue';

import { type ClassName, getKey, type Key, makeObject, type StoredObject } from './storedObject';
import { openStoreFile, saveChanges, type UnparsedClass } from './storeFile';
import { type Entry, makeTable, type Table } from './table';
import { type KeyedClassName, WriteTransaction } from './writeTransaction';

let latestMoment = 0;

/** Numbers loads and writes in the order in which they begin. The clock would not do: it can be set back. */
export const nextMoment = (): number => ++latestMoment;

/**
 * All stored objects, in memory and on disk. A write is on disk before anybody sees it, and the next one begins only
 * then: what fails never was, and nothing was built on it.
 */
export class ObjectStore {
  private readonly tables = new Map<ClassName, Table>();
  private readonly commits = createListeners<readonly ClassName[]>();
  private readonly runInOrder = createQueue();

  private constructor(
    private readonly database: Pick<Database, 'write' | 'close'>,
    /** What the file held of each class, until somebody asks for it: the first screen needs little. */
    private readonly unparsed: Map<ClassName, UnparsedClass>,
    readonly hasFile = true,
  ) {}

  static async open(fileName: string): Promise<ObjectStore> {
    const { database, unparsed } = await openStoreFile(fileName);
    return new ObjectStore(database, new Map(unparsed.map(each => [each.className, each])));
  }

  /** For a phone that cannot open the file, say because it is full: trips can still be fetched and shown. */
  static openWithoutFile(): ObjectStore {
    return new ObjectStore({ write: async () => {}, close: async () => {} }, new Map(), false);
  }

  /** Everybody gets the same list, until a write changes the class. */
  getObjects<Name extends ClassName>(className: Name): readonly StoredObject<Name>[] {
    return this.getTable(className).objects as readonly StoredObject<Name>[];
  }

  find<Name extends KeyedClassName>(className: Name, key: string): StoredObject<Name> | undefined {
    return this.getTable(className).entries.get(key)?.object as StoredObject<Name> | undefined;
  }

  /** The listener hears once of each write that changed the class. */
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

/** An object may be unreadable because an update requires more of it. That must not stop the app at every start. */
function skipUnreadable(className: ClassName, read: () => [Key, Entry][]): [Key, Entry][] {
  try {
    return read();
  } catch {
    console.warn(`A stored ${className} cannot be read`);
    return [];
  }
}
