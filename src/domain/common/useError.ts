import { useCallback, useState } from 'react';

import { type ApiError, convertToApiError, TravellerFacingError } from '@/model/errors';
import { networkState } from '@/platform/networkState';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';

/**
 * The error that a screen shows. Pass what the screen's work throws to `onFetchError`, which logs and shows it, and closes the
 * loading page if it has `setModal`. If the screen reports a failure in its own way, pass it to `logFailure`.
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
      // Without a network, the app shows its own message.
      const isShown = failure instanceof TravellerFacingError || (await isNetworkConnected());
      if (isShown) setError(convertToApiError(failure));
      setModal?.(null);
    },
    [logFailure, setModal],
  );
  const onErrorClose = useCallback(() => setError(undefined), []);

  return { error, setError, onFetchError, logFailure, onErrorClose };
}

/** False if it is unknown. */
const isNetworkConnected = (): Promise<boolean> =>
  networkState.isOnline().then(
    isOnline => isOnline === true,
    () => false,
  );
