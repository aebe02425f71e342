import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useLatestCallback } from './useLatestCallback';

/**
 * For a page that the traveller can pull down to refresh. `isRefreshing` ends when they leave the screen, even if `load` is still
 * running. Otherwise, iPhones would show an indicator that stands still, above an empty stripe, when they come back:
 * https://github.com/facebook/react-native/issues/53987
 */
export function useRefreshing(load: () => Promise<void>) {
  const [shownRefresh, setShownRefresh] = useState<Promise<void>>();
  useFocusEffect(useCallback(() => () => setShownRefresh(undefined), []));
  const onRefresh = useLatestCallback(async () => {
    const refresh = load();
    setShownRefresh(refresh);
    // After a return to the screen, a newer refresh may be shown.
    await refresh.finally(() => setShownRefresh(shown => (shown === refresh ? undefined : shown)));
  });
  return { isRefreshing: shownRefresh !== undefined, onRefresh };
}
