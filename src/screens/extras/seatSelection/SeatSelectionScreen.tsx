/*
 * Lays out the seat selection screen and wires it to its state; the component makes no decisions
 * about seats itself. One hook supplies the data and the handlers, and these flow down into the
 * app bar, the cabin, the cart with its passenger list, and the modals. A tap in one of them calls
 * a handler, which changes the shared selection, and the next render passes the result to the
 * others. An empty list of seat rows replaces only the cabin, so the cart and its button still
 * lead onwards.
 */
import { View } from 'react-native';

import { useHeaderFocus } from '@/components';
import { useLocalization } from '@/localization';
import { getCityName } from '@/model/flights';
import { useTheme } from '@/theme';
import { CartSummary } from '@/widgets/cart';
import { SeatMapAppBar } from '@/widgets/seats';

import { HEADER_DELAY_MS } from '../frame';
import { Cabin } from './Cabin';
import { PassengerList } from './PassengerList';
import { SeatMapUnavailable } from './SeatMapUnavailable';
import { SeatSelectionModals } from './SeatSelectionModals';
import { getStyles } from './styles';
import { useSeatSelectionScreen } from './useSeatSelectionScreen';

/** Lets the traveller choose the passengers' seats, one flight after the other. */
export function SeatSelectionScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const screen = useSeatSelectionScreen();
  // The segment may be undefined. Both city lookups then receive an empty station code instead of
  // failing.
  const { segment, airports, isE195Aircraft } = screen;
  // This component stays mounted while the traveller goes from flight to flight, so mounting
  // cannot signal that another flight is shown. The segment key does that for the hook.
  const header = useHeaderFocus({ afterMs: HEADER_DELAY_MS, subject: screen.segmentKey });
  // The button's text follows the same `isLastSegment` that decides what `onSubmit` does: on
  // flight 1 of 2 it offers the next flight, on flight 2 it completes the selection.
  return (
    <View style={styles.screen}>
      <SeatMapAppBar
        ref={header}
        flightSegmentIndex={screen.flightIndex}
        totalFlightSegments={screen.flightCount}
        departureAirportCity={getCityName(segment?.designator?.origin ?? '', airports)}
        arrivalAirportCity={getCityName(segment?.designator?.destination ?? '', airports)}
        openDropdown={screen.openFlightDropdown}
        onLeftIconPress={screen.onBackPressed}
        onRightIconPress={screen.openLegend}
      />
      {screen.seatRows.length === 0 ? (
        <SeatMapUnavailable />
      ) : (
        <Cabin
          // The key makes the cabin of another flight start at its nose, even if the traveller has scrolled down.
          key={screen.segmentKey}
          seatRows={screen.seatRows}
          isE195Aircraft={isE195Aircraft}
          isGrey={screen.isRestrictedSSR}
          isAnySeatOpen={screen.isAnySeatOpen}
          currentPassenger={screen.currentPassenger}
          onSeatTap={screen.selectSeat}
        />
      )}
      <CartSummary
        totalTitle={localize('summary.cart.total')}
        totalPrice={screen.totalFees}
        currencyCode={screen.currencyCode}
        buttonTitle={localize(
          screen.isLastSegment
            ? 'seatSelection.cart.done.cta'
            : 'seatSelection.cart.nextFlight.cta',
        )}
        onButtonTap={screen.onSubmit}
        contentHorizontalPadding={0}
        contentBottomPadding={0}
        startExpanded={screen.isBrevanManaged}
      >
        <PassengerList
          passengers={screen.passengers}
          currentPassengerKey={screen.passengerKey}
          flight={{
            isE195Aircraft,
            isDayOfDeparture: screen.isDayOfDeparture,
            isIROPDowngrade: screen.isCurrentJourneyIROPDowngrade,
            isFlightFull: screen.isFlightFull,
          }}
          hasChoice={screen.isAnySeatOffered || screen.isFlightFull}
          onSelect={screen.selectPassenger}
          onClearSeat={screen.clearSeat}
        />
      </CartSummary>
      <SeatSelectionModals screen={screen} />
    </View>
  );
}
