/*
 * Draws the step in which travellers choose who will be checked in. The hook holds the passengers,
 * the selection and the actions, and this component turns them into rows, a button and a dialog. A
 * toggled row reports to the hook, whose selection then decides whether the button is enabled. The
 * tooltip of a row that can't be checked in sets a modal in the frame, under the same key as the
 * dialog in `ownModals`.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { Button, InformativeDialog } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';
import { PassengerDetailsBar } from '@/widgets/passengers';

import { CheckInFrame, TransborderMessage } from '../frame';
import { getStyles } from './styles';
import {
  CheckInPassengerSelectionModal,
  useCheckInPassengerSelection,
} from './useCheckInPassengerSelection';

export function CheckInPassengerSelectionScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const screen = useCheckInPassengerSelection();
  // The hook creates the frame state and `CheckInFrame` receives that same object, so a modal set
  // by a row and the dialog's close button act on one value.
  const { frame } = screen;
  return (
    <CheckInFrame
      frame={frame}
      title="checkInPassengerSelection.title"
      loadingTitle="checkInPassengerSelection.loading"
      ownModals={{
        // A function, so the dialog is built only when this entry is called.
        [CheckInPassengerSelectionModal.UnavailableForCheckIn]: () => (
          <InformativeDialog
            titleText={localize('checkInPassengerSelection.dialog.title')}
            secondaryText={localize('checkInPassengerSelection.dialog.subline')}
            primaryButtonText={localize('checkInPassengerSelection.dialog.cta')}
            onPrimaryButtonPress={frame.closeModal}
          />
        ),
      }}
    >
      {screen.isTransborder && <TransborderMessage />}
      <View>
        {screen.passengers.map(({ passengerKey, ...passenger }, index) => (
          <Fragment key={passengerKey}>
            {index > 0 && <View style={styles.divider} />}
            <PassengerDetailsBar
              {...passenger}
              transparent
              isInitiallySelected={screen.selectedPaxKeys.includes(passengerKey)}
              onSelectionChange={isSelected => screen.onPassengerSelect(passengerKey, isSelected)}
              onTooltipPress={
                passenger.availableForCheckIn ? undefined : screen.openUnavailableForCheckInModal
              }
            />
          </Fragment>
        ))}
      </View>
      <Button
        variant="secondary"
        text={localize('checkInPassengerSelection.cta')}
        enabled={screen.continueEnabled}
        onPress={screen.onContinue}
      />
    </CheckInFrame>
  );
}
