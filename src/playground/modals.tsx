/*
 * Maps the playground's modals to functions that draw them. Building the map draws nothing: an
 * element is created only when the function for a modal is called. The entries that can be
 * dismissed receive closeModal from the playground object and call it from their button or sheet,
 * so this code holds no open or closed state of its own.
 */
import type { ReactNode } from 'react';
import { Text } from 'react-native';

import {
  AppBottomSheet,
  Button,
  InformativeDialog,
  LoadingPage,
  Modal,
  StaticLoading,
} from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';
import { FlightStatusLoading } from '@/widgets/flights';
import {
  ChangeFlightCompleteLoading,
  CheckInCompleteLoading,
  FlightDetails,
} from '@/widgets/trips';

import { PlaygroundModal } from './playgroundModal';
import { sampleFlight } from './sampleFlight';
import { getStyles } from './styles';
import type { Playground } from './usePlaygroundScreen';

/**
 * Passed down explicitly, since the components below have no other access to the playground.
 */
interface ModalProps {
  closeModal: () => void;
}

/** What each modal of the playground draws. */
export const getPlaygroundModals = ({
  closeModal,
}: Playground): Partial<Record<PlaygroundModal, () => ReactNode>> => ({
  // Gets no closeModal, like the other loading and completion entries here, so nothing passed to
  // it can end it; that has to happen from outside.
  [PlaygroundModal.LoadingPage]: () => <LoadingPage title="Loading airports..." />,
  [PlaygroundModal.FlightStatusLoading]: () => (
    <FlightStatusLoading title="Loading flight status" />
  ),
  [PlaygroundModal.FlightSearchLoading]: () => <StaticLoading title="Loading flights..." />,
  [PlaygroundModal.CheckInComplete]: () => (
    <CheckInCompleteLoading title="Checked in!" subtitle="Boarding pass on its way" />
  ),
  [PlaygroundModal.ChangeFlightCompleteLoading]: () => <ChangeFlightCompleteLoading />,
  // A component rather than inline markup because it calls hooks. The map's entries are plain
  // functions, and a hook called directly in one would count as a hook of whichever component
  // calls it.
  [PlaygroundModal.Example]: () => <Example closeModal={closeModal} />,
  [PlaygroundModal.InformativeDialog]: () => <NoFlights closeModal={closeModal} />,
  // Sets wrapContent, unlike the other sheets, so the two kinds of sheet can be compared with
  // similarly short content.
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
  // Spreads the sample flight as the props of FlightDetails, so its fields must match what that
  // widget expects.
  [PlaygroundModal.FlightDetails]: () => (
    <AppBottomSheet title="Flight Details" onDismiss={closeModal}>
      <FlightDetails {...sampleFlight} />
    </AppBottomSheet>
  ),
});

/**
 * The Modal gets no dismiss handler, so the Close button is the one way out that is set up here.
 */
function Example({ closeModal }: ModalProps) {
  const styles = getStyles(useTheme());
  return (
    <Modal label="Title">
      <Text style={styles.messageBody}>Title</Text>
      <Text style={styles.messageBody}>Hello world!</Text>
      <Button variant="secondary" text="Close" onPress={closeModal} />
    </Modal>
  );
}

/**
 * Takes its texts from the flight status search, so the dialog shows real localized wording. Its
 * primary button closes it.
 */
function NoFlights({ closeModal }: ModalProps) {
  const { localize } = useLocalization();
  return (
    <InformativeDialog
      titleText={localize('flightStatus.routeSearch.noFlightsScheduled.modal.title')}
      secondaryText={localize('flightStatus.routeSearch.noFlightsScheduled.modal.body')}
      primaryButtonText={localize('flightStatus.gotIt.cta.title')}
      onPrimaryButtonPress={closeModal}
    />
  );
}

/**
 * Exists so that the sheets can use the themed style: reading the theme takes a hook, which needs
 * a component. It accepts a single string, not nested elements.
 */
function SheetText({ children }: { children: string }) {
  return <Text style={getStyles(useTheme()).sheetContent}>{children}</Text>;
}
