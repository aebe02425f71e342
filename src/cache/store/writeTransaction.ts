import { CacheConfiguration } from './cacheConfiguration';
import {
  type ClassName,
  getClassName,
  getKey,
  getWriteTime,
  type RecordInput,
  type Key,
  makeObject,
  type StoredObject,
} from './storedObject';
import { type Table, TableDraft } from './table';

export enum CacheWriteMode {
  /** Only under a key that is not stored yet: otherwise the whole write fails. */
  STRICT = 0,
  /** Also over a stored object, which keeps the fields that the record leaves out. One given as undefined is cleared. */
  LOOSE = 1,
}

export type KeyedClassName = Exclude<ClassName, 'CacheMarket'>;

/** What stays of a class when the rest is forgotten: it gets each object, and answers with it, maybe changed, or nothing. */
type RetentionRules = {
  readonly [Name in ClassName]?: (object: StoredObject<Name>) => StoredObject<Name> | undefined;
};

/** What a write may do. Nothing of it is seen by others until all of it is on disk. */
export class WriteTransaction<Writable extends ClassName = ClassName> {
  private readonly drafts = new Map<ClassName, TableDraft>();
  private isOver = false;

  constructor(
    private readonly getTable: (className: ClassName) => Table,
    private readonly moment: number,
  ) {}

  /** The object as this write has left it so far. */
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

  /** Corrects fields of a stored object. The others are as old as before, so it is refreshed no later for that. */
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

  /** Forgets what belongs to the member who signs in or out, but for what is spared. */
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

  /** What is to be committed. A callback that went on after its first `await` would write into the void: it fails. */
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
