import type { NavigationState } from '@react-navigation/native';

import { checkInInterrupted, getCheckIn, NavigationIdentifier, reduxStore } from '@/state';

import { STEP_SCREENS } from './steps';

/** As long as one of them lies behind, a way leads back into the check-in. */
const CHECK_IN_SCREENS: readonly string[] = [
  ...STEP_SCREENS,
  NavigationIdentifier.CheckInCompleteScreen,
];

export const hasCheckInScreen = (state: NavigationState | undefined): boolean =>
  state?.routes.some(({ name }) => CHECK_IN_SCREENS.includes(name)) ?? false;

/**
 * For every change of the open screens. A pressed message, or the loss of the network, can lead away from a check-in
 * without ending it: what is done afterwards would still count as part of it. Whoever begins the same check-in again finds
 * what they had entered.
 */
export function endAbandonedCheckIn(state: NavigationState | undefined): void {
  const { inCheckIn } = getCheckIn(reduxStore.getState());
  if (inCheckIn && !hasCheckInScreen(state)) reduxStore.dispatch(checkInInterrupted());
}
