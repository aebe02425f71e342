import { useEffect } from 'react';

import { fetchNavitaireUser, useSession } from '@/domain/account';
import { useConnectivity } from '@/domain/device';
import { noop } from '@/model/utilities';

/** Returns the stored profile, and refreshes it in the background. Always pass the same function as `onFailure`. */
export function useRefreshedProfile(onFailure: (failure: unknown) => unknown = noop) {
  const { user, isAnonymousUser } = useSession();
  const { isNetworkConnected } = useConnectivity();
  const canRefresh = isNetworkConnected === true && !isAnonymousUser;
  useEffect(() => {
    if (canRefresh) fetchNavitaireUser().catch(onFailure);
  }, [canRefresh, onFailure]);
  return user;
}
