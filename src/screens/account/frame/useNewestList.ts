import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { noop } from '@/model/utilities';

/**
 * Shows the list that a page was opened with, and renews it behind whenever the page comes to the front. What a save hands
 * over takes its place at once. `load` stays the same from one drawing to the next.
 */
export function useNewestList<Item>(given: Item[], load: () => Promise<Item[]>): Item[] {
  const [newest, setNewest] = useState({ given, list: given });
  if (newest.given !== given) setNewest({ given, list: given });

  const isInFront = useIsFocused();
  useEffect(() => {
    if (!isInFront) return;
    let isAwaited = true;
    load().then(list => isAwaited && setNewest({ given, list }), noop);
    return () => {
      isAwaited = false;
    };
  }, [isInFront, given, load]);
  return newest.list;
}
