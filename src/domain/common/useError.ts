import { useCallback, useState } from 'react';

import { type ApiError, convertToApiError, TravellerFacingError } from '@/model/errors';
import { networkState } from '@/platform/networkState';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';

/**
 * The error that a screen shows. Pass each failure to `onFetchError`, which logs and shows it. With `setModal`, this also closes
 * the loading page. If the screen reports a failure in its own way, pass the failure to `logFailure` instead.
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
      // Without a network, the app already shows a message about that.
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
