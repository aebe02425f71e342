import { Text } from 'react-native';

import {
  ChangesLostDialog,
  ExitFlowDialog,
  InformativeDialog,
  LoadingPage,
  Modals,
} from '@/components';
import { useLocalization } from '@/localization';
import { AmountCurrencySymbol, formatAmount } from '@/model/amounts';
import { useTheme } from '@/theme';
import { FareTypeBottomSheet } from '@/widgets/fares';
import { ChangeFlightInfoBottomSheet } from '@/widgets/flights';

import { SelectedFlightsModal } from './selectedFlightsModal';
import { getStyles } from './styles';
import type { useSelectedFlightsScreen } from './useSelectedFlightsScreen';

interface SelectedFlightsModalsProps {
  screen: ReturnType<typeof useSelectedFlightsScreen>;
}

export function SelectedFlightsModals({ screen }: SelectedFlightsModalsProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { flight, closeModal } = screen;
  return (
    <Modals
      modals={{
        [SelectedFlightsModal.InfoBottomSheet]: () => (
          <ChangeFlightInfoBottomSheet onDismiss={closeModal} />
        ),
        [SelectedFlightsModal.SeatUnavailable]: () => (
          <InformativeDialog
            titleText={localize('selectedFlights.seatUnavailable.title').trim()}
            primaryButtonText={localize('selectedFlights.seatUnavailable.cta')}
            onPrimaryButtonPress={screen.onSeatsPress}
          >
            <Text style={styles.dialogText}>
              {localize('selectedFlights.seatUnavailable.label1')}
              <Text style={styles.credit}>
                {formatAmount({
                  amount: screen.seatCredit ?? 0,
                  currencyVariant: screen.currency,
                  currencySymbol: AmountCurrencySymbol.Dollar,
                })}
              </Text>
              {localize('selectedFlights.seatUnavailable.label2')}
            </Text>
          </InformativeDialog>
        ),
        [SelectedFlightsModal.FareTypeBottomSheet]: () => (
          <FareTypeBottomSheet
            selectedFareType={flight?.fareType}
            mixedFareTabs={flight?.fareTypeTabs}
            isLegacyBooking={flight?.isLegacyBooking}
            onDismiss={closeModal}
          />
        ),
        [SelectedFlightsModal.Loading]: () => (
          <LoadingPage title={localize('selectedFlights.loading')} />
        ),
        [SelectedFlightsModal.Exit]: () => (
          <ExitFlowDialog onCancel={closeModal} onAccept={screen.leave} />
        ),
        [SelectedFlightsModal.LoadingSeats]: () => (
          <LoadingPage title={localize('seatSelectionModal.loading.title')} />
        ),
        [SelectedFlightsModal.ChangesLost]: () => <ChangesLostDialog onClose={screen.leave} />,
      }}
      currentModal={screen.currentModal}
      error={screen.error}
      onErrorClose={screen.onErrorClose}
    />
  );
}
