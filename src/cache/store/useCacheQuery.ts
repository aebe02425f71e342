import { useCallback, useState, useSyncExternalStore } from 'react';

import { useObjectStore } from './CacheProvider';
import { type CacheQuery, toFilter } from './cacheQuery';
import type { ClassName, StoredObject } from './storedObject';

/** The stored objects of a class that match the query, or all without a query. Renders again when a write changes the result. */
export function useCacheQuery<Name extends ClassName>(
  className: Name,
  query?: CacheQuery,
): readonly StoredObject<Name>[] {
  const store = useObjectStore();
  const subscribe = useCallback(
    (listener: () => void) => store.subscribe(className, listener),
    [store, className],
  );
  const [keepEqual] = useState(createEqualListKeeper<StoredObject<Name>>);
  return useSyncExternalStore(subscribe, () => {
    const objects = store.getObjects(className);
    return query ? keepEqual(objects.filter(toFilter(query))) : objects;
  });
}

/** The stored objects of a class at the time of this render. A later write does not cause a new render. */
export function useCacheObjects<Name extends ClassName>(
  className: Name,
): readonly StoredObject<Name>[] {
  return useObjectStore().getObjects(className);
}

/**
 * Returns the former list as long as the new one has the same items. Filtering creates a new list every time, which React would
 * take for a change: it would render again and again, and run all effects that depend on the list.
 */
function createEqualListKeeper<T>() {
  let kept: readonly T[] = [];
  return (list: readonly T[]) => {
    const isEqual =
      list.length === kept.length && list.every((item, index) => item === kept[index]);
    if (!isEqual) kept = list;
    return kept;
  };
}
