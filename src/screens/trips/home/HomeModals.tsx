import { AppBottomSheet, LoadingPage, Modals, OfflineModal } from '@/components';
import { useLocalization } from '@/localization';
import { FlightDetails } from '@/widgets/trips';

import { HomeModal } from './homeModal';
import type { useHomeScreen } from './useHomeScreen';

export function HomeModals({ screen }: { screen: ReturnType<typeof useHomeScreen> }) {
  const { localize } = useLocalization();
  const { flightDetails, closeModal } = screen;
  return (
    <Modals
      modals={{
        [HomeModal.Loading]: () => <LoadingPage title={localize('home.loading')} />,
        [HomeModal.Offline]: () => <OfflineModal onPrimaryButtonPress={closeModal} />,
        [HomeModal.FlightDetailsSheet]: () =>
          flightDetails && (
            <AppBottomSheet title={localize('flightDetails.title')} onDismiss={closeModal}>
              <FlightDetails {...flightDetails} showViewFaresButton={false} />
            </AppBottomSheet>
          ),
      }}
      currentModal={screen.currentModal}
      error={screen.error}
      onErrorClose={screen.onErrorClose}
    />
  );
}
