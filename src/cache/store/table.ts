import type { ClassName, Key } from './storedObject';

export interface Entry {
  readonly object: object;
  /** The object's place in the file. A new object gets the next number, and keeps it when it is written again. */
  readonly position: number;
  /** The number that `nextMoment` gave to the write or load that stored the object. 0 if the object was read from the file. */
  readonly moment: number;
}

/** The objects of a class after a commit. All readers share the table, so the next write creates a new one. */
export interface Table {
  readonly entries: ReadonlyMap<Key, Entry>;
  readonly objects: readonly object[];
  readonly deletedAt: ReadonlyMap<Key, number>;
  readonly emptiedAt: number;
}

/** What a write changes in the file. */
export interface TableChange {
  readonly className: ClassName;
  readonly isEmptied: boolean;
  readonly removed: readonly number[];
  readonly written: readonly [position: number, json: string][];
}

export function makeTable(entries: Table['entries']): Table {
  return { entries, objects: listObjects(entries), deletedAt: new Map(), emptiedAt: 0 };
}

function listObjects(entries: Table['entries']): readonly object[] {
  const objects = [...entries.values()].map(({ object }) => object);
  return __DEV__ ? Object.freeze(objects) : objects;
}

/**
 * A copy of a table that one write changes. Entries that are newer than the write's `moment` stay as they are, because the write
 * may store a late response. Since its request, the traveller may have signed out, deleted the booking or loaded it again.
 */
export class TableDraft {
  private readonly entries: Map<Key, Entry>;
  private readonly deletedAt: Map<Key, number>;
  private emptiedAt: number;
  private readonly firstNewPosition: number;
  nextPosition: number;
  private readonly removed: number[] = [];
  private readonly written = new Map<number, string>();

  constructor(
    readonly className: ClassName,
    private readonly table: Table,
    private readonly moment: number,
  ) {
    this.entries = new Map(table.entries);
    this.deletedAt = new Map(table.deletedAt);
    this.emptiedAt = table.emptiedAt;
    this.firstNewPosition = ([...table.entries.values()].at(-1)?.position ?? 0) + 1;
    this.nextPosition = this.firstNewPosition;
  }

  find(key: Key): object | undefined {
    return this.entries.get(key)?.object;
  }

  list(): readonly object[] {
    return listObjects(this.entries);
  }

  hasNewerChange(key: Key): boolean {
    const changedAt = this.entries.get(key)?.moment ?? this.deletedAt.get(key) ?? 0;
    return this.moment < Math.max(changedAt, this.emptiedAt);
  }

  put(key: Key, object: object, json: string): void {
    const position = this.entries.get(key)?.position ?? this.nextPosition++;
    this.entries.set(key, { object, position, moment: this.moment });
    this.written.set(position, json);
  }

  remove(key: Key): void {
    if (this.hasNewerChange(key)) return;
    this.drop(key);
    this.deletedAt.set(key, this.moment);
  }

  removeAll(): void {
    const keys = [...this.entries.keys()].filter(key => !this.hasNewerChange(key));
    keys.forEach(key => this.drop(key));
    this.emptiedAt = Math.max(this.emptiedAt, this.moment);
  }

  /** Undefined if the write has not changed the class. */
  getChange(): TableChange | undefined {
    const { className, removed, written } = this;
    if (removed.length + written.size === 0) return undefined;
    const isEmptied = removed.length === this.table.objects.length;
    return { className, isEmptied, removed, written: [...written] };
  }

  toTable(): Table {
    const { entries, deletedAt, emptiedAt } = this;
    const objects = this.getChange() ? listObjects(entries) : this.table.objects;
    return { entries, objects, deletedAt, emptiedAt };
  }

  private drop(key: Key): void {
    const position = this.entries.get(key)?.position;
    if (position === undefined) return;
    this.entries.delete(key);
    this.written.delete(position);
    if (position < this.firstNewPosition) this.removed.push(position);
  }
}
