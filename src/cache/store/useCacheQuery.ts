import { useCallback, useState, useSyncExternalStore } from 'react';

import { useObjectStore } from './CacheProvider';
import { type CacheQuery, toFilter } from './cacheQuery';
import type { ClassName, StoredObject } from './storedObject';

/** The stored objects of a class, those that meet the query or all. Renders again when a write changes the result. */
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

/** The objects of a class as they are at this render. A later write does not cause another one. */
export function useCacheObjects<Name extends ClassName>(
  className: Name,
): readonly StoredObject<Name>[] {
  return useObjectStore().getObjects(className);
}

/**
 * A query whose limit moves with the clock is a new one at every render. Its result must not be, as long as it holds
 * the same objects: effects and memos that depend on it would run for ever.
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
