/*
 * Maps each `PlaygroundModal` to a sample and draws the one that the playground's state names. A
 * button elsewhere sets `currentModal`, `PlaygroundModals` reads it through the hook, and `Modals`
 * receives it together with the table. The samples end by calling `closeModal`, either from their
 * own buttons or, for loading pages, from a timer in `AutoClosing`. Choices made in a sample go
 * back into the same state, so they are not lost with the component.
 */
import { type ReactNode, useEffect } from 'react';
import { Text, View } from 'react-native';

import {
  AppBottomSheet,
  Button,
  InformativeDialog,
  LoadingPage,
  Modal,
  Modals,
  StaticLoading,
} from '@/components';
import { localize } from '@/localization';
import { AircraftType, FareType } from '@/model/enumerations';
import { noop } from '@/model/utilities';
import { useTheme } from '@/theme';
import { FareTypeBottomSheet, YourFareSheet } from '@/widgets/fares';
import { FlightStatusLoading } from '@/widgets/flights';
import { DropdownSeatMap, SeatSelectionSheet } from '@/widgets/seats';
import {
  ChangeFlightCompleteLoading,
  CheckInCompleteLoading,
  FlightDetails,
} from '@/widgets/trips';

import { flightDetailsMockData } from './flightDetailsMockData';
import { PlaygroundModal } from './playgroundModal';
import { airports, journey } from './sampleJourney';
import { soldOutOffer } from './sampleOffer';
import { getStyles } from './styles';
import { changePlayground, closeModal, usePlaygroundScreen } from './usePlaygroundScreen';

/** Draws the open modal. When it changes, the gallery is not drawn again. */
export function PlaygroundModals() {
  return <Modals modals={MODALS} currentModal={usePlaygroundScreen('currentModal')} />;
}

/**
 * The `Record` type demands an entry for each member of `PlaygroundModal`, so a new member does
 * not compile until it has a sample. The entries are functions, so texts are localized when a
 * sample is drawn and not when this module loads. They call no hooks themselves: samples that need
 * hooks are components of their own, such as `Example`.
 */
const MODALS: Record<PlaygroundModal, () => ReactNode> = {
  // The five loading pages have no button that closes them, so each is wrapped in `AutoClosing`.
  [PlaygroundModal.LoadingPage]: () => (
    <AutoClosing>
      <LoadingPage title="Loading airports..." />
    </AutoClosing>
  ),
  [PlaygroundModal.FlightStatusLoading]: () => (
    <AutoClosing>
      <FlightStatusLoading title="Loading flight status" />
    </AutoClosing>
  ),
  [PlaygroundModal.CheckInCompleteLoading]: () => (
    <AutoClosing>
      <CheckInCompleteLoading
        title={localize('checkInComplete.loading.title')}
        subtitle={localize('checkInComplete.loading.subtitle')}
      />
    </AutoClosing>
  ),
  [PlaygroundModal.FlightSearchLoading]: () => (
    <AutoClosing>
      <StaticLoading title="Loading flights..." />
    </AutoClosing>
  ),
  [PlaygroundModal.ChangeFlightCompleteLoading]: () => (
    <AutoClosing>
      <ChangeFlightCompleteLoading />
    </AutoClosing>
  ),
  [PlaygroundModal.Example]: () => <Example />,
  [PlaygroundModal.InformativeDialog]: () => (
    <InformativeDialog
      titleText={localize('flightStatus.routeSearch.noFlightsScheduled.modal.title')}
      secondaryText={localize('flightStatus.routeSearch.noFlightsScheduled.modal.body')}
      primaryButtonText={localize('flightStatus.gotIt.cta.title')}
      onPrimaryButtonPress={closeModal}
    />
  ),
  // Differs from the next sample in `wrapContent` and in having no subtitle, so both forms of the
  // sheet can be compared.
  [PlaygroundModal.BottomSheet]: () => (
    <AppBottomSheet wrapContent title="Bottom Sheet" onDismiss={closeModal}>
      <SheetText>Bottom Sheet Content Wrapped!</SheetText>
    </AppBottomSheet>
  ),
  [PlaygroundModal.BottomSheetSubtitle]: () => (
    <AppBottomSheet title="Bottom Sheet" subtitle="Bottom Sheet subtitle" onDismiss={closeModal}>
      <SheetText>Bottom Sheet Content!</SheetText>
    </AppBottomSheet>
  ),
  // This entry and the next show the same sheet for two types of aircraft.
  [PlaygroundModal.BottomSheetSeatSelectionE195]: () => (
    <SeatLegend aircraftType={AircraftType.E195} />
  ),
  [PlaygroundModal.BottomSheetSeatSelectionQ400]: () => (
    <SeatLegend aircraftType={AircraftType.Q400} />
  ),
  [PlaygroundModal.SeatMapFlightDropdown]: () => <SeatMapFlights />,
  // Only closing has an effect here. Selecting a fare or asking for flight details calls `noop`,
  // so the sheet stays open.
  [PlaygroundModal.YourFareSheet]: () => (
    <YourFareSheet
      flight={soldOutOffer}
      isBrevanClassicTapped={false}
      isAdditionalChargesApplicable
      shouldChangeReturnFlight
      onClose={closeModal}
      onViewFlightDetails={noop}
      onSelectFare={noop}
    />
  ),
  [PlaygroundModal.FareType]: () => <FareTypeSheet />,
  [PlaygroundModal.FlightDetails]: () => (
    <AppBottomSheet title={localize('flightDetails.title')} onDismiss={closeModal}>
      <FlightDetails {...flightDetailsMockData} />
    </AppBottomSheet>
  ),
};

