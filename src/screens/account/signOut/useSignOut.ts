import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useRunWithLoading } from '@/components';
import { signOut } from '@/domain/account';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { returnToTabs } from '@/state';

import { SignOutModal } from './signOutModal';

export function useSignOut() {
  const navigation = useNavigation();
  const [currentModal, setModal] = useState<SignOutModal | null>(SignOutModal.Question);
  const runWithLoading = useRunWithLoading(setModal, failure => {
    logger.log(convertErrorToLoggerEvent('signOut', failure));
    setModal(SignOutModal.Incomplete);
  });
  return {
    currentModal,
    signOutMember: () =>
      runWithLoading(SignOutModal.Loading, async () => {
        await signOut();
        // If the session ended meanwhile, the app has closed this screen, and the traveller may already be signing in again.
        if (navigation.isFocused()) returnToTabs();
      }),
    onIncompleteClose: returnToTabs,
  };
}
