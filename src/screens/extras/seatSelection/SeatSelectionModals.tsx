/*
 * Lists the modals that the seat selection can show and connects them to the screen's state and
 * actions. The screen object decides through currentModal which entry applies, and the entries'
 * buttons call back into it. Most of them close through the same closeModal, while a few confirm a
 * step that the screen carries out. Errors go to the same Modals component. Each entry is a
 * function, so building the table does not yet create the dialogs.
 */
import { Text } from 'react-native';

import {
  ChangesLostDialog,
  ExitFlowDialog,
  InformativeDialog,
  LoadingPage,
  Modals,
  StaticLoading,
} from '@/components';
import { dialCallCentre } from '@/domain/common';
import { useLocalization } from '@/localization';
import { AmountCurrencySymbol, formatAmount } from '@/model/amounts';
import { AircraftType } from '@/model/enumerations';
import { SSR_PAX_CALL_CENTRE_PHONE_NUMBER } from '@/model/limits';
import { openPhoneURL } from '@/model/utilities';
import { useTheme } from '@/theme';
import { DropdownSeatMap, SeatSelectionSheet } from '@/widgets/seats';

import { ExtrasModal } from '../frame';
import { AssignedSeatDialog } from './AssignedSeatDialog';
import { SeatSelectionExitRowBottomSheet } from './SeatSelectionExitRowBottomSheet';
import { SeatSelectionModal } from './seatSelectionModal';
import { getStyles } from './styles';
import type { useSeatSelectionScreen } from './useSeatSelectionScreen';

/**
 * The void drops the result of openPhoneURL, so that the handler returns nothing.
 */
const callSpecialAssistance = () => void openPhoneURL(SSR_PAX_CALL_CENTRE_PHONE_NUMBER);

interface SeatSelectionModalsProps {
  /**
   * The type follows the hook's return value, so a renamed or removed member shows up here as a
   * compile error.
   */
  screen: ReturnType<typeof useSeatSelectionScreen>;
}

