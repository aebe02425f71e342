import { nextMoment, ObjectStore } from './objectStore';
import type { ClassName, StoredObject } from './storedObject';
import type { KeyedClassName, WriteTransaction } from './writeTransaction';

/** What the app learns from answers that can be overtaken. Only the load that asked for it writes it. */
type LoadedClassName = 'CacheBooking' | 'CacheBoardingPasses' | 'CacheNavitaireUser';

type Transaction<Writable extends ClassName> = Omit<WriteTransaction<Writable>, 'end'>;
type WriteCallback<Writable extends ClassName> = (transaction: Transaction<Writable>) => void;

export type LoadTransaction = Transaction<LoadedClassName>;

/**
 * A request under way whose answer will be stored. Begin it before the request: if the traveller signs out, deletes
 * the booking or loads it again before the answer comes, the answer changes nothing.
 */
export interface Load {
  write(callback: WriteCallback<LoadedClassName>): Promise<void>;
}

export class CacheImpl {
  constructor(readonly _openConnection: () => Promise<ObjectStore>) {}

  /**
   * Stores everything that the callback does, or nothing. The callback must not wait; the promise resolves when all is
   * on disk.
   */
  async write(callback: WriteCallback<Exclude<ClassName, LoadedClassName>>): Promise<void> {
    const store = await this._openConnection();
    await store.write(callback);
  }

  beginLoad(): Load {
    const moment = nextMoment();
    return {
      write: async callback => {
        const store = await this._openConnection();
        await store.write(callback, moment);
      },
    };
  }

  /** All objects of a class, expired ones too: while nothing newer can be had, old data is better than none. */
  async objects<Name extends ClassName>(className: Name): Promise<readonly StoredObject<Name>[]> {
    const store = await this._openConnection();
    return store.getObjects(className);
  }

  /** The object under a key, be it expired. */
  async find<Name extends KeyedClassName>(
    className: Name,
    key: string | undefined,
  ): Promise<StoredObject<Name> | undefined> {
    const store = await this._openConnection();
    return key === undefined ? undefined : store.find(className, key);
  }

  /** False while the file cannot be opened: what earlier sessions have stored may still be there next time. */
  async hasFile(): Promise<boolean> {
    return (await this._openConnection()).hasFile;
  }
}

let opened: Promise<ObjectStore> | undefined;

export const Cache = new CacheImpl(() => {
  opened ??= ObjectStore.open('cache.db').catch((error: unknown) => {
    console.warn('Nothing will be remembered after this session:', error);
    return ObjectStore.openWithoutFile();
  });
  return opened;
});
