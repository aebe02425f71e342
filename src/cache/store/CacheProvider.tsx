import { createContext, useContext, useEffect, useState, type ReactNode } from 'react';

import { Cache } from './cache';
import type { ObjectStore } from './objectStore';

const StoreContext = createContext<ObjectStore | null>(null);

/** Shows its children only once the store is open, so that every screen finds its data at its first render. */
export function CacheProvider({ children }: { children: ReactNode }) {
  const [store, setStore] = useState<ObjectStore | null>(null);
  useEffect(() => {
    void Cache._openConnection().then(setStore);
  }, []);
  return store && <StoreContext value={store}>{children}</StoreContext>;
}

export function useObjectStore(): ObjectStore {
  const store = useContext(StoreContext);
  if (!store) throw new Error('Stored objects are shown inside a CacheProvider');
  return store;
}
