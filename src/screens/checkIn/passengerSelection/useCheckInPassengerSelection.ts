/*
 * Holds the state behind the passenger selection step. The check-in is read from the store on
 * mount, the passenger list is derived from it, and the first selection from both. Toggles change
 * local state alone, until continuing hands the selected keys to the domain and opens the next
 * step.
 */
import { useState } from 'react';

import { openNextStep, populatePassengersForSelection, selectPassengers } from '@/domain/checkIn';
import { getCheckIn, NavigationIdentifier, reduxStore } from '@/state';

import { CheckInModal, useCheckInFrame } from '../frame';

export enum CheckInPassengerSelectionModal {
  UnavailableForCheckIn = 'unavailableForCheckIn',
}

const STEP = { screen: NavigationIdentifier.CheckInPassengerSelectionScreen, paxIndex: 0 };

export function useCheckInPassengerSelection() {
  const frame = useCheckInFrame<CheckInPassengerSelectionModal>(STEP);
  // A snapshot without a subscription: later changes in the store don't alter the list while the
  // step is open.
  const [checkIn] = useState(() => getCheckIn(reduxStore.getState()));
  const [passengers] = useState(() => populatePassengersForSelection(checkIn));
  const [selectedPaxKeys, setSelectedPaxKeys] = useState(() => {
    const selectable = passengers
      .filter(({ checkedIn, availableForCheckIn }) => availableForCheckIn && !checkedIn)
      .map(({ passengerKey }) => passengerKey);
    // If the traveller has returned to this step, keep their selection.
    const selectedBefore = checkIn.selectedPaxKeys.filter(key => selectable.includes(key));
    // With P-1 and P-2 selectable, an earlier choice of P-2 gives just P-2. No earlier choice, or
    // one in which nobody is selectable now, gives both.
    return selectedBefore.length > 0 ? selectedBefore : selectable;
  });
  return {
    frame,
    isTransborder: checkIn.knowledge?.isTransborder ?? false,
    passengers,
    selectedPaxKeys,
    continueEnabled: selectedPaxKeys.length > 0,
    /**
     * The passenger who was selected last comes first in the list. If the airline assigns the seats, it seats the others near them.
     */
    onPassengerSelect: (passengerKey: string, isSelected: boolean) =>
      setSelectedPaxKeys(keys => [
        ...(isSelected ? [passengerKey] : []),
        ...keys.filter(key => key !== passengerKey),
      ]),
    openUnavailableForCheckInModal: () =>
      frame.setModal(CheckInPassengerSelectionModal.UnavailableForCheckIn),
    onContinue: () =>
      frame.runWithLoading(CheckInModal.Loading, async () => {
        // Has to finish first: if it throws, the next step isn't opened.
        await selectPassengers(selectedPaxKeys);
        openNextStep(STEP);
      }),
  };
}
