import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useLatestCallback } from './useLatestCallback';

/**
 * For a page that the traveller can pull down to refresh. `isRefreshing` ends when they leave the screen, even if `load` is still
 * running. Otherwise, iPhones would show an indicator that stands still, above an empty stripe, when they come back:
 * https://github.com/facebook/react-native/issues/53987
 */
export function useRefreshing(load: () => Promise<void>) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  useFocusEffect(useCallback(() => () => setIsRefreshing(false), []));
  const onRefresh = useLatestCallback(async () => {
    setIsRefreshing(true);
    await load().finally(() => setIsRefreshing(false));
  });
  return { isRefreshing, onRefresh };
}