/**
 * Three seconds, counted from when the page appears.
 */
const LOADING_PAGE_MS = 3000;

/** Closes a loading page after some seconds, because nothing else does. */
function AutoClosing({ children }: { children: ReactNode }) {
  // The empty list of dependencies starts the timer once, so drawing the page again does not
  // extend its time. The cleanup matters if the page goes away early: without it, a page that was
  // left after one second would still call `closeModal` two seconds later and close whatever modal
  // is open by then.
  useEffect(() => {
    const timer = setTimeout(closeModal, LOADING_PAGE_MS);
    return () => clearTimeout(timer);
  }, []);
  return children;
}

/**
 * The smallest sample of a `Modal`. The back key and the button both have to be given
 * `closeModal`, since each has its own callback.
 */
function Example() {
  const styles = getStyles(useTheme());
  return (
    <Modal label="Title" onBackKey={closeModal}>
      <View style={styles.column}>
        <Text style={styles.messageBody}>Title</Text>
        <Text style={styles.messageBody}>Hello world!</Text>
        <Button variant="secondary" text="Close" onPress={closeModal} />
      </View>
    </Modal>
  );
}

/**
 * Shared by the two seat samples. The fare and the flight number are fixed, so only the aircraft
 * makes a difference.
 */
const SeatLegend = ({ aircraftType }: { aircraftType: AircraftType }) => (
  <SeatSelectionSheet
    aircraftType={aircraftType}
    fareType={FareType.Pinnar}
    flightNumber="1234"
    onClose={closeModal}
  />
);

/**
 * The selected segment makes a round trip: a choice is written with `changePlayground`, and the
 * hook then returns it as the new `currentSegmentKey`. Choosing a flight does not close the sheet,
 * because only `onClose` does that.
 */
const SeatMapFlights = () => (
  <DropdownSeatMap
    journeyList={[journey]}
    currentSegmentKey={usePlaygroundScreen('currentSegmentKey')}
    airports={airports}
    onFlightSegmentChange={currentSegmentKey => changePlayground({ currentSegmentKey })}
    onClose={closeModal}
  />
);

/**
 * Shows the fare type and the kind of booking that are set in the playground's state. The sheet
 * gets no callback for a choice, so it can only be dismissed.
 */
const FareTypeSheet = () => (
  <FareTypeBottomSheet
    selectedFareType={usePlaygroundScreen('selectedFareType')}
    isLegacyBooking={usePlaygroundScreen('isLegacyBooking')}
    onDismiss={closeModal}
  />
);

/**
 * Accepts only a plain string, because the text is put straight into a `Text` with the style for
 * sheets.
 */
function SheetText({ children }: { children: string }) {
  return <Text style={getStyles(useTheme()).sheetContent}>{children}</Text>;
}
