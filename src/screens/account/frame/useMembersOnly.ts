import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useSession } from '@/domain/account';
import { NavigationIdentifier, openTab } from '@/state';

/**
 * For pages that show what only the member may see. When the session has ended, the one in front gives way to the sign-in
 * page. Others wait until they are: whatever lies above them, such as a check-in, goes on without an account.
 */
export function useMembersOnly(isSigningOut = false): void {
  const { isAnonymousUser } = useSession();
  const isInFront = useIsFocused();
  const mustLeave = isAnonymousUser && isInFront && !isSigningOut;
  useEffect(() => {
    if (mustLeave) openTab(NavigationIdentifier.QuiloraTabScreen);
  }, [mustLeave]);
}