export function SeatSelectionModals({ screen }: SeatSelectionModalsProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { closeModal } = screen;

  // Builds the two dialogs about remaining exit row seats, which differ in their texts and in whom
  // they call. The message consists of three pieces, and the middle one can be pressed. For
  // 'child', its text is seatSelectionModal.exitRowSeatsRemaining.child.body2. The first piece is
  // trimmed at its start, because nothing comes before it.
  const exitRowsRemaining = (who: 'child' | 'ssr', call: () => void) => {
    const text = `seatSelectionModal.exitRowSeatsRemaining.${who}`;
    return (
      <InformativeDialog
        titleText={localize('seatSelectionModal.exitRowSeatsRemaining.title')}
        primaryButtonText={localize('seatSelectionModal.gotItCta')}
        onPrimaryButtonPress={closeModal}
        linkedText={[
          { text: localize(`${text}.body1`).trimStart() },
          { text: localize(`${text}.body2`), action: call },
          { text: localize(`${text}.body3`) },
        ]}
      />
    );
  };

  return (
    <Modals
      modals={{
        [ExtrasModal.Loading]: () => (
          <LoadingPage title={localize('seatSelectionModal.loading.title')} />
        ),
        // Does not use closeModal: in useExtrasFrame, the handler of this name leads back to the
        // first step during a check-in, and merely closes the dialog otherwise.
        [ExtrasModal.ChangesLost]: () => <ChangesLostDialog onClose={screen.onChangesLostClose} />,

        // Accepting is left to the screen, which must also take the sheet away, since the sheet
        // does not do so.
        [SeatSelectionModal.ExitRowSeatElegible]: () => (
          <SeatSelectionExitRowBottomSheet
            isElegible
            onClose={closeModal}
            onAccept={screen.acceptExitRowSeat}
          />
        ),
        // Has no onAccept, because this form offers nothing to accept.
        [SeatSelectionModal.ExitRowSeatInelegible]: () => (
          <SeatSelectionExitRowBottomSheet isElegible={false} onClose={closeModal} />
        ),
        [SeatSelectionModal.ExitRowSeatsRemainingChild]: () =>
          exitRowsRemaining('child', dialCallCentre),
        [SeatSelectionModal.ExitRowSeatsRemainingSSR]: () =>
          exitRowsRemaining('ssr', callSpecialAssistance),
        // What counts is the committed seat, not one selected on this screen. Without a current
        // passenger, the comparison gives false, and the dialog shows the text for a passenger
        // without a seat.
        [SeatSelectionModal.PassengerSSR]: () => (
          <AssignedSeatDialog
            hasSeat={screen.currentPassenger?.committedUnitKey !== undefined}
            onCall={dialCallCentre}
            onClose={closeModal}
          />
        ),

        [SeatSelectionModal.FlightDropdown]: () => (
          <DropdownSeatMap
            journeyList={screen.journeyList}
            currentSegmentKey={screen.segmentKey}
            airports={screen.airports}
            onFlightSegmentChange={screen.onFlightSegmentChange}
            onClose={closeModal}
          />
        ),
        // The legend knows two aircraft types, so everything that is not an E195 is shown as a
        // Q400. The flight number is empty if the segment or its identifier is missing.
        [SeatSelectionModal.Legend]: () => (
          <SeatSelectionSheet
            aircraftType={screen.isE195Aircraft ? AircraftType.E195 : AircraftType.Q400}
            fareType={screen.fareType}
            flightNumber={screen.segment?.identifier?.identifier ?? ''}
            onClose={closeModal}
          />
        ),

        // This dialog and the credit dialog both guard leaving the screen. They share
        // onConfirmBack for going ahead and closeModal for staying.
        [SeatSelectionModal.ExitSeatSelection]: () => (
          <ExitFlowDialog onCancel={closeModal} onAccept={screen.onConfirmBack} />
        ),
        // The primary button is the one that stays, and the secondary one leaves. The first text
        // is trimmed and followed by an explicit space, so that exactly one space stands before
        // the amount. The second text follows the amount directly and has to bring its own space
        // or punctuation.
        [SeatSelectionModal.Credit]: () => (
          <InformativeDialog
            titleText={localize('changeFlight.credit.modal.title')}
            primaryButtonText={localize('changeFlight.credit.modal.cancelCta')}
            onPrimaryButtonPress={closeModal}
            secondaryButtonText={localize('changeFlight.credit.modal.okCta')}
            onSecondaryButtonPress={screen.onConfirmBack}
            isHorizontalCTAs
          >
            <Text style={styles.dialogText}>
              {localize('changeFlight.credit.modal.body1').trimEnd()}{' '}
              <Text style={styles.credit}>
                {formatAmount({
                  amount: screen.seatCredit,
                  currencyVariant: screen.currencyCode,
                  currencySymbol: AmountCurrencySymbol.Dollar,
                  positive: true,
                })}
              </Text>
              {localize('changeFlight.credit.modal.body2')}
            </Text>
          </InformativeDialog>
        ),

        // Differs from the loading page above in its title, and is a modal of this screen rather
        // than of the shared frame.
        [SeatSelectionModal.Updating]: () => (
          <LoadingPage title={localize('seatSelectionModal.updating.title')} />
        ),
        // Gets no handler for closing, so the code that shows it also has to move on from it.
        [SeatSelectionModal.SelectionComplete]: () => (
          <StaticLoading
            title={localize('seatSelection.selectionCompleteModal.title')}
            subtitle={localize('seatSelection.selectionCompleteModal.subTitle')}
            animateSubtitle
            image="brown_seat_with_drink"
          />
        ),
      }}
      currentModal={screen.currentModal}
      error={screen.error}
      onErrorClose={screen.onErrorClose}
    />
  );
}
