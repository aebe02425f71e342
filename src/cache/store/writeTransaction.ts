import { CacheConfiguration } from './cacheConfiguration';
import {
  type ClassName,
  getClassName,
  getKey,
  getWriteTime,
  type Key,
  makeObject,
  type RecordInput,
  type StoredObject,
} from './storedObject';
import { type Table, TableDraft } from './table';

export enum CacheWriteMode {
  /** Adds a new object. If its key is already stored, the whole write fails. */
  STRICT = 0,
  /**
   * Adds an object or changes the stored one, which keeps the fields that the record leaves out. Fields given as undefined are
   * cleared.
   */
  LOOSE = 1,
}

export type KeyedClassName = Exclude<ClassName, 'CacheMarket'>;

/** What a reset keeps. The rule of a class gets each object, and returns what to keep of it, or undefined to delete it. */
type RetentionRules = {
  readonly [Name in ClassName]?: (object: StoredObject<Name>) => StoredObject<Name> | undefined;
};

/** The changes of one write. Readers see them only once all of them are on disk. */
export class WriteTransaction<Writable extends ClassName = ClassName> {
  private readonly drafts = new Map<ClassName, TableDraft>();
  private isOver = false;

  constructor(
    private readonly getTable: (className: ClassName) => Table,
    private readonly moment: number,
  ) {}

  /** The stored object, including the changes of this write so far. */
  find<Name extends KeyedClassName>(className: Name, key: string): StoredObject<Name> | undefined {
    return this.getDraft(className).find(key) as StoredObject<Name> | undefined;
  }

  create<Name extends Writable>(
    className: Name,
    record: RecordInput<Name>,
    mode: CacheWriteMode,
  ): void {
    const draft = this.getDraft(className);
    const key = getKey(className, record) ?? draft.nextPosition;
    if (draft.hasNewerChange(key)) return;

    const stored = draft.find(key);
    if (stored && mode !== CacheWriteMode.LOOSE) {
      throw new Error(`A ${className} with this key is already stored`);
    }
    this.put(className, key, { ...stored, ...record, ...getWriteTime(className) });
  }

  /**
   * Changes fields of a stored object, but not the time of its last write. The other fields are as old as before, so the object
   * must not expire later.
   */
  amend<Name extends Writable & KeyedClassName>(
    className: Name,
    object: StoredObject<Name>,
    fields: Partial<RecordInput<Name>>,
  ): void {
    const key = getKey(className, object);
    if (key === undefined || this.getDraft(className).hasNewerChange(key)) return;
    this.put(className, key, { ...object, ...fields });
  }

  delete(object: StoredObject<KeyedClassName> | undefined): void {
    if (!object) return;
    const className = getClassName(object);
    const key = getKey(className, object);
    if (key !== undefined) this.getDraft(className).remove(key);
  }

  deleteAll(className: Writable): void {
    this.getDraft(className).removeAll();
  }

  /** Deletes the data of the member, for a sign-in or sign-out. `retentionRules` can keep a part of it. */
  reset(retentionRules: RetentionRules = {}): void {
    for (const className of CacheConfiguration.clearable) {
      const draft = this.getDraft(className);
      const choose = retentionRules[className] as
        ((object: object) => object | undefined) | undefined;
      const kept = choose ? draft.list().flatMap(object => choose(object) ?? []) : [];
      draft.removeAll();
      for (const object of kept) {
        this.put(className, getKey(className, object) ?? draft.nextPosition, object);
      }
    }
  }

  /**
   * Ends the transaction and returns the changes to commit. Later changes throw, so a callback that continues after an `await`
   * fails instead of losing them.
   */
  end(): TableDraft[] {
    this.isOver = true;
    return [...this.drafts.values()];
  }

  private put(className: ClassName, key: Key, values: object) {
    const json = JSON.stringify(values);
    this.getDraft(className).put(key, makeObject(className, JSON.parse(json)), json);
  }

  private getDraft(className: ClassName): TableDraft {
    if (this.isOver) throw new Error('This write has ended: its callback must not wait');
    const existing = this.drafts.get(className);
    if (existing) return existing;
    const draft = new TableDraft(className, this.getTable(className), this.moment);
    this.drafts.set(className, draft);
    return draft;
  }
}
