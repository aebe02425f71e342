import { useState } from 'react';

import { LoadingPage, Modals, useWrite } from '@/components';
import { getRenewedUser } from '@/hooks/account';
import { useError } from '@/hooks/common';
import { type TextKey, useLocalization } from '@/localization';

import { EditButton } from './EditButton';

interface EditProfileButtonProps {
  text?: TextKey;
  openForm: () => void;
}

/** For a form that begins with what the profile says: an old profile is renewed first, and without it the page stays. */
export function EditProfileButton({ text, openForm }: EditProfileButtonProps) {
  const { localize } = useLocalization();
  const [currentModal, setModal] = useState<'loading' | null>(null);
  const { error, onFetchError, onErrorClose } = useError('EditProfileButton');
  const write = useWrite(setModal, onFetchError);
  const renewAndOpen = async () => {
    await getRenewedUser();
    openForm();
  };
  return (
    <>
      <EditButton text={text} onPress={() => void write('loading', renewAndOpen)} />
      <Modals
        modals={{ loading: () => <LoadingPage title={localize('myAccount.loading')} /> }}
        currentModal={currentModal}
        error={error}
        onErrorClose={onErrorClose}
      />
    </>
  );
}
