import { useState } from 'react';

import { populatePassengersForSelection } from '@/hooks/checkIn';
import {
  checkInPassengersSelected,
  getCheckIn,
  NavigationIdentifier,
  reduxStore,
  useAppDispatch,
} from '@/state';

import { useCheckInFrame } from '../frame';

export enum CheckInPassengerSelectionModal {
  UnavailableForCheckIn = 'unavailableForCheckIn',
}

const STEP = { screen: NavigationIdentifier.CheckInPassengerSelectionScreen, paxIndex: 0 };

export function useCheckInPassengerSelection() {
  const dispatch = useAppDispatch();
  const frame = useCheckInFrame<CheckInPassengerSelectionModal>(STEP);
  const [checkIn] = useState(() => getCheckIn(reduxStore.getState()));
  const [passengers] = useState(() => populatePassengersForSelection(checkIn));
  const [selectedPaxKeys, setSelectedPaxKeys] = useState(() => {
    const selectable = passengers
      .filter(({ checkedIn, availableForCheckIn }) => availableForCheckIn && !checkedIn)
      .map(({ passengerKey }) => passengerKey);
    // Whoever comes back finds their own selection.
    const selectedBefore = checkIn.selectedPaxKeys.filter(key => selectable.includes(key));
    return selectedBefore.length > 0 ? selectedBefore : selectable;
  });
  return {
    frame,
    isTransborder: checkIn.knowledge?.isTransborder ?? false,
    passengers,
    selectedPaxKeys,
    continueEnabled: selectedPaxKeys.length > 0,
    /** Whoever was selected last is the one whom the airline seats the others near to. */
    onPassengerSelect: (passengerKey: string, isSelected: boolean) =>
      setSelectedPaxKeys(keys => [
        ...(isSelected ? [passengerKey] : []),
        ...keys.filter(key => key !== passengerKey),
      ]),
    openUnavailableForCheckInModal: () =>
      frame.setModal(CheckInPassengerSelectionModal.UnavailableForCheckIn),
    onContinue() {
      dispatch(checkInPassengersSelected(selectedPaxKeys));
      void frame.goOn();
    },
  };
}
