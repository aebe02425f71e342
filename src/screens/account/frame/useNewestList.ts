import { useCallback, useEffect } from 'react';

import { useAnswer, useNewestCallback, useVisits } from '@/hooks/common';
import { useConnectivity } from '@/hooks/device';
import { noop } from '@/model/utilities';

/**
 * Shows the list that a page was opened with, and renews it behind whenever the member comes back to the page or to the app,
 * and when the network returns. What a save hands over takes its place at once. `load` stays the same from one drawing to
 * the next.
 */
export function useNewestList<Item>(given: Item[], load: () => Promise<Item[]>): Item[] {
  const [newest, loadNewest] = useAnswer(
    useCallback(async () => ({ given, list: await load() }), [given, load]),
  );
  const renew = useNewestCallback(() => void loadNewest().catch(noop));
  useVisits(renew);
  const { isNetworkRestored } = useConnectivity();
  useEffect(() => {
    if (isNetworkRestored) renew();
  }, [isNetworkRestored, renew]);
  return newest?.given === given ? newest.list : given;
}
