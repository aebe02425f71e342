import { useCallback, useState } from 'react';

import { type ApiError, describeFailure, ToldError } from '@/model/errors';
import { networkState } from '@/platform/networkState';

/**
 * The error that a screen shows. Give it the setter of the screen's modal: `onFetchError`, for whatever the screen's
 * work throws, then also closes the loading page.
 */
export function useError(setModal?: (none: null) => void) {
  const [error, setError] = useState<ApiError>();

  const onFetchError = useCallback(
    async (failure: unknown) => {
      // While there is no connection the app itself says so.
      const isTold = failure instanceof ToldError || (await isNetworkConnected());
      if (isTold) setError(describeFailure(failure));
      setModal?.(null);
    },
    [setModal],
  );
  const onErrorClose = useCallback(() => setError(undefined), []);

  return { error, setError, onFetchError, onErrorClose };
}

/** Not known counts as no. */
const isNetworkConnected = (): Promise<boolean> =>
  networkState.isOnline().then(
    isOnline => isOnline === true,
    () => false,
  );
