import { AppBottomSheet, LoadingPage, Modals, OfflineModal } from '@/components';
import { useLocalization } from '@/localization';
import type { ShownFlight } from '@/model/bookings';
import type { ApiError } from '@/model/errors';
import { FlightDetails } from '@/widgets/trips';

import { HomeModal } from './homeModal';

interface HomeModalsProps {
  currentModal: HomeModal | null;
  closeModal: () => void;
  flightDetails?: ShownFlight;
  error?: ApiError;
  onErrorClose: () => void;
}

export function HomeModals({ flightDetails, closeModal, ...current }: HomeModalsProps) {
  const { localize } = useLocalization();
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
      {...current}
    />
  );
}
