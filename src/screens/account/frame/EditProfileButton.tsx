import { useState } from 'react';

import { LoadingPage, Modals, useRunWithLoading } from '@/components';
import { loadSessionUser } from '@/domain/account';
import { useError } from '@/domain/common';
import { type TextKey, useLocalization } from '@/localization';

import { EditButton } from './EditButton';

interface EditProfileButtonProps {
  text?: TextKey;
  openForm: () => void;
}

/**
 * Opens a form that is filled with the member's profile. An outdated profile is refreshed first. If that fails, the form does not
 * open.
 */
export function EditProfileButton({ text, openForm }: EditProfileButtonProps) {
  const { localize } = useLocalization();
  const [currentModal, setModal] = useState<'loading' | null>(null);
  const { error, onFetchError, onErrorClose } = useError('EditProfileButton');
  const runWithLoading = useRunWithLoading(setModal, onFetchError);
  const refreshAndOpen = async () => {
    await loadSessionUser();
    openForm();
  };
  return (
    <>
      <EditButton text={text} onPress={() => void runWithLoading('loading', refreshAndOpen)} />
      <Modals
        modals={{ loading: () => <LoadingPage title={localize('myAccount.loading')} /> }}
        currentModal={currentModal}
        error={error}
        onErrorClose={onErrorClose}
      />
    </>
  );
}
