import { useEffect } from 'react';

import { fetchNavitaireUser, useSession } from '@/hooks/account';
import { useConnectivity } from '@/hooks/device';
import { noop } from '@/model/utilities';

/** Shows the stored profile at once and renews it behind. Keep `onFailure` the same from one drawing to the next. */
export function useRenewedProfile(onFailure: (failure: unknown) => unknown = noop) {
  const { user, isAnonymousUser } = useSession();
  const { isNetworkConnected } = useConnectivity();
  const canRenew = isNetworkConnected === true && !isAnonymousUser;
  useEffect(() => {
    if (canRenew) fetchNavitaireUser().catch(onFailure);
  }, [canRenew, onFailure]);
  return user;
}
