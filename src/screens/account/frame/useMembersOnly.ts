import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useSession } from '@/domain/account';
import { NavigationIdentifier, openTab } from '@/state';

/**
 * For pages that only a member may see. When the member is no longer signed in, the sign-in page opens instead. If another screen
 * is open above the page, this waits until that screen is closed. A check-in, for example, can continue without an account.
 */
export function useMembersOnly(isSigningOut = false): void {
  const { isAnonymousUser } = useSession();
  const isInFront = useIsFocused();
  const mustLeave = isAnonymousUser && isInFront && !isSigningOut;
  useEffect(() => {
    if (mustLeave) openTab(NavigationIdentifier.QuiloraTabScreen);
  }, [mustLeave]);
}
