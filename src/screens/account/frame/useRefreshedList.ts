import { useCallback, useEffect } from 'react';

import { useLatestCallback, useLatestResult, useOnScreenVisit } from '@/domain/common';
import { useConnectivity } from '@/domain/device';
import { noop } from '@/model/utilities';

/**
 * Returns the list with which a page was opened, and refreshes it in the background when the page is shown, when the member
 * returns to the app, and when the network returns. A new `initialList`, for example after a save, replaces the list at once.
 * Always pass the same function as `load`.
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
