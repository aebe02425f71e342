import { useEffect } from 'react';

import { fetchNavitaireUser, useSession } from '@/domain/account';
import { useConnectivity } from '@/domain/device';
import { noop } from '@/model/utilities';

/** Shows the stored profile at once and renews it behind. Keep `onFailure` the same from one drawing to the next. */
export function useRefreshedProfile(onFailure: (failure: unknown) => unknown = noop) {
  const { user, isAnonymousUser } = useSession();
  const { isNetworkConnected } = useConnectivity();
  const canRefresh = isNetworkConnected === true && !isAnonymousUser;
  useEffect(() => {
    if (canRefresh) fetchNavitaireUser().catch(onFailure);
  }, [canRefresh, onFailure]);
  return user;
}
