import { InformativeDialog, LoadingPage, Modals, StaticLoading } from '@/components';
import { useLocalization } from '@/localization';
import { FareTypeBottomSheet } from '@/widgets/fares';
import { ChangeFlightInfoBottomSheet } from '@/widgets/flights';

import { ChangeFlightScreenModal } from './changeFlightScreenModal';
import type { useChangeFlightScreen } from './useChangeFlightScreen';

interface ChangeFlightModalsProps {
  screen: ReturnType<typeof useChangeFlightScreen>;
}

export function ChangeFlightModals({ screen }: ChangeFlightModalsProps) {
  const { localize } = useLocalization();
  const { fareSheetFlight, closeModal } = screen;
  return (
    <Modals
      modals={{
        [ChangeFlightScreenModal.InfoBottomSheet]: () => (
          <ChangeFlightInfoBottomSheet onDismiss={closeModal} />
        ),
        [ChangeFlightScreenModal.FareTypeBottomSheet]: () => (
          <FareTypeBottomSheet
            selectedFareType={fareSheetFlight?.fareType}
            mixedFareTabs={fareSheetFlight?.fareTypeTabs}
            isLegacyBooking={fareSheetFlight?.isLegacyBooking}
            onDismiss={closeModal}
          />
        ),
        [ChangeFlightScreenModal.CancelCheckInVerificationModal]: () => (
          <InformativeDialog
            titleText={localize('changeFlight.verification.cancel.title')}
            secondaryText={localize('changeFlight.verification.cancel.body')}
            primaryButtonText={localize('changeFlight.verification.cancel.cancelCta')}
            onPrimaryButtonPress={closeModal}
            secondaryButtonText={localize('changeFlight.verification.cancel.okCta')}
            onSecondaryButtonPress={screen.onVerificationConfirm}
            isHorizontalCTAs
          />
        ),
        [ChangeFlightScreenModal.ChangeFlightError]: () => (
          <InformativeDialog
            titleText={localize('changeFlight.error.modal.title')}
            secondaryText={localize('changeFlight.error.modal.body')}
            primaryButtonText={localize('changeFlight.error.modal.primaryCta')}
            onPrimaryButtonPress={screen.leave}
          />
        ),
        [ChangeFlightScreenModal.LoadingFlights]: () => (
          <StaticLoading title={localize('flightSearch.loading.title')} animateTitle />
        ),
        [ChangeFlightScreenModal.Loading]: () => (
          <LoadingPage title={localize('changeFlight.loading.title')} />
        ),
      }}
      currentModal={screen.currentModal}
      error={screen.error}
      onErrorClose={screen.onErrorClose}
    />
  );
}
