/*
 * Keeps the notification choice of the settings page apart from the saved one, and saves it on
 * request. The saved value is loaded when the page opens.
 */
import { useEffect, useState } from 'react';

import { useRunWithLoading } from '@/components';
import { useSession } from '@/domain/account';
import { useError } from '@/domain/common';
import { areNotificationsWanted, setNotificationsWanted } from '@/domain/notifications';
import { createError } from '@/model/errors';
import { NavigationIdentifier } from '@/state';

import { SettingsModal } from './settingsModal';

/**
 * Shown when `setNotificationsWanted` resolves to a falsy value, as opposed to failing.
 */
const NOT_ALLOWED = createError({
  title: 'settings.notifications.notAllowed.title',
  message: 'settings.notifications.notAllowed.body',
});

export function useSettingsScreen() {
  const { user } = useSession();
  /** What is saved. Undefined after a failed save, because the save may have taken effect. */
  const [savedChoice, setSavedChoice] = useState<boolean | undefined>(false);
  /** What the traveller has chosen. Undefined until they press the switch. Until then, the switch shows what is saved. */
  const [choice, setChoice] = useState<boolean>();
  // The traveller's choice comes first, so a saved value that loads after a press doesn't flip the
  // switch back.
  const notificationToggle = choice ?? savedChoice ?? false;
  const { error, setError, onFetchError, onErrorClose } = useError(
    NavigationIdentifier.SettingsScreen,
  );
  useEffect(() => {
    areNotificationsWanted().then(setSavedChoice, onFetchError);
  }, [onFetchError]);

  const [currentModal, setModal] = useState<SettingsModal | null>(null);
  const runWithLoading = useRunWithLoading(setModal, failure => {
    // No boolean equals undefined, so the save button is enabled again and the traveller can
    // retry.
    setSavedChoice(undefined);
    return onFetchError(failure);
  });

  return {
    notificationToggle,
    // With false saved, one press gives true and enables saving. A second press gives false again
    // and disables it.
    notificationToggleSwitch: () => setChoice(!notificationToggle),
    isSaveEnabled: notificationToggle !== savedChoice,
    saveSettings: () =>
      runWithLoading(SettingsModal.Loading, async () => {
        const isDone = await setNotificationsWanted(notificationToggle, user?.customerNumber);
        // If the save isn't done, the saved value stays as it was, so the button remains enabled.
        if (isDone) setSavedChoice(notificationToggle);
        else setError(NOT_ALLOWED);
      }),
    currentModal,
    error,
    onErrorClose,
  };
}
