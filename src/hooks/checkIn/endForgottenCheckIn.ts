import type { NavigationState } from '@react-navigation/native';

import { checkInLeft, getCheckIn, NavigationIdentifier, reduxStore } from '@/state';

/** As long as one of them lies behind, a way leads back into the check-in. */
const CHECK_IN_SCREENS: readonly string[] = [
  NavigationIdentifier.CheckInPassengerSelectionScreen,
  NavigationIdentifier.CheckInPersonalInfoScreen,
  NavigationIdentifier.CheckInContactInfoScreen,
  NavigationIdentifier.CheckInPassportInfoScreen,
  NavigationIdentifier.CheckInDestinationAddressScreen,
  NavigationIdentifier.DangerousGoodsScreen,
  NavigationIdentifier.CustomizeYourTripScreen,
  NavigationIdentifier.CheckInCompleteScreen,
];

/**
 * For every change of the open screens. A pressed message, or the loss of the network, can lead away from a check-in
 * without ending it: what is done afterwards would still count as part of it.
 */
export function endForgottenCheckIn(state: NavigationState | undefined): void {
  const { inCheckIn } = getCheckIn(reduxStore.getState());
  const isUnderWay = state?.routes.some(({ name }) => CHECK_IN_SCREENS.includes(name));
  if (inCheckIn && !isUnderWay) reduxStore.dispatch(checkInLeft());
}
