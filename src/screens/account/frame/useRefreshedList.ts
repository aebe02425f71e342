import { useCallback, useEffect } from 'react';

import { useLatestResult, useLatestCallback, useOnScreenVisit } from '@/domain/common';
import { useConnectivity } from '@/domain/device';
import { noop } from '@/model/utilities';

/**
 * Shows the list that a page was opened with, and renews it behind whenever the member comes back to the page or to the app,
 * and when the network returns. What a save hands over takes its place at once. `load` stays the same from one drawing to
 * the next.
 */
export function useRefreshedList<Item>(initialList: Item[], load: () => Promise<Item[]>): Item[] {
  const [newest, loadNewest] = useLatestResult(
    useCallback(async () => ({ initialList, list: await load() }), [initialList, load]),
  );
  const refresh = useLatestCallback(() => void loadNewest().catch(noop));
  useOnScreenVisit(refresh);
  const { isNetworkRestored } = useConnectivity();
  useEffect(() => {
    if (isNetworkRestored) refresh();
  }, [isNetworkRestored, refresh]);
  return newest?.initialList === initialList ? newest.list : initialList;
}
