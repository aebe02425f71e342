import {
  AppBottomSheet,
  ExitFlowDialog,
  InformativeDialog,
  LoadingPage,
  Modals,
} from '@/components';
import { useLocalization } from '@/localization';
import { YourFareSheet } from '@/widgets/fares';
import { FlightDetails } from '@/widgets/trips';

import { ChangeFlightResultsModal } from './changeFlightResultsModal';
import type { useChangeFlightResults } from './useChangeFlightResults';

interface ChangeFlightResultsModalsProps {
  screen: ReturnType<typeof useChangeFlightResults>;
}

export function ChangeFlightResultsModals({ screen }: ChangeFlightResultsModalsProps) {
  const { localize } = useLocalization();
  const { tapped, openedDetails, closeModal } = screen;
  return (
    <Modals
      modals={{
        [ChangeFlightResultsModal.Loading]: () => (
          <LoadingPage title={localize('changeFlightResults.loading')} />
        ),
        [ChangeFlightResultsModal.RetrievingFlights]: () => (
          <LoadingPage title={localize('changeFlightResults.retrievingFlights')} />
        ),
        [ChangeFlightResultsModal.ExitFlow]: () => (
          <ExitFlowDialog onCancel={closeModal} onAccept={screen.leave} />
        ),
        [ChangeFlightResultsModal.FareUnavailable]: () =>
          tapped && (
            <InformativeDialog
              secondaryText={localize(tapped.fareUnavailableMessageId)}
              primaryButtonText={localize('changeFlightCard.modal.gotIt.CTA')}
              onPrimaryButtonPress={closeModal}
            />
          ),
        [ChangeFlightResultsModal.FareSheet]: () =>
          tapped && (
            <YourFareSheet
              flight={tapped.flight}
              isBrevanClassicTapped={tapped.isClassic}
              chosenFares={tapped.chosenFares}
              shouldChangeReturnFlight={screen.shouldChangeReturnFlight}
              isAdditionalChargesApplicable={screen.day.isAdditionalChargesApplicable}
              onClose={closeModal}
              onViewFlightDetails={inSheet => screen.openFlightDetails(tapped.flight, inSheet)}
              onSelectFare={fare => screen.onSelectFare(tapped.flight, fare)}
            />
          ),
        [ChangeFlightResultsModal.FlightDetails]: () =>
          openedDetails && (
            <AppBottomSheet title={localize('flightDetails.title')} onDismiss={closeModal}>
              <FlightDetails
                {...openedDetails}
                showViewFaresButton
                onViewFaresPressed={() => screen.onViewFares(openedDetails)}
              />
            </AppBottomSheet>
          ),
        [ChangeFlightResultsModal.ChangeFlightError]: () => (
          <InformativeDialog
            titleText={localize('changeFlightResults.error.title')}
            secondaryText={localize('changeFlightResults.error.body')}
            primaryButtonText={localize('changeFlightResults.error.primaryCta')}
            onPrimaryButtonPress={screen.leave}
          />
        ),
      }}
      currentModal={screen.currentModal}
      error={screen.error}
      onErrorClose={screen.onErrorClose}
    />
  );
}
