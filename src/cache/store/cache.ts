import { nextMoment, ObjectStore } from './objectStore';
import type { ClassName, StoredObject } from './storedObject';
import type { KeyedClassName, WriteTransaction } from './writeTransaction';

/**
 * These classes store responses that may already be outdated when they arrive. So only a `Load` can create their objects. It
 * ignores outdated responses.
 */
type LoadedClassName = 'CacheBooking' | 'CacheBoardingPasses' | 'CacheNavitaireUser';

type Transaction<Writable extends ClassName> = Omit<WriteTransaction<Writable>, 'end'>;
type WriteCallback<Writable extends ClassName> = (transaction: Transaction<Writable>) => void;

export type LoadTransaction = Transaction<LoadedClassName>;

/**
 * A request whose response will be stored. Begin the load before you send the request. If the traveller then signs in or out, or
 * if an object is deleted or loaded again before the response is written, the response is ignored for that object.
 */
export interface Load {
  write(callback: WriteCallback<LoadedClassName>): Promise<void>;
}

export class CacheImpl {
  constructor(readonly _openConnection: () => Promise<ObjectStore>) {}

  /**
   * Stores all changes that the callback makes, or none if anything fails. The callback must not be asynchronous. Resolves when
   * everything is on disk.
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

  /** All objects of a class, even expired ones: if nothing newer is available, old data is better than none. */
  async objects<Name extends ClassName>(className: Name): Promise<readonly StoredObject<Name>[]> {
    const store = await this._openConnection();
    return store.getObjects(className);
  }

  /** The object with this key, even if it has expired. Undefined if there is none. */
  async find<Name extends KeyedClassName>(
    className: Name,
    key: string | undefined,
  ): Promise<StoredObject<Name> | undefined> {
    const store = await this._openConnection();
    return key === undefined ? undefined : store.find(className, key);
  }

  /** False if the file could not be opened. What is stored in it may be available again at the next start of the app. */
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
