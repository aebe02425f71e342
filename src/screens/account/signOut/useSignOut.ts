import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useRunWithLoading } from '@/components';
import { signOut } from '@/domain/account';
import { sleep } from '@/model/utilities';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { returnToTabs } from '@/state';

import { SignOutModal } from './signOutModal';

const LOADING_PAGE_FADE_MS = 250;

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
        // Wait until this loading page has disappeared. Home opens with a loading picture of its own, and both at once would look
        // broken.
        setModal(null);
        await sleep(LOADING_PAGE_FADE_MS);
        // The traveller may already have opened another screen, for example to sign in again.
        if (navigation.isFocused()) returnToTabs();
      }),
    onIncompleteClose: returnToTabs,
  };
}
