import { useCallback, useState } from 'react';

import { type ApiError, convertToApiError, TravellerFacingError } from '@/model/errors';
import { networkState } from '@/platform/networkState';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';

/**
 * The error that a screen shows. `onFetchError`, for whatever the screen's work throws, logs and shows it; given the setter
 * of the screen's modal, it also closes the loading page. A failure that the screen tells in its own way goes to
 * `logFailure`.
 */
export function useError(pageName: string, setModal?: (none: null) => void) {
  const [error, setError] = useState<ApiError>();

  const logFailure = useCallback(
    (failure: unknown) => logger.log(convertErrorToLoggerEvent(pageName, failure)),
    [pageName],
  );

  const onFetchError = useCallback(
    async (failure: unknown) => {
      logFailure(failure);
      // While there is no connection the app itself says so.
      const isShown = failure instanceof TravellerFacingError || (await isNetworkConnected());
      if (isShown) setError(convertToApiError(failure));
      setModal?.(null);
    },
    [logFailure, setModal],
  );
  const onErrorClose = useCallback(() => setError(undefined), []);

  return { error, setError, onFetchError, logFailure, onErrorClose };
}

/** Not known counts as no. */
const isNetworkConnected = (): Promise<boolean> =>
  networkState.isOnline().then(
    isOnline => isOnline === true,
    () => false,
  );
