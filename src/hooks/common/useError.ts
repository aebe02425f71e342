import { useCallback, useState } from 'react';

import { type ApiError, createError, getDefaultError, ToldError } from '@/model/errors';
import { networkState } from '@/platform/networkState';

/**
 * The error that a screen shows. Give it the setter of the screen's modal: `onFetchError`, for whatever the screen's
 * work throws, then also closes the loading page.
 */
export function useError(setModal?: (none: null) => void) {
  const [error, setError] = useState<ApiError>();

  const onFetchError = useCallback(
    async (failure: unknown) => {
      if (failure instanceof ToldError) {
        setError(createError(failure.texts));
        // While there is no connection the app itself says so.
      } else if (await isNetworkConnected()) {
        setError(getDefaultError(failure instanceof Error ? failure.message : String(failure)));
      }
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
