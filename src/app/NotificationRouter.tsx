import {
  ChangesLostDialog,
  FlightUnavailableDialog,
  LoadingPage,
  Modals,
  OfflineModal,
} from '@/components';
import { useLocalization } from '@/localization';

import { NotificationModals, useNotificationRouter } from './useNotificationRouter';

/** Opens the target of a pressed notification, as soon as the tabs are shown and no screen holds notifications back. */
export function NotificationRouter() {
  const { localize } = useLocalization();
  const { currentModal, error, handleModalClose, onOfflineModalCTATap, onErrorClose } =
    useNotificationRouter();
  return (
    <Modals
      currentModal={currentModal}
      error={error}
      onErrorClose={onErrorClose}
      modals={{
        [NotificationModals.Loading]: () => <LoadingPage title={localize('home.loading')} />,
        [NotificationModals.FlightUnavailable]: () => (
          <FlightUnavailableDialog onClose={handleModalClose} />
        ),
        [NotificationModals.ChangesLost]: () => <ChangesLostDialog onClose={handleModalClose} />,
        [NotificationModals.Offline]: () => (
          <OfflineModal onPrimaryButtonPress={onOfflineModalCTATap} />
        ),
      }}
    />
  );
}
